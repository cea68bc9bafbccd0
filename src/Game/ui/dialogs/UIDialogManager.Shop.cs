/*
 * Assembles the dialogs that sell gems and sets, refill LP or SP, give experience and show the
 * outcome. Where a dialog has two public forms, both end in one private overload that takes the
 * bar and up to three Press values, so window, icon, title and content template are chosen once.
 * After create, a call such as Additional or Init passes the content what it needs. Watch where a
 * finishDel goes: depending on the dialog it hangs on the closing button, on the content, or on
 * both.
 */
using Button = K7.Game.UIDialog.Button;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Icon = K7.Game.UIDialog.Icon;
using Label = K7.Game.UIDialog.ButtonLabel;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// Dialogs of the shop, and those that fill up what playing takes. Some exist in two forms: the second one has a further
/// button for free gems, which only closes the dialog.
/// </summary>
public abstract partial class UIDialogManager
{
    /// <summary>
    /// Goes to the string overload of Closing and so onto the button as it stands, with no lookup
    /// through GetButtonLabel.
    /// </summary>
    private const string GetGems = "Get Gems";

    // Gems and sets ----------------------------------------------------------------------------------------------------

    public static UIDialogBuy CreateBuy(Action? finishDel, App.UI ui, string? tagName) =>
        CreateBuy(Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));

    /// <summary>
    /// The extra Action is what selects this form. The bar changes with it, from one centre button
    /// to a left and right pair; finishDel follows Cancel.
    /// </summary>
    public static UIDialogBuy CreateBuy(Action? finishDel, Action? getFreeJewelDel, App.UI ui, string? tagName) =>
        CreateBuy(Button.L_Ne_Po, ui, tagName, left: Closing(Label.Cancel, finishDel), right: Closing(GetGems));

    public static UIDialogBuyAndSellSet CreateBuySell(Action? finishDel, Action? getFreeJewelDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogBuyAndSellSet>(
            Window.Large, Icon.Info, SysString.GetCommon(FixedStringAppStringCmn.ID.BuyDiamond),
            UI_DIALOG_PREFAB_PATH + "DialogContL_BuyJewel_Scroll_Pe", Button.S_Mi, ui, tagName,
            center: Closing(Label.Close, finishDel));
        // Lets the content close the dialog by itself. This Out is given no callback, so finishDel
        // belongs to the Close button alone.
        dialog.Additional(() => dialog.Out(), tagName);
        return dialog;
    }

    /// <param name="finishDel2">Buys; it runs at once and has to close the dialog.</param>
    public static UIDialogBuyAndSellSetInfo CreateBuySellInfo(
        Action? finishDel1, Action? finishDel2, App.UI ui, string? tagName, int product_id)
    {
        // Buy is a bare Press, not a Closing: pressing it calls finishDel2 and leaves the dialog
        // up. With a null finishDel2 the button is still wired, and a press does nothing.
        var dialog = create<UIDialogBuyAndSellSetInfo>(
            Window.Wide, Icon.Info, "Set Details", UI_DIALOG_PREFAB_PATH + "DialogContL_BuyJewel_Scroll_SetInfo",
            Button.L_Ne_Po, ui, tagName, left: Closing(Label.Cancel, finishDel1),
            right: new("Buy", _ => finishDel2?.Invoke()));
        dialog.Additional(tagName, product_id);
        return dialog;
    }

    public static UIDialogConfirmJewel CreateConfirmJewel(App.UI ui, string? tagName, Action? outFinishDel) =>
        create<UIDialogConfirmJewel>(
            Window.Middle, Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_ShopTitle01),
            UI_DIALOG_PREFAB_PATH + "DialogContM_ConfirmJewel", Button.S_Mi, ui, tagName,
            center: Closing(Label.Close, outFinishDel));

    // LP, SP and experience --------------------------------------------------------------------------------------------

    /// <param name="finishDel2">Runs when the way on leads out of the dialog; it has to close it.</param>
    public static UIDialogRecoverLP CreateRecoverLP(Action? finishDel, Action? finishDel2, App.UI ui, string? tagName) =>
        CreateRecoverLP(finishDel, finishDel2, Button.S_Mi, ui, tagName, center: Closing(Label.Close));

    /// <summary>
    /// Neither button carries a callback. finishDel and finishDel2 both travel to the content
    /// through Additional in the private overload, so the bar itself runs neither of them.
    /// </summary>
    public static UIDialogRecoverLP CreateRecoverLP(
        Action? finishDel, Action? getFreeJewelDel, Action? finishDel2, App.UI ui, string? tagName) =>
        CreateRecoverLP(
            finishDel, finishDel2, Button.L_Ne_Po, ui, tagName, left: Closing(Label.Cancel), right: Closing(GetGems));

    /// <summary>
    /// finishDel is handed over twice, here and in the form below: to the closing button and,
    /// through the private overload, to Init.
    /// </summary>
    public static UIDialogRecoverSP CreateRecoverSP(Action? finishDel, App.UI ui, string? tagName) =>
        CreateRecoverSP(finishDel, Button.S_Mi, ui, tagName, center: Closing(Label.Close, finishDel));

    public static UIDialogRecoverSP CreateRecoverSP(Action? finishDel, Action? getFreeJewelDel, App.UI ui, string? tagName) =>
        CreateRecoverSP(finishDel, Button.L_Ne_Po, ui, tagName, left: Closing(Label.Cancel, finishDel), right: Closing(GetGems));

    public static UIDialogGetEXP CreateGetEXP(Action? finishDel, App.UI ui, string? tagName)
    {
        var dialog = create<UIDialogGetEXP>(
            Window.Large, Icon.None, SysString.GetDialog(DialogId.Di_Dialog_Exp_Title01),
            UI_DIALOG_PREFAB_PATH + "DialogContL_Scroll_V", Button.S_Mi, ui, tagName, center: Closing(Label.Close));
        // The Close button above has no follow-up; finishDel goes to the content instead.
        dialog.AdditionalEXP(finishDel, tagName);
        return dialog;
    }

    public static UIDialogLPResult CreateResultLpSp(Action? finishDel, App.UI ui, string? tagName) => create<UIDialogLPResult>(
        Window.Middle, Icon.Info, "", UI_DIALOG_PREFAB_PATH + "DialogContM_LpResult", Button.S_Mi, ui, tagName,
        center: Closing(Label.Close, finishDel));

    public static UIDialogEXPResult CreateResultEXP(Action? finishDel, App.UI ui, string? tagName) => create<UIDialogEXPResult>(
        Window.Middle, Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_Exp_Title02),
        UI_DIALOG_PREFAB_PATH + "DialogContM_RankResult",
        Button.S_Mi, ui, tagName, center: Closing(Label.Close, () =>
        {
            // Comes first so that Refresh has been called by the time finishDel runs; it happens
            // even when finishDel is null.
            AppSceneEventTop.Refresh();
            finishDel?.Invoke();
        }));

    /// <summary>
    /// Positions left at default have neither label nor action, so create skips them: the Close
    /// form fills only the centre, the other form left and right. The bar passed in has to offer
    /// the positions used.
    /// </summary>
    private static UIDialogBuy CreateBuy(
        Button bar, App.UI ui, string? tagName, Press left = default, Press center = default, Press right = default)
    {
        var dialog = create<UIDialogBuy>(
            Window.Large, Icon.Info, SysString.GetCommon(FixedStringAppStringCmn.ID.BuyDiamond),
            UI_DIALOG_PREFAB_PATH + "DialogContL_BuyJewel_Scroll", bar, ui, tagName, left, center, right);
        dialog.Additional();
        return dialog;
    }

    private static UIDialogRecoverLP CreateRecoverLP(
        Action? finishDel, Action? finishDel2, Button bar, App.UI ui, string? tagName, Press left = default,
        Press center = default, Press right = default)
    {
        var dialog = create<UIDialogRecoverLP>(
            Window.Large, Icon.None, RecoverTitle(SysString.Lp), UI_DIALOG_PREFAB_PATH + "DialogContL_Scroll_RecoverLp", bar,
            ui, tagName, left, center, right);
        dialog.Additional(finishDel, finishDel2, tagName);
        return dialog;
    }

    private static UIDialogRecoverSP CreateRecoverSP(
        Action? finishDel, Button bar, App.UI ui, string? tagName, Press left = default, Press center = default,
        Press right = default)
    {
        var dialog = create<UIDialogRecoverSP>(
            Window.Large, Icon.None, RecoverTitle(SysString.Sp), UI_DIALOG_PREFAB_PATH + "DialogContL_Scroll_RecoverSp", bar,
            ui, tagName, left, center, right);
        dialog.Init(finishDel, tagName);
        return dialog;
    }

    /// <summary>
    /// LP and SP share one title text; what is the word that Format puts into it.
    /// </summary>
    private static string RecoverTitle(string what) =>
        SysString.Format(SysString.GetDialog(DialogId.Di_Dialog_Recov_Title01), what);
}
