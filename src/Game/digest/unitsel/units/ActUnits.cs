namespace K7.Game;

/// <summary>The five slots of a unit for acts as one row, the lead first. An empty slot has no number.</summary>
public static class ActUnits
{
    public static long?[] GetCards(this UDeckPerformanceObject deck) =>
        [deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5];

    public static void SetCards(this UDeckPerformanceObject deck, long?[] cards) =>
        (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
        (cards[0], cards[1], cards[2], cards[3], cards[4]);

    public static bool IsFull(this UDeckPerformanceObject deck) => !deck.GetCards().Contains(null);
}
