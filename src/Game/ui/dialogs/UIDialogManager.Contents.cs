using Button = K7.Game.UIDialog.Button;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// Dialogs with content of their own. Their buttons close them, and then the callback runs, unless it says otherwise.
/// </summary>
public abstract partial class UIDialogManager
{
    // Rewards ----------------------------------------------------------------------------------------------------------

    public static UIDialogReward CreateReward(
        string? titleText, int item_type, int num, int? option_id, Action? finishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogReward>(
            Window.Small, Icon.Reward, titleText, UI_DIALOG_PREFAB_PATH + "DialogContS_Reward", Button.S_Po, ui, tagName,
            center: Closing(Label.Ok, finishDel));
        dialog.Additional(item_type, num, option_id);
        return dialog;
    }

    /// <param name="onPressClose">Runs at once; it has to close the dialog.</param>
    public static UIDialogReceiveRewardScroll CreateReceiveRewardScroll(
        AppSceneType.SceneType sceneType, string? titleText, string? uiText, Action? onPressClose, App.UI ui, string tagName)
    {
        var dialog = create<UIDialogReceiveRewardScroll>(
            Window.Middle, Icon.Reward, titleText, UI_DIALOG_PREFAB_PATH + "DialogContM_ReceiveReward_Scroll.prefab",
            Button.S_Mi, ui, tagName,
            center: Calling(Label.Close, onPressClose));
        dialog.Init(sceneType, onPressClose, uiText, tagName);
        return dialog;
    }

    public static UIDialogRankUp CreateRankUp(string tagName)
    {
        var celebration = createSingle<UIDialogRankUp>("Prefab/UI/RankUp/RankUp", App.UI.Footer, tagName);
        celebration.Init(tagName);
        return celebration;
    }

    // Items ------------------------------------------------------------------------------------------------------------

    public static UIDialogContM_ItemInfo CreateDialogContM_ItemInfo(Action? animeFinishDel, App.UI ui, string? tagName) =>
        create<UIDialogContM_ItemInfo>(
            Window.Middle, Icon.Info, "", UI_DIALOG_PREFAB_PATH + "DialogContM_ItemInfo", Button.S_Mi, ui, tagName,
            center: Closing(Label.Close, animeFinishDel));

    /// <param name="isDisablePlusButton">Whether the count may not rise further.</param>
    /// <param name="getAssertText">What there is to warn of at a count.</param>
    /// <param name="onOutByOk">Receives the count.</param>
    public static UIDialogInputCount CreateInputCount(
        string? titleText, string? infoText, Func<int, bool>? isDisablePlusButton, Func<int, string?>? getAssertText,
        Action? onOutByCancel, Action<int>? onOutByOk, App.UI ui, string? tagName)
    {
        UIDialogInputCount dialog = null!;
        dialog = create<UIDialogInputCount>(
            Window.Middle, Icon.Info, titleText, UI_DIALOG_PREFAB_PATH + "DialogContM_InputCount.prefab",
            Button.S_Ne_Po, ui, tagName,
            left: Closing(Label.Cancel, onOutByCancel), right: Closing(Label.Ok, () => onOutByOk?.Invoke(dialog.inputNum)));
        dialog.Init(infoText, isDisablePlusButton, getAssertText);
        return dialog;
    }

    /// <summary>What its buttons do is said when it opens.</summary>
    public static UIDialogConfirmExchange CreateConfirmExchange(App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogConfirmExchange>(
            Window.Middle, Icon.Info, SysString.GetExchange(FixedStringAppStringExchange.ID.Ec_Dialog_Title01),
            UI_DIALOG_PREFAB_PATH + "DialogContM_ConfirmExchange.prefab", Button.S_Ne_Po, ui, tagName,
            left: Calling(Label.Cancel, null), right: Calling(Label.Ok, null));
        dialog.Init();
        return dialog;
    }

    /// <summary>Its callbacks run at once; they have to close the dialog.</summary>
    public static UIDialogConfirmItem CreateConfirmItem(Action? onPressNo, Action? onPressYes, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogConfirmItem>(
            Window.Middle, Icon.Caution, SysString.GetDialog(DialogId.Di_Dialog_Recov_Title02_01),
            UI_DIALOG_PREFAB_PATH + "DialogContM_ConfirmItem.prefab", Button.S_Ne_Po, ui, tagName,
            left: Calling(Label.No, onPressNo), right: Calling(Label.Yes, onPressYes));
        dialog.Init();
        return dialog;
    }

    // Lists and choices ------------------------------------------------------------------------------------------------

    public static UIDialogLinkSkill CreateLinkSkill(Action? finishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogLinkSkill>(
            Window.Large, Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_LinkSkill_Title01),
            UI_DIALOG_PREFAB_PATH + "DialogContL_Scroll_V", Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));
        dialog.Additional();
        return dialog;
    }

    /// <param name="size">Large, Middle or Wide.</param>
    /// <param name="finishDel">Receives what was chosen when the player presses OK.</param>
    public static UIDialogFilterScroll CreateFilterScroll(
        Window size, string? titleString, UIDialogFilterScroll.State state, Action<List<Enum>>? finishDel, App.UI ui,
        string? tagName)
    {
        var content = size switch
        {
            Window.Large => "DialogContL_Filter_Scroll.prefab",
            Window.Middle => "DialogContM_FilterBtn6.prefab",
            _ => "DialogContW_Filter_Scroll.prefab",
        };
        UIDialogFilterScroll dialog = null!;
        dialog = create<UIDialogFilterScroll>(
            size, Icon.None, titleString, UI_DIALOG_PREFAB_PATH + content, Button.S_Ne_Po, ui, tagName,
            left: Closing(Label.Cancel), right: Closing(Label.Ok, () => finishDel?.Invoke(dialog.GetEnumList())));
        dialog.Init(size, state, tagName);
        return dialog;
    }

    public static UIDialogInquiry CreateInquiry(Action? animeFinishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogInquiry>(
            Window.Large, Icon.None, SysString.GetSupport(FixedStringAppStringSupport.ID.Su_Btn04),
            "Prefab/UI/Menu/DialogContL_Contact", Button.S_Mi, ui, tagName, center: Closing(Label.Close, animeFinishDel));
        dialog.Additional(tagName);
        return dialog;
    }
}
