/*
 * Opens the shop's dialogs and carries the purchase of room from question to result.
 * InExtendConfirm resets the amount and asks; Ok runs requestShopCardmax, which either offers gems
 * or sends the request; response then closes the question and opens the result. The result takes
 * its figures from the question dialog's labels, so that dialog must keep its last state until
 * then. SetLimit, set by ShopMain, updates the menu's count when the result is closed.
 */
using ShopId = K7.Game.FixedStringAppStringShop.ID;

namespace K7.Game;

/// <summary>The dialogs behind the shop's buttons, each made when it is first needed.</summary>
public sealed class ShopDialogManager : MonoSingleton<ShopDialogManager>
{
    /// <summary>What the smallest step of room costs.</summary>
    public const int DiamondConsumption = 5;

    private const string Tag = AppSceneShop.TagName;

    /// <summary>Shows the menu's count of room anew.</summary>
    public Action? SetLimit;

    private readonly KeptDialog<UIDialogConfirmJewel> m_uiDialogConfirmJewel =
        new(() => UIDialogManager.CreateConfirmJewel(App.UI.Front, Tag, null));

    private readonly KeptDialog<UIDialogRecoverSP> m_uiDialogSP =
        new(() => UIDialogManager.CreateRecoverSP(null, App.UI.Front, Tag));
    private readonly KeptDialog<UIDialogRecoverLP> m_uiDialogLP;
    private readonly KeptDialog<UIDialog> m_uiDialogExtendConfirm, m_uiDialogExtendResult, m_uiDialogBopJewel;
    private readonly ShopNotice m_uiDialogSimple = new(() => Tag);
    private readonly ShopQuestion m_uiDialogLackJewel = new(() => Tag);
    /// <summary>
    /// Held apart from the kept dialogs because Open hands it over through a callback; until that
    /// runs this stays null.
    /// </summary>
    private UIDialogBuyAndSellSet? m_uiDialogBuyJewel;

    public ShopDialogManager()
    {
        // Made in the constructor because its own button refers back to the field, which a field
        // initializer may not do. The three dialogs below need this too.
        m_uiDialogLP = new(() => UIDialogManager.CreateRecoverLP(null, () => m_uiDialogLP!.Out(), App.UI.Front, Tag));
        m_uiDialogExtendConfirm = new(() =>
        {
            var dialog = UIDialogManager.Create(
                UIDialog.Window.Middle, UIDialog.Icon.Info, SysString.GetShop(ShopId.Sp_Dialog_Title10),
                AppSceneShop.PathExtendCaseSetup, UIDialog.Button.S_Ne_Po, UIDialog.ButtonLabel.Cancel,
                _ => m_uiDialogExtendConfirm!.Out(), UIDialog.ButtonLabel.Ok, _ => requestShopCardmax(), App.UI.Front, Tag);
            // Init runs inside the factory, so the plus and minus handlers are set when the dialog
            // is made and not at each opening.
            dialog.ui!.GetComponent<ShopExtendConfirm>()!.Init();
            return dialog;
        });
        m_uiDialogExtendResult = new(() => UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Info, SysString.GetShop(ShopId.Sp_Dialog_Title11), AppSceneShop.PathExtendCase,
            UIDialog.Button.S_Mi, UIDialog.ButtonLabel.Close, _ => m_uiDialogExtendResult!.Out(SetLimit), App.UI.Fore, Tag));
        m_uiDialogBopJewel = new(() =>
        {
            var dialog = UIDialogManager.Create(
                UIDialog.Window.Wide, UIDialog.Icon.Info, SysString.GetShop(ShopId.Sp_Dialog_Title13),
                AppSceneShop.PathJewelBopScroll, UIDialog.Button.S_Mi, UIDialog.ButtonLabel.Close, _ => m_uiDialogBopJewel!.Out(),
                App.UI.Front, Tag);
            dialog.ui!.GetComponent<ShopBopJewel>()!.Init();
            return dialog;
        });
    }

    private ShopExtendConfirm m_extendConfirm => m_uiDialogExtendConfirm.Dialog.ui!.GetComponent<ShopExtendConfirm>()!;

    /// <summary>
    /// A dialog that has been destroyed fails the Alive check, and a new one is opened in its
    /// place.
    /// </summary>
    public void InBuyJewel()
    {
        if (Alive(m_uiDialogBuyJewel))
            m_uiDialogBuyJewel.In();
        else
            UIDialogBuyAndSellSet.Open(Tag, made => m_uiDialogBuyJewel = made);
    }

    public void InConfirmJewel()
    {
        m_uiDialogConfirmJewel.Dialog.Refresh();
        m_uiDialogConfirmJewel.In();
    }

    public void InRecoverLP() => m_uiDialogLP.In();

    public void InRecoverSP() => m_uiDialogSP.In();

    /// <summary>
    /// Reset reads the stored answer of the support request, so that request must have finished
    /// before this is called, as the menu's history button does.
    /// </summary>
    public void InBopJewel()
    {
        m_uiDialogBopJewel.Dialog.ui!.GetComponent<ShopBopJewel>()!.Reset();
        m_uiDialogBopJewel.In();
    }

    public void InSimpleMi(string title, string text, Action? after) => m_uiDialogSimple.In(title, text, after);

    /// <summary>
    /// Buying starts from the question dialog's exit callback, so the two are not opened over each
    /// other.
    /// </summary>
    public void InLackJewel() => m_uiDialogLackJewel.OfferGems(() => m_uiDialogExtendConfirm.Out(InBuyJewel));

    // More room for actors -------------------------------------------------------------------------------------------

    public void InExtendMax() =>
        InSimpleMi(SysString.GetShop(ShopId.Sp_Dialog_Title12), SysString.GetShop(ShopId.Sp_Dialog_Text14), null);

    public void InExtendConfirm()
    {
        // Sets the amount back to the smallest step and rewrites the labels with the current gems
        // and room, which may have changed since the last opening.
        m_extendConfirm.ResetAll();
        m_uiDialogExtendConfirm.In();
    }

    public void requestShopCardmax()
    {
        // Only the smallest step is checked here. Larger amounts are limited by the plus button:
        // with 12 gems it allows 10 but is greyed out before 15.
        if (SysUser.DiamondCount < DiamondConsumption)
            InLackJewel();
        else
            SysRequestShop.Cardmax(m_extendConfirm.ExtendCount, DialogNetworkError.OrTop(response));
    }

    public void response()
    {
        StaticMenu.Instance?.Refresh();
        m_uiDialogExtendConfirm.Out(InExtendResult);
    }

    public void InExtendResult()
    {
        // These labels were written before the purchase, so they still show the old numbers beside
        // the new ones. Calculating them again now would count the purchase twice.
        m_uiDialogExtendResult.Dialog.ui!.GetComponent<ShopExtendResult>()!
            .Init(m_extendConfirm.ExtendLabel, m_extendConfirm.DiamondLabel);
        m_uiDialogExtendResult.In();
    }
}
