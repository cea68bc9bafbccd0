using TextId = K7.Game.FixedStringAppStringArbeitMain.ID;

namespace K7.Game;

/// <summary>Greets a player who comes back in the middle of the tap game.</summary>
public sealed class AtbeitDialogSuspend(string tagName) : ArbeitDialogBase
{
    protected override UIDialog Create(GameObjectDelegate pressed) => UIDialogManager.CreateSimple_Ok(
        UIDialog.Icon.Info, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Pause_Title01),
        SysString.GetArbeitMain(TextId.Arm_Dialog_Text03), pressed, App.UI.Front, tagName);
}
