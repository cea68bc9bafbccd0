namespace K7.Game;

/// <summary>What an event does for the cards of a deck.</summary>
public static partial class SysUser
{
    /// <summary>A card of a deck that an event favours.</summary>
    public sealed class BoostCardParamator(MEventBoostCardObject boostObject)
    {
        public MEventBoostCardObject boostObject { get; } = boostObject;

        /// <summary>Whether the card is part of a complete set, which brings something besides.</summary>
        public bool effSeason { get; set; }
    }

    /// <summary>The favoured cards of a performance deck, whatever the event.</summary>
    public static List<BoostCardParamator> GetBoostCardObjectList(int unitNo_) =>
        GetBoostCardObjectList(unitNo_, [.. Master.m_event_boost_card ?? []]);

    public static List<BoostCardParamator> GetBoostCardObjectList(int unitNo_, List<MEventBoostCardObject>? boostList)
    {
        var boosts = new List<BoostCardParamator>();
        // A card may have a row for lessons, too.
        boostList = SysMaster.GetUnitTypeBoostObjList(Sys.UnitType.Performance, boostList);
        foreach (var cardNo in getPerformanceDeck(unitNo_) ?? [])
            if (GetCardObject(cardNo ?? 0) is { } card && SysMaster.GetBoostCardObject(boostList, card.card_id) is { } boost)
                boosts.Add(new BoostCardParamator(boost));
        var set = BoostCards.Set(boosts.Select(boost => boost.boostObject), GroupOf);
        foreach (var boost in boosts)
            boost.effSeason = set.Contains(GroupOf(boost.boostObject));
        return boosts;

        static int GroupOf(MEventBoostCardObject boost) => SysMaster.GetCardObject(boost.card_id)?.bloom_group_id ?? 0;
    }
}
