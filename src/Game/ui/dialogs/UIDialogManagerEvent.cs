/*
 * Builds the event dialogs. Most methods choose a window, icon, title, content prefab and button
 * and hand them to the inherited create, while the points notice goes through
 * UIDialogManager.CreateSimple_Ok and two others through createSingle and CreateInputPtBase. The
 * caller gets the dialog back and opens it itself; a callback passed in is tied to the closing
 * button.
 */
using Button = K7.Game.UIDialog.Button;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using EventId = K7.Game.FixedStringAppStringEvent.ID;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Dialogs of events. Their buttons close them, and then the callback runs.</summary>
public abstract class UIDialogManagerEvent : UIDialogManagerBase
{
    /// <param name="bonusPoint">What came on top of it, if anything.</param>
    public static UIDialogSimple CreateGetEventPt(
        long getNum, long? bonusPoint, long beforNum, long afterNum, Action? outFinishDel, App.UI ui, string? tagName)
    {
        // Null and 0 both count as no bonus: 100 points from 50 to 150 fill three places of
        // EventText01. With a bonus of 20, EventText02 takes four values, the bonus second.
        var text = bonusPoint is null or 0
            ? SysString.Format(SysString.GetDialog(DialogId.Di_Dialog_EventText01), getNum, beforNum, afterNum)
            : SysString.Format(SysString.GetDialog(DialogId.Di_Dialog_EventText02), getNum, bonusPoint, beforNum, afterNum);
        // The button's lambda captures this variable, not its value, so it can be written before
        // the dialog exists. It reads the variable only when pressed, after the assignment below.
        UIDialogSimple dialog = null!;
        return dialog = UIDialogManager.CreateSimple_Ok(
            Icon.None, SysString.GetDialog(DialogId.Di_Dialog_EventTitle01), text,
            _ => dialog.Out(_ => outFinishDel?.Invoke()), ui, tagName);
    }

    public static UIDialogEventPtReward CreateGetRewardEventPt(string? title, Action? outFinishDel, App.UI ui, string? tagName) =>
        create<UIDialogEventPtReward>(
            Window.Small, Icon.Reward, title, "Prefab/UI/Event/DialogContS_NextReward.prefab", Button.S_Po, ui, tagName,
            center: Closing(Label.Ok, outFinishDel));

    public static UIDialogRewardList CreateGetEventRewardList(int eventID, Action? outFinishDel, App.UI ui, string? tagName)
    {
        // A null event object fails the pattern too, so it gets Ev_Dialog_Title02.
        var isForExperience = SysMaster.GetEventObjectPassEventId(eventID) is { Traits.CountsExperience: true };
        var dialog = create<UIDialogRewardList>(
            Window.LargeLong, Icon.Reward,
            SysString.GetEvent(isForExperience ? EventId.Ev_Dialog_Title16 : EventId.Ev_Dialog_Title02),
            "Prefab/UI/Event/DialogContLL_Reward_Scroll_Pack.prefab", Button.S_Mi, ui, tagName,
            center: Closing(Label.Close, outFinishDel));
        // Needs the finished dialog, so it follows create, with the same tag.
        dialog.Init(eventID, tagName);
        return dialog;
    }

    public static UIDialogRewardStatus CreateDialogRewardStatus(App.UI ui, string? tagName) => create<UIDialogRewardStatus>(
        Window.Large, Icon.Info, SysString.GetEvent(EventId.Ev_RewardStatus),
        UI_DIALOG_PREFAB_PATH + "DialogContL_RewardStatus.prefab", Button.S_Mi, ui, tagName, center: Closing(Label.Close));

    public static UIDialogInputPt CreateInputPt(int eventId, App.UI ui, string? tagName) =>
        CreateInputPtBase(eventId, ui, tagName);

    public static UIDialogResult_Petit CreateDialogResult_Petit(App.UI ui, string? tagName)
    {
        // createSingle gets no window, icon, title or button, only the prefab.
        var result = createSingle<UIDialogResult_Petit>(UI_DIALOG_PREFAB_PATH + "Result_Petit.prefab", ui, tagName);
        result.Setup(ui, tagName);
        return result;
    }
}
