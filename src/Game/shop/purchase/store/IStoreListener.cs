/*
 * Receives the store's start-up result and the outcome of each purchase, and answers for a paid
 * one whether it is finished.
 */
namespace K7.Game;

/// <summary>Whom the store tells what happened.</summary>
public interface IStoreListener
{
    enum ProcessingResult
    {
        Complete,
        Pending,
    }

    enum FailureReason
    {
        PurchasingUnavailable,
        ExistingPurchasePending,
        ProductUnavailable,
        SignatureInvalid,
        UserCancelled,
        PaymentDeclined,
        DuplicateTransaction,
        Unknown,
    }

    void OnInitialized(IStore controller);

    void OnInitializeFailed(string reason);

    /// <summary>
    /// Complete lets the store confirm at once; Pending keeps the purchase until
    /// ConfirmPendingPurchase is called.
    /// </summary>
    ProcessingResult ProcessPurchase(StoreProduct purchased);

    void OnPurchaseFailed(StoreProduct? failed, FailureReason reason);
}
