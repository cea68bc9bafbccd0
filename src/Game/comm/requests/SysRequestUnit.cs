/*
 * Builds the requests that save lesson, performance, battle and favorite decks. The callers give
 * deck numbers, not decks: Rows looks them up in the matching array of SysRequest.Store.userData
 * and copies their fields into the request's own row type. An edit has to be in that array before
 * the call, since the rows are built before SysRequest.Request is entered. The methods differ in
 * the array they read and in the fields they send.
 */
namespace K7.Game;

/// <summary>
/// Saving decks. Screens edit the decks in the player record; what stands there is sent, and the reply's decks take
/// their place. A number that no deck has is left out.
/// </summary>
public static class SysRequestUnit
{
    /// <summary>
    /// Only the listed decks send their main_deck_flag. When another deck becomes the main one, the
    /// numbers of both the old and the new one must be in the list for both flags to reach the
    /// server.
    /// </summary>
    public static void DeckLesson(List<int> deckNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.DeckLesson, responseDel, new Api.Deck.Lesson.Request.Main
        {
            deck_lesson = Rows(
                deckNoList,
                SysRequest.Store.userData.u_deck_lesson,
                deck => deck.deck_no,
                deck => new Api.Deck.Lesson.Request.DeckLesson.DeckLessonObject
                {
                    deck_no = deck.deck_no,
                    card_no_1 = deck.card_no_1,
                    card_no_2 = deck.card_no_2,
                    card_no_3 = deck.card_no_3,
                    card_no_4 = deck.card_no_4,
                    card_no_5 = deck.card_no_5,
                    main_deck_flag = deck.main_deck_flag,
                }),
        });

    /// <summary>
    /// Unlike the lesson and battle rows, these carry no main_deck_flag.
    /// </summary>
    public static void DeckPerformance(List<int> deckNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.DeckPerformance, responseDel, new Api.Deck.Performance.Request.Main
        {
            deck_performance = Rows(
                deckNoList,
                SysRequest.Store.userData.u_deck_performance,
                deck => deck.deck_no,
                deck => new Api.Deck.Performance.Request.DeckPerformance.DeckPerformanceObject
                {
                    deck_no = deck.deck_no,
                    card_no_1 = deck.card_no_1,
                    card_no_2 = deck.card_no_2,
                    card_no_3 = deck.card_no_3,
                    card_no_4 = deck.card_no_4,
                    card_no_5 = deck.card_no_5,
                }),
        });

    /// <summary>
    /// The numbers are looked up in u_deck_battle, so the same number can mean another deck here
    /// than in DeckLesson.
    /// </summary>
    public static void DeckBattle(List<int> deckNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.DeckBattle, responseDel, new Api.Deck.Battle.Request.Main
        {
            deck_battle = Rows(
                deckNoList,
                SysRequest.Store.userData.u_deck_battle,
                deck => deck.deck_no,
                deck => new Api.Deck.Battle.Request.DeckBattle.DeckBattleObject
                {
                    deck_no = deck.deck_no,
                    card_no_1 = deck.card_no_1,
                    card_no_2 = deck.card_no_2,
                    card_no_3 = deck.card_no_3,
                    card_no_4 = deck.card_no_4,
                    card_no_5 = deck.card_no_5,
                    main_deck_flag = deck.main_deck_flag,
                }),
        });

    /// <summary>In this request an empty slot travels as 0, but for the last.</summary>
    public static void DeckFavorite(List<int> deckNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.DeckFavorite, responseDel, new Api.Deck.Favorite.Request.Main
        {
            deck_favorite = Rows(
                deckNoList,
                SysRequest.Store.userData.u_deck_favorite,
                deck => deck.deck_no,
                deck => new Api.Deck.Favorite.Request.DeckFavorite.DeckFavoriteObject
                {
                    deck_no = deck.deck_no,
                    card_no_1 = deck.card_no_1,
                    card_no_2 = deck.card_no_2 ?? 0,
                    card_no_3 = deck.card_no_3 ?? 0,
                    card_no_4 = deck.card_no_4 ?? 0,
                    card_no_5 = deck.card_no_5 ?? 0,
                    card_no_6 = deck.card_no_6,
                }),
        });

    /// <summary>
    /// Goes through the numbers, not the decks: the rows come out in the order of the numbers, and
    /// a number given twice yields two rows. With decks 1, 2 and 3, the numbers [3, 9, 1] give the
    /// rows of 3 and 1. Take(1) keeps the first deck should two share a number. A deck array that
    /// is null gives an empty result, not null.
    /// </summary>
    private static TRow[] Rows<TDeck, TRow>(
        List<int> numbers,
        TDeck[]? decks,
        Func<TDeck, int> numberOf,
        Func<TDeck, TRow> toRow) =>
        [.. numbers.SelectMany(number => (decks ?? []).Where(deck => numberOf(deck) == number).Take(1)).Select(toRow)];
}
