using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>A lesson's dialogs for one showing. Each closes and destroys itself, whatever else is open.</summary>
public static class LessonDialogs
{
    public const string PathMissions = "Prefab/UI/LessonUnitSel/DialogContL_MissionInfo.prefab";
    public const string PathGem = "Img/Item01/Item01_001.png";

    private const string PathReward = "Prefab/UI/Dialog/DialogContS_Reward";

    public static void Close(UIDialog dialog, Action? closed = null) => dialog.Out(_ =>
    {
        dialog.Object.Destroy();
        closed?.Invoke();
    });

    /// <summary>A dialog whose one button closes it. It is not in yet.</summary>
    public static UIDialog Create(
        Window window, Icon icon, string title, string content, Button bar, string label, App.UI ui, string tag,
        Action? closed = null)
    {
        UIDialog dialog = null!;
        return dialog = UIDialogManager.Create(window, icon, title, content, bar, label, _ => Close(dialog, closed), ui, tag);
    }

    public static void Tell(
        Icon icon, string title, string text, App.UI ui, string tag, Action? closed = null, Win? win = null) => Say(
        Create(Window.Small, icon, title, TextOf(Window.Small), Button.S_Mi, SysString.Close, ui, tag, closed), text, win);

    public static void Cheer(Win win, string title, string text, string tag, Action closed) => Say(
        Create(Window.Small, Icon.Reward, title, TextOf(Window.Small), Button.S_Po, SysString.OK, App.UI.Front, tag, closed),
        text, win);

    /// <param name="yes">Is handed the dialog, which is still open.</param>
    public static void Ask(
        Window window, Icon icon, string title, string text, App.UI ui, string tag, Action<UIDialog> yes, Action? declined = null)
    {
        UIDialog dialog = null!;
        dialog = UIDialogManager.Create(
            window, icon, title, TextOf(window), Button.S_Ne_Po, SysString.No, _ => Close(dialog, declined), SysString.Yes,
            _ => yes(dialog), ui, tag);
        Say(dialog, text);
    }

    /// <param name="lead">The first card of the unit. It is glad of them.</param>
    public static void GiveGems(string title, int gems, int lead, string tag, Action closed)
    {
        var dialog = Create(Window.Small, Icon.Reward, title, PathReward, Button.S_Po, SysString.OK, App.UI.Front, tag, closed);
        var reward = dialog.ui!.GetComponent<UIDialogRewardItem>()!;
        reward.labelItem.Write(SysString.LabelColor_Black + SysString.Diamond + SysString.LabelColor_Positive
            + SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.NumPiece), gems));
        dialog.Celebrate(Win.Of([new((int)Sys.ItemType.FreeDiamond, gems, null)]) with { Cards = [lead] });
        dialog.In();
    }

    public static void ShowMissions(LessonPlan plan, string title, string label, string tag)
    {
        var dialog = Create(Window.Large, Icon.Caution, title, PathMissions, Button.S_Mi, label, App.UI.Overlay, tag);
        dialog.In();
        dialog.ui!.GetComponent<LessonDialogMissionInfo>()!.Init(plan.ProgramId, plan.LessonId);
    }

    private static string TextOf(Window window) => UIDialogManagerBase.getUITextPath(window);

    private static void Say(UIDialog dialog, string text, Win? win = null)
    {
        dialog.SetText(text);
        if (win is not null)
            dialog.Celebrate(win);
        dialog.In();
    }
}
