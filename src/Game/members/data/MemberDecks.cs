using UnitType = K7.Game.Sys.UnitType;

namespace K7.Game;

/// <summary>The player's units, whatever their kind. Each is looked up anew, because replies replace them.</summary>
public static class MemberDecks
{
    private static UserObject User => SysUser.Instance;

    /// <summary>Every unit whose cards are spoken for. Those for battles don't count.</summary>
    public static IEnumerable<(UnitType Type, int DeckNo)> All =>
    [
        .. (User.u_deck_lesson ?? []).Take((int)Sys.DeckVariety.Lesson).Select(deck => (UnitType.Lesson, deck.deck_no)),
        .. (User.u_deck_performance ?? []).Take((int)Sys.DeckVariety.Performance)
            .Select(deck => (UnitType.Performance, deck.deck_no)),
        .. (User.u_deck_favorite ?? []).Take(1).Select(deck => (UnitType.Favorite, deck.deck_no)),
        .. (User.u_deck_workspot ?? []).Take(1).Select(deck => (UnitType.Work, deck.deck_no)),
    ];

    public static HashSet<long> CardsInUse() => [.. All.SelectMany(deck => CardsOf(deck.Type, deck.DeckNo)).OfType<long>()];

    /// <summary>The card numbers, that of slot 1 first; nothing where a slot is empty.</summary>
    public static long?[] CardsOf(UnitType type, int deckNo) =>
        Array.ConvertAll(SysUser.GetUnitArray(type, deckNo) ?? [], card => card > 0 ? card : null);

    /// <summary>
    /// Writes the cards into the player's record and notes the unit for the next save. The lists of cards follow.
    /// </summary>
    /// <param name="cards">That of slot 1 first; nothing or -1 leaves a slot empty.</param>
    public static void Edit(UnitType type, int deckNo, IEnumerable<long?> cards)
    {
        long?[] before = CardsOf(type, deckNo), now = [.. cards.Select(card => card > 0 ? card : null)];
        var requests = MemberAPIManager.Instance!;
        switch (type)
        {
            case UnitType.Lesson:
                User.u_deck_lesson![deckNo - 1].SetCards(now);
                requests.LessonDeckNoSet = deckNo;
                break;
            case UnitType.Performance:
                User.u_deck_performance![deckNo - 1].SetCards(now);
                requests.PerformanseDeckNoSet = deckNo;
                break;
            case UnitType.Favorite when User.u_deck_favorite![deckNo - 1] is var deck:
                (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6) =
                    (now[0] ?? UICard.NoNumber, now[1], now[2], now[3], now[4], now[5]);
                requests.FavoriteDeckNoSet = deckNo;
                break;
        }
        MemberCardDataManager.Instance!.memberCardDataList.Update(before.Concat(now).ToList());
        MemberCardDataManager.Instance.RibbonSet();
    }

    public static string? NameOf(UnitType type, int deckNo) => type switch
    {
        UnitType.Lesson => User.u_deck_lesson?.ElementAtOrDefault(deckNo - 1)?.deck_name,
        UnitType.Performance => User.u_deck_performance?.ElementAtOrDefault(deckNo - 1)?.deck_name,
        UnitType.Favorite => User.u_deck_favorite?.ElementAtOrDefault(deckNo - 1)?.deck_name,
        _ => null,
    };
}
