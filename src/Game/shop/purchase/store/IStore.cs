namespace K7.Game;

/// <summary>Who takes real money. It keeps a paid purchase, and reports it again and again, until it is confirmed.</summary>
public interface IStore
{
    /// <summary>Reports the purchases that the player has paid for and the game has not confirmed.</summary>
    void ReportUnconfirmed();

    bool IsAvailable(string productId);

    /// <summary>Ends with one report to the listener: of a purchase, or of a failure.</summary>
    /// <param name="payload">Comes back, signed, in the receipt.</param>
    void InitiatePurchase(string productId, string payload);

    void ConfirmPendingPurchase(StoreProduct product);
}
