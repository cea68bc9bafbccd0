using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>
/// What the buying dialogs of a screen share: the checks before a purchase, the notices after it, and the way back to the shop.
/// It goes with the screen, and so does all that it knows.
/// </summary>
public sealed class UIDialogBuyManager : ScreenSingleton<UIDialogBuyManager>
{
    private const string MinorKey = "IsMinorFirst";

    /// <summary>Runs once a set's result, or its refusal, is closed.</summary>
    public Action? m_FinishDel;

    private readonly ShopQuestion m_uiDialogToMinor = new(() => TagName, isCancelOk: true);
    private readonly ShopNotice m_uiDialogSimple = new(() => TagName);
    private readonly KeptDialog<UIDialog> m_uiDialogBuyResult, m_uiDialogSellResult;

    public UIDialogBuyManager()
    {
        m_uiDialogBuyResult = new(() => Result("DialogContS_JewelResult", _ => m_uiDialogBuyResult!.Out(RefreshBuyDialog)));
        m_uiDialogSellResult = new(() => Result("DialogContS_JewelResult_SellSet", _ => m_uiDialogSellResult!.Out(AfterSet)));
    }

    public static string? TagName => Instance?.m_tagName;

    public UIDialogBuy? UIDialogBuy { get; set; }

    /// <summary>The shop that was opened last.</summary>
    public UIDialogBuyAndSellSet? UIDialogBuyAndSellSet { get; set; }

    public UIDialogBuyAndSellSetInfo? UIDialogBuyAndSellSetInfo { get; set; }

    /// <summary>Buys, unless the gems would not fit. A minor is asked first, until the first OK on this device.</summary>
    public void Buy(int id, int gems, bool isSet)
    {
        if (SysUser.DiamondCount + gems > Sys.DiamondCountMax)
            InSimpleMi(ShopText.Of(DialogId.Di_BuyInfo_04), ShopText.Of(DialogId.Di_Buy_Text_05), null);
        else if (AppSaveDataManager.GetString(MinorKey, "0") != "0" || !SysUser.IsMinor)
            Purchase(id, isSet);
        else if (isSet)
            InConfirmMinorSet(id);
        else
            InConfirmMinor(id);
    }

    public void InSimpleMi(string title, string text, Action? finishDel) => m_uiDialogSimple.In(title, text, finishDel);

    public void InConfirmMinor(int productId) => AskMinor(productId, isSet: false);

    public void InConfirmMinorSet(int boxId) => AskMinor(boxId, isSet: true);

    public void InBuyResult(int productId)
    {
        GrowthPushManager.Purchase(productId);
        if (productId == 0)
            return;
        m_uiDialogBuyResult.Dialog.ui!.GetComponent<UIDialogResultJewelMain>()!.SetResult(productId);
        m_uiDialogBuyResult.In();
    }

    /// <param name="gemsInstead">What was paid out in place of a set that was sold out when the receipt came.</param>
    public void InSellResult(int boxId, int gemsInstead = 0)
    {
        GrowthPushManager.Purchase(boxId);
        if (boxId == 0)
            return;
        if (gemsInstead > 0)
        {
            InSimpleMi(ShopText.Of(DialogId.Di_BuyInfo_01), ShopText.Of(DialogId.Di_Buy_GemsInstead, gemsInstead), AfterSet);
            return;
        }
        m_uiDialogSellResult.Dialog.ui!.GetComponent<UIDialogResultSellSetMain>()!.SetSellResult(boxId);
        m_uiDialogSellResult.In();
    }

    public void InErrorResult() => InSimpleMi("Error", "[323232FF]You cannot purchase this set", AfterSet);

    public void RefreshBuyDialog()
    {
        UIDialogBuy.OrNone()?.OnFilter();
        UIDialogBuyAndSellSet.OrNone()?.OnFilterGem();
        RefreshCampaigns();
    }

    public void RefreshSellDialog()
    {
        UIDialogBuyAndSellSet.OrNone()?.OnFilterSell();
        RefreshCampaigns();
    }

    public void InBuyJewel()
    {
        if (UIDialogBuyAndSellSet.OrNone() is { } shop)
            shop.In();
        else
            Game.UIDialogBuyAndSellSet.Open(TagName, null);
    }

    private static void RefreshCampaigns()
    {
        StaticMenu.Instance?.FooterCampaignCheckMenu();
        AppSceneShop.ResetPop();
    }

    private static void Purchase(int id, bool isSet)
    {
        if (isSet)
            InAppPurchaseManager.Instance?.DiaPurchaseSet(id, TagName);
        else
            InAppPurchaseManager.Instance?.DiaPurchase(id, TagName);
    }

    private static UIDialog Result(string content, GameObjectDelegate close) => UIDialogManager.Create(
        UIDialog.Window.Small, UIDialog.Icon.Info, ShopText.Of(DialogId.Di_BuyInfo_01),
        UIDialogManagerBase.UI_DIALOG_PREFAB_PATH + content, UIDialog.Button.S_Mi, UIDialog.ButtonLabel.Close, close,
        App.UI.Fore, TagName);

    private void AskMinor(int id, bool isSet) => m_uiDialogToMinor.In(
        DialogId.Di_BuyInfo_02, ShopText.Of(DialogId.Di_Buy_Text_03),
        yes: () => m_uiDialogToMinor.Out(() =>
        {
            Purchase(id, isSet);
            AppSaveDataManager.SetString(MinorKey, "1");
            AppSaveDataManager.Save();
        }),
        no: () => m_uiDialogSimple.In(DialogId.Di_BuyInfo_03, DialogId.Di_Buy_Text_04));

    private void AfterSet()
    {
        m_FinishDel?.Invoke();
        RefreshSellDialog();
    }
}
