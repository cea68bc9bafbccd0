namespace K7.Game;

/// <summary>Who is in the player's decks. A slot without a card has no number.</summary>
public static partial class SysUser
{
    /// <summary>
    /// The cards of a deck by their numbers, slot by slot; nothing for a kind of deck that isn't kept this way.
    /// </summary>
    public static long?[]? GetUnitArray(Sys.UnitType unitType, int deckNo) => unitType switch
    {
        Sys.UnitType.Performance => getPerformanceDeck(deckNo),
        Sys.UnitType.Lesson => getLessonDeck(deckNo),
        Sys.UnitType.Favorite => getFavoriteDeck(deckNo),
        Sys.UnitType.Work => getWorkDeck(),
        _ => null,
    };

    /// <summary>
    /// Where a card stands when the deck is on stage, from the left, or -1. The leader has the middle, the others stand on both
    /// sides in turn.
    /// </summary>
    public static int SumUnitCardCheck(long card_no, Sys.UnitType unitType, int deck_no)
    {
        switch (unitType)
        {
            case Sys.UnitType.Performance when PerformanceDeck(deck_no) is { } deck:
                return PlaceOf(card_no, [deck.card_no_4, deck.card_no_2, deck.card_no_1, deck.card_no_3, deck.card_no_5]);
            case Sys.UnitType.Lesson when LessonDeck(deck_no) is { } deck:
                return PlaceOf(card_no, [deck.card_no_4, deck.card_no_2, deck.card_no_1, deck.card_no_3, deck.card_no_5]);
            case Sys.UnitType.Favorite when FavoriteDeck(deck_no) is { } deck:
                return PlaceOf(
                    card_no, [deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6]);
            case Sys.UnitType.Work when Instance.u_deck_workspot is [{ } deck, ..] && deck.deck_no == deck_no:
                return PlaceOf(card_no, [deck.card_no_1, deck.card_no_2]);
            default:
                return -1;
        }
    }

    // A deck that the player doesn't have is an empty one, unless there are none of its kind.

    private static long?[]? getPerformanceDeck(int deck_no)
    {
        var deck = PerformanceDeck(deck_no);
        return Instance.u_deck_performance is { Length: > 0 }
            ? [deck?.card_no_1, deck?.card_no_2, deck?.card_no_3, deck?.card_no_4, deck?.card_no_5]
            : null;
    }

    private static long?[]? getLessonDeck(int deck_no)
    {
        var deck = LessonDeck(deck_no);
        return Instance.u_deck_lesson is { Length: > 0 }
            ? [deck?.card_no_1, deck?.card_no_2, deck?.card_no_3, deck?.card_no_4, deck?.card_no_5]
            : null;
    }

    private static long?[]? getFavoriteDeck(int deck_no)
    {
        var deck = FavoriteDeck(deck_no);
        return Instance.u_deck_favorite is { Length: > 0 }
            ? [deck?.card_no_1, deck?.card_no_2, deck?.card_no_3, deck?.card_no_4, deck?.card_no_5, deck?.card_no_6]
            : null;
    }

    private static long?[]? getWorkDeck() => Instance.u_deck_workspot is [{ } deck, ..] ? [deck.card_no_1, deck.card_no_2] : null;

    private static UDeckPerformanceObject? PerformanceDeck(int deck_no) =>
        Rows.Find(Instance.u_deck_performance, deck_no, row => row.deck_no);

    private static UDeckLessonObject? LessonDeck(int deck_no) => Rows.Find(Instance.u_deck_lesson, deck_no, row => row.deck_no);

    private static UDeckFavoriteObject? FavoriteDeck(int deck_no) =>
        Rows.Find(Instance.u_deck_favorite, deck_no, row => row.deck_no);

    private static int PlaceOf(long card_no, ReadOnlySpan<long?> places)
    {
        for (var place = places.Length - 1; place >= 0; place--)
            if (places[place] == card_no)
                return place;
        return -1;
    }
}
