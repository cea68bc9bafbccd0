using K7.Game;
using Reason = K7.Game.IStoreListener.FailureReason;

namespace K7.Play.Scenes;

/// <summary>The shop's notices that neither the local server nor the stand-in store gives an occasion for.</summary>
public static class Shops
{
    private static InAppPurchaseManager Purchases => InAppPurchaseManager.Instance!;

    public static void ShopStoreUnavailable() => Fail(Reason.PurchasingUnavailable);

    public static void ShopStoreBusy() => Fail(Reason.ExistingPurchasePending);

    public static void ShopProductUnavailable() => Fail(Reason.ProductUnavailable);

    public static void ShopSignatureInvalid() => Fail(Reason.SignatureInvalid);

    public static void ShopInterrupted() => Purchases.ExceptionDialog(Gallery.Tag, null);

    public static void ShopRestricted() => UIDialogRecoverManager.Of(Gallery.Tag).InError();

    // Nothing is on sale before the title is left, so this purchase ends at once and only leaves its tag.
    private static void Fail(Reason reason)
    {
        Purchases.DiaPurchase(0, Gallery.Tag);
        Purchases.OnPurchaseFailed(null, reason);
    }
}
