using System.Net.NetworkInformation;
using System.Text.Json;
using Pelora.Common;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Reason = K7.Game.IStoreListener.FailureReason;

namespace K7.Game;

/// <summary>
/// Carries a purchase through its four stations: the server allows it, the store takes the money, the server checks the receipt
/// and pays out, the store is told that all is done. A purchase takes one level of the touch blocker, and each of its ends gives
/// that back. One that was paid and not confirmed is pending, and no other begins before it is through.
/// </summary>
public sealed class InAppPurchaseManager : MonoSingleton<InAppPurchaseManager>, IStoreListener
{
    /// <summary>Added to a set's id, so that one number tells both what is bought and of which kind it is.</summary>
    private const int tempcode = 500;

    private readonly ShopNotice m_uiDialogSimple, m_exceptionDialog;
    private readonly KeptDialog<UIDialogSimple> m_uiDialogVerifyCheck;
    private IStore? m_StoreController;

    /// <summary>The player whose receipts count.</summary>
    private long _playerId;

    /// <summary>The screen that buys, or has a receipt checked; none until the first does.</summary>
    private string? _tagName;

    /// <summary>What is being bought, a set's id with <see cref="tempcode"/>; 0 when nothing is.</summary>
    private int m_product_id;

    /// <summary>What was paid and not confirmed.</summary>
    private Receipt? _pending;

    /// <summary>Runs when the notice about a checked receipt is closed.</summary>
    private Action? _action;
    private string? _exceptionTag;
    private string failurePattern = "";

    public InAppPurchaseManager()
    {
        m_uiDialogSimple = new(() => _tagName, App.UI.Overlay);
        m_exceptionDialog = new(() => _exceptionTag, App.UI.Overlay);
        m_uiDialogVerifyCheck = new(() => UIDialogManager.CreateSimple_Close(
            UIDialog.Icon.Caution, ShopText.Of(DialogId.Di_Dialog_RecipeTitle01), ShopText.Of(DialogId.Di_Dialog_RecipeText01),
            _ =>
            {
                AppUICollider.On(this);
                VerifyReceiptCheck();
            },
            App.UI.Fore, _tagName));
    }

    /// <summary>What another kind of store does about a receipt that the server doubts. Ours has no use for it.</summary>
    public enum ReceiptCheckType
    {
        None,
        Refresh,
        ReBoot,
    }

    /// <summary>The pending purchase.</summary>
    public StoreProduct? product => _pending?.Product;

    /// <summary>The store has reported a failure that nobody asked for. Nothing is sold for the rest of the run.</summary>
    public bool exceptionFlag { get; private set; }

    public bool IsInitialized() => m_StoreController is not null;

    public void InitializePurchasing()
    {
        if (IsInitialized())
            return;
        var packs = (SysMaster.Instance.m_product ?? []).Select(row => row.platform_product_id);
        var sets = (SysRequestLow.Instance?.master?.m_product_set ?? []).Select(row => row.product_id);
        Object.GetOrAddComponent<StandInStore>().Initialize(packs.Concat(sets).OfType<string>(), this);
    }

    public void DiaPurchase(int productId, string? tagName)
    {
        if (!Begin(tagName))
            return;
        m_product_id = productId;
        purchaseCheck(SysMaster.GetProductObject(productId)?.platform_product_id);
    }

    public void DiaPurchaseSet(int boxId, string? tagName)
    {
        if (!Begin(tagName))
            return;
        m_product_id = boxId + tempcode;
        androidPurchaseCheckSet(boxId, SysRequestShopSet.GetProductObject(boxId)?.product_id);
    }

    public void ExceptionDialog(string? tagName, Action? action)
    {
        _exceptionTag = tagName;
        m_exceptionDialog.In(DialogId.Di_Dialog_RecipeTitle04, DialogId.Di_Dialog_RecipeText06, action);
    }

    /// <summary>Offers to have the pending purchase checked.</summary>
    /// <param name="action">Runs when the notice about the outcome is closed.</param>
    public void VerifyCheckDialog(string? tagName, Action? action, ReceiptCheckType type)
    {
        (_tagName, _action) = (tagName, action);
        m_uiDialogVerifyCheck.In();
    }

    // What the store says --------------------------------------------------------------------------------------------

    public void OnInitialized(IStore controller) => m_StoreController = controller;

    /// <summary>It is tried again when the products are next heard of.</summary>
    public void OnInitializeFailed(string reason)
    {
    }

    public IStoreListener.ProcessingResult ProcessPurchase(StoreProduct purchased)
    {
        AdUtility.TrackSale(new(purchased.LocalizedPrice, purchased.IsoCurrencyCode));
        var payload = Member(purchased.Receipt, "Payload");
        _pending = new(purchased, Member(payload, "json"), Member(payload, "signature"));
        if (m_product_id != 0)
            VerifyReceiptCheck();
        return IStoreListener.ProcessingResult.Pending;
    }

    public void OnPurchaseFailed(StoreProduct? failed, Reason reason)
    {
        if (_tagName is null)
        {
            exceptionFlag = true;
            return;
        }
        failurePattern = reason == Reason.DuplicateTransaction ? failurePattern : $"{reason}";
        DialogId? text = reason switch
        {
            Reason.PurchasingUnavailable => DialogId.Di_Buy_Text_14,
            Reason.ExistingPurchasePending => DialogId.Di_Buy_Text_15,
            Reason.ProductUnavailable => DialogId.Di_Buy_Text_16,
            Reason.SignatureInvalid => DialogId.Di_Buy_Text_17,
            Reason.UserCancelled => DialogId.Di_Buy_Text_18,
            Reason.PaymentDeclined => DialogId.Di_Buy_Text_19,
            _ => null,
        };
        if (text is { } id)
            userErrorDialog(id);
        else
            GiveUp();
    }

    protected override void onAwake() => SysRequestInfo.ProductsKnown += InitializePurchasing;

    protected override void onDestroy() => SysRequestInfo.ProductsKnown -= InitializePurchasing;

    /// <summary>A receipt is good only for the player who paid, and a takeover brings another one.</summary>
    protected override void Tick()
    {
        if (m_StoreController is null || _playerId == SysUser.Instance.player_id)
            return;
        (_playerId, _pending, m_product_id) = (SysUser.Instance.player_id, null, 0);
        m_StoreController.ReportUnconfirmed();
    }

    private static string Member(string json, string name)
    {
        try
        {
            using var text = JsonDocument.Parse(json);
            return text.RootElement.GetProperty(name).GetString() ?? "";
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return "";
        }
    }

    // The stations ---------------------------------------------------------------------------------------------------

    /// <summary>Whether a purchase can begin. If so, it holds its level of the blocker; if not, the player is told why.</summary>
    private bool Begin(string? tagName)
    {
        _tagName = tagName ?? AppTag.Dynamic;
        if (exceptionFlag)
        {
            ExceptionDialog(_tagName, null);
            return false;
        }
        var isOffline = ApiCommManager.Instance is { ServerUrl.IsLoopback: false } && !NetworkInterface.GetIsNetworkAvailable();
        if (!isOffline && product is not null)
        {
            VerifyCheckDialog(_tagName, null, ReceiptCheckType.None);
            return false;
        }
        AppUICollider.On(this);
        if (isOffline)
            userErrorDialog(DialogId.Di_Buy_Text_12);
        return !isOffline;
    }

    private void purchaseCheck(string? storeId)
    {
        if (IsInitialized())
            androidPurchaseCheck(storeId);
        else
            GiveUp();
    }

    private void androidPurchaseCheck(string? storeId) => SysRequestPurchase.Androidcheck(m_product_id, status =>
    {
        if (status == enStatusCode.OK)
            buyProductID(storeId, SysRequest.Store.ShopAndroidcheck?.body?.token);
        else if (status == enStatusCode.PurchaseLimit)
            userErrorDialog(DialogId.Di_Buy_Text_20);
        else
            LeaveForTop(status);
    });

    private void androidPurchaseCheckSet(int boxId, string? storeId) => SysRequestShopSet.Check(boxId, status =>
    {
        if (status == enStatusCode.OK)
            buyProductID(storeId, SysRequest.Store.ShopsetCheck?.body?.shop_unique);
        else if (status == enStatusCode.PurchaseLimit)
            errorResultSet();
        else
            LeaveForTop(status);
    });

    private void buyProductID(string? storeId, string? token)
    {
        if (storeId is null || m_StoreController?.IsAvailable(storeId) != true)
            GiveUp();
        else if (string.IsNullOrEmpty(token))
            userErrorDialog(DialogId.Di_Dialog_RecipeText05, toTitle: true);
        else
            m_StoreController.InitiatePurchase(storeId, token);
    }

    private void VerifyReceiptCheck()
    {
        if (_pending is { firstArgument: not "", secondArgument: not "" } receipt)
            androidVerify(receipt);
        else
            VerifyErrorDialog();
    }

    private void androidVerify(Receipt receipt)
    {
        var (finishedId, paidBefore) = (m_product_id, SysUser.Instance.u_status?.diamond_purchase ?? 0);
        m_product_id = 0;
        SysRequestPurchase.Androidverify(receipt.firstArgument, receipt.secondArgument, status =>
        {
            if (status == enStatusCode.OK)
            {
                finishPurchase(finishedId);
                if (m_uiDialogVerifyCheck.IsOpen)
                    VerifyFinishDialog();
                else if (finishedId < tempcode)
                    jewelResult(finishedId);
                else
                    jewelResultSet(finishedId - tempcode, SysUser.Instance.u_status!.diamond_purchase - paidBefore);
            }
            else if (status == enStatusCode.PurchaseLimit)
                CloseOffer(() => userErrorDialog(DialogId.Di_Buy_Text_20, after: TakeAction()));

            // It won't ever be valid, and as long as it is pending nothing else can be bought.
            else if (status == enStatusCode.InvalidReceipt)
            {
                m_StoreController?.ConfirmPendingPurchase(receipt.Product);
                _pending = null;
                TellOutcome(DialogId.Di_Dialog_ReceiptInvalid);
            }
            else
                LeaveForTop(status);
        });
    }

    private void finishPurchase(int finishedId)
    {
        if (product is null)
            return;
        m_StoreController?.ConfirmPendingPurchase(product);
        if (finishedId < tempcode)
        {
            FoxManager.FoxTrackEvent(1, finishedId);
            AppsFlyerManager.TrackEvent(AppsFlyerManager.EventType.Purchase, finishedId);
        }
        _pending = null;
    }

    // The ends -------------------------------------------------------------------------------------------------------

    private void jewelResult(int productId)
    {
        StaticMenu.Instance?.Refresh();
        UIDialogBuyManager.Instance?.InBuyResult(productId);
        AppUICollider.Off(this);
    }

    /// <param name="paidGems">What the server gave in place of a set that was sold out meanwhile.</param>
    private void jewelResultSet(int boxId, int paidGems)
    {
        StaticMenu.Instance?.Refresh();
        UIDialogBuyManager.Instance?.InSellResult(boxId, paidGems);
        AppUICollider.Off(this);
    }

    private void errorResultSet()
    {
        UIDialogBuyManager.Instance?.InErrorResult();
        GiveUp();
    }

    private void GiveUp()
    {
        m_product_id = 0;
        AppUICollider.Off(this);
    }

    /// <summary>The change of screen takes the blocker away.</summary>
    private void LeaveForTop(enStatusCode status)
    {
        (m_product_id, _action) = (0, null);
        DialogNetworkError.OpenTop(status);
    }

    private void userErrorDialog(DialogId text, bool toTitle = false, Action? after = null)
    {
        m_product_id = 0;
        if (_tagName is null)
        {
            App.LogFatal("InAppPurchaseManager TagName NULL : Android : " + failurePattern);
            return;
        }
        m_uiDialogSimple.In(DialogId.Di_BuyInfo_04, text, toTitle ? AppSceneManager.JumpTop : GoOn, () => AppUICollider.Off(this));

        void GoOn()
        {
            UIDialogBuyManager.Instance?.RefreshBuyDialog();
            after?.Invoke();
        }
    }

    private void VerifyErrorDialog()
    {
        m_product_id = 0;
        TellOutcome(DialogId.Di_Dialog_RecipeText04);
    }

    private void VerifyFinishDialog()
    {
        StaticMenu.Instance?.Refresh();
        TellOutcome(DialogId.Di_Dialog_RecipeText02);
    }

    private void TellOutcome(DialogId text) => CloseOffer(() =>
    {
        var (notice, action) = (new ShopNotice(() => _tagName), TakeAction());
        notice.In(DialogId.Di_Dialog_RecipeTitle02, text, opened: () => AppUICollider.Off(this), after: () =>
        {
            notice.Dialog.Object.Destroy();
            UIDialogBuyManager.Instance?.RefreshBuyDialog();
            action?.Invoke();
        });
    });

    private void CloseOffer(Action next)
    {
        var offer = m_uiDialogVerifyCheck.IsOpen ? m_uiDialogVerifyCheck.Dialog : null;
        m_uiDialogVerifyCheck.Out(() =>
        {
            offer?.Object.Destroy();
            next();
        });
    }

    private Action? TakeAction() => Interlocked.Exchange(ref _action, null);

    /// <param name="firstArgument">What the store has signed, for the server.</param>
    /// <param name="secondArgument">The signature.</param>
    private sealed record Receipt(StoreProduct Product, string firstArgument, string secondArgument);
}
