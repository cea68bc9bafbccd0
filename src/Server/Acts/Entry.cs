namespace K7.Server.Acts;

/// <summary>What the three requests that start an act have in common.</summary>
/// <param name="Sp">The boost, which is also what it costs.</param>
/// <param name="Points">What the client has reckoned.</param>
/// <param name="EditedDecks">To be saved first.</param>
/// <param name="GuestId">0 for the card of a camp.</param>
internal sealed record Entry(
    int Sp, long Points, int DeckNo, UDeckPerformanceObject[]? EditedDecks, uint GuestId, int GuestCardId, int? SpotId = null);
