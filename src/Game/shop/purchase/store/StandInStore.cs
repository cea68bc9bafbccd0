/*
 * Runs a purchase from a panel to a signed receipt and reports the outcome to one listener.
 * InitiatePurchase opens the panel; Pay posts the sale, saves the receipt and then reports it.
 * Saved receipts stay until the listener answers Complete or ConfirmPendingPurchase is called, and
 * ReportUnconfirmed repeats those that remain. Initialize must come first, as it supplies the
 * catalogue and the listener.
 */
using System.Collections;
using System.Text.Json;
using Reason = K7.Game.IStoreListener.FailureReason;

namespace K7.Game;

/// <summary>
/// A store that takes no money: a panel on which the player pays, cancels or has the payment declined. Our server signs the
/// receipts. They are saved for their player before anybody hears of them, so a crash loses none.
/// </summary>
public sealed class StandInStore : Component, IStore
{
    private const string PathPanel = "Prefab/UI/Shop/DialogContM_Store.prefab";

    private IStoreListener _listener = null!;
    private HashSet<string> _catalogue = [];

    /// <summary>
    /// Built on each use, so it follows a change of player.
    /// </summary>
    private static string SaveKey => $"StoreReceipts_{SysUser.Instance.player_id}";

    private static StoreProduct[] Unconfirmed
    {
        get => JsonSerializer.Deserialize<StoreProduct[]>(AppSaveDataManager.GetString(SaveKey, "[]")) ?? [];
        set
        {
            AppSaveDataManager.SetString(SaveKey, JsonSerializer.Serialize(value));
            AppSaveDataManager.Save();
        }
    }

    public void Initialize(IEnumerable<string> productIds, IStoreListener listener)
    {
        (_catalogue, _listener) = ([.. productIds], listener);
        listener.OnInitialized(this);
    }

    public void ReportUnconfirmed()
    {
        // The getter yields a fresh array, so a confirmation during the loop replaces the saved
        // list without disturbing this one.
        foreach (var product in Unconfirmed)
            Report(product);
    }

    /// <summary>
    /// Being in the catalogue isn't enough: the product must also be found in the master data or
    /// the fetched sets, or there is no name or price.
    /// </summary>
    public bool IsAvailable(string productId) => _catalogue.Contains(productId) && Find(productId) is not null;

    public void InitiatePurchase(string productId, string payload)
    {
        // Relies on IsAvailable having been true for this id.
        var product = Find(productId)!;
        UIDialog panel = null!;
        panel = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, "Harbor Till", PathPanel, UIDialog.Button.S_Mi_Ne_Po,
            "Decline", _ => Close(() => _listener.OnPurchaseFailed(product, Reason.PaymentDeclined)),
            "Cancel", _ => Close(() => _listener.OnPurchaseFailed(product, Reason.UserCancelled)),
            "Pay", _ => Close(() => Run(Pay(product, payload))), App.UI.System, AppTag.Dynamic);
        panel.ui!.FindDeep("Label_Name")!.GetComponent<Label>()!.Write(product.Title);
        panel.ui.FindDeep("Label_Price")!.GetComponent<Label>()!.Fill(product.LocalizedPrice);
        panel.In();

        // The outcome is passed on only after the panel has closed and been destroyed. Pay runs on
        // this component, so it outlives the panel.
        void Close(Action then) => panel.Out(_ =>
        {
            panel.Object.Destroy();
            then();
        });
    }

    /// <summary>
    /// Matched by receipt and not by product id, so other purchases of the same product stay.
    /// </summary>
    public void ConfirmPendingPurchase(StoreProduct product) =>
        Unconfirmed = Array.FindAll(Unconfirmed, kept => kept.Receipt != product.Receipt);

    /// <summary>A real store has names and prices of its own; this one reads the game's.</summary>
    private static StoreProduct? Find(string id) =>
        Array.Find(SysMaster.Instance.m_product ?? [], row => row.platform_product_id == id) is { } pack
            ? new(id, SysString.GetCommon(pack.product_name_id), (decimal)pack.price, "USD")
        : Array.Find(SysRequestShopSet.Instance?.products ?? [], row => row.product_id == id) is { } set
            ? new(id, set.box_name ?? "", (decimal)set.price, "USD")
        : null;

    private IEnumerator Pay(StoreProduct product, string payload)
    {
        var sale = StandIn.Post("store", new() { ["payload"] = payload, ["product"] = product.Id });
        yield return Wait.Until(() => sale.IsCompleted);
        if (sale.Result.Fields is not { } signed)
        {
            _listener.OnPurchaseFailed(product, Reason.PurchasingUnavailable);
            yield break;
        }
        // The signed fields are serialized twice: Payload is itself a JSON string inside the
        // receipt's JSON.
        var paid = product with { Receipt = JsonSerializer.Serialize(new { Payload = JsonSerializer.Serialize(signed) }) };
        // Saved before the report, because Report may confirm it at once and must find it in the
        // list.
        Unconfirmed = [.. Unconfirmed, paid];
        Report(paid);
    }

    private void Report(StoreProduct product)
    {
        if (_listener.ProcessPurchase(product) == IStoreListener.ProcessingResult.Complete)
            ConfirmPendingPurchase(product);
    }
}
