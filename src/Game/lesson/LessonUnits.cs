using Badge = K7.Game.UICardIcon.SeasonBadge;

namespace K7.Game;

/// <summary>The cards of a lesson's unit, and what a petit event does for them.</summary>
public static class LessonUnits
{
    public const int Size = 5;

    private const int BestSeason = 3, GoodSeason = 4; // boost types

    /// <summary>The card numbers, that of slot 1 first; nothing where a slot is empty.</summary>
    public static long?[] GetCards(this UDeckLessonObject deck) =>
        Array.ConvertAll<long?, long?>(
            [deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5], card => card == -1 ? null : card);

    public static void SetCards(this UDeckLessonObject deck, long?[] cards) =>
        (deck.card_no_1, deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5) =
        (cards[0], cards[1], cards[2], cards[3], cards[4]);

    public static List<MEventBoostCardObject> Boosts() => SysMaster.GetPetitEventObject() is null
        ? []
        : SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Lesson, [.. SysMaster.Instance.m_event_boost_card ?? []]);

    public static Badge BadgeOf(int cardId) => Boosts().FindLast(boost => boost.card_id == cardId)?.boost_type switch
    {
        BestSeason => Badge.BestSeasonLesson,
        GoodSeason => Badge.PutiSeasonLesson,
        _ => Badge.None,
    };
}
