using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>Greets a player who comes back in the middle of the tap game.</summary>
public sealed class AtbeitDialogSuspend(string tagName)
{
    public void Watch(SceneObject host, Func<bool> isRunning, Action hold, Action resume) => Intermission.Watch(
        host, () => SysString.GetArbeitMain(TextId.Arm_Dialog_Text03), isRunning, hold, resume, App.UI.Front, tagName);
}
