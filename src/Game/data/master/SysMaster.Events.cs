namespace K7.Game;

/// <summary>What events ask of their tables: votes, rewards by spot, training cards, boxes and cards that bring more.</summary>
public static partial class SysMaster
{
    // Votes -----------------------------------------------------------------------------------------------------------

    /// <summary>How near the end of a vote is. Its last stretch begins at midnight, a whole day or more before the end.</summary>
    public static Sys.VoteSection GetEventVoteSection(int event_id)
    {
        if (GetEventObjectPassEventId(event_id) is not { Kind: EventKind.Vote } vote)
            return Sys.VoteSection.None;
        var (now, end) = (AppUser.Date, SysRequest.StringToDate(vote.event_ed_date));
        if (now >= end)
            return Sys.VoteSection.End;
        return now < end.Date.AddDays(-1) ? Sys.VoteSection.Normal : Sys.VoteSection.BeforeEnd;
    }

    public static MEventCheerPlaceObject? GetEventVoteChara(int event_id, int chara_id) =>
        Rows.Find(Instance.m_event_cheer_place, (event_id, chara_id), row => (row.event_id, row.chara_id));

    // Rewards and stories ---------------------------------------------------------------------------------------------

    /// <summary>The rewards spot by spot. The last one of each spot but the last is marked: there the next spot opens.</summary>
    public static List<MEventPointRewardObjectExtension>? GetEventPointRewardObjectExtensionList(int event_id)
    {
        if (Instance.m_event_point_reward is not { Length: > 0 } rows)
            return null;
        List<MEventPointRewardObjectExtension> rewards =
        [
            .. from row in rows
               where row.event_id == event_id
               orderby row.spot_id, row.event_point_reward_id
               select new MEventPointRewardObjectExtension(row),
        ];
        for (var i = 1; i < rewards.Count; i++)
            if (rewards[i].spot_id != rewards[i - 1].spot_id)
                rewards[i - 1].SetEndFrag(true);
        return rewards;
    }

    public static List<MStoryEventEpisodeObject> GetStoryEventEpisodeObjectListByEventId(int eventId)
    {
        var episodes = new List<MStoryEventEpisodeObject>();
        foreach (var story in GetStoryEventObjectList(eventId))
            episodes.AddRange(GetStoryEventEpisodeObjectList(story.event_story_id) ?? []);
        return episodes;
    }

    /// <summary>The voices that the anniversary's exchange offers.</summary>
    public static List<int> GetEventAnniv2ndVoiceIdList() =>
    [
        .. from row in Instance.m_exchange ?? []
           where row is { exchange_category: (int)Sys.kExchangeCategory.Voice, special_exchange_flag: 1 }
           select row.exchange_id,
    ];

    // Training cards --------------------------------------------------------------------------------------------------

    public static MEventCardStarObject? GetEventCardSkillLevelObject(int event_id, int start_level) =>
        GetSerchTargetObject(event_id, start_level, Instance.m_event_card_star, row => (row.event_id, row.star_level));

    public static MEventCardLevelObject? GetEventCardLevelObject(int event_id, int card_level) =>
        GetSerchTargetObject(event_id, card_level, Instance.m_event_card_level, row => (row.event_id, row.card_level));

    public static MEventCardSpecialtrainingObject? GetEventCardSpecialtrainingObject(int event_id, int specialtraining) =>
        GetSerchTargetObject(
            event_id, specialtraining, Instance.m_event_card_specialtraining, row => (row.event_id, row.specialtraining));

    public static int GetEventCardStartMaxLevel(int event_id) =>
        Highest(event_id, 0, Instance.m_event_card_star, row => (row.event_id, row.star_level));

    public static int GetEventCardMaxLevel(int event_id) =>
        Highest(event_id, 0, Instance.m_event_card_level, row => (row.event_id, row.card_level));

    public static int GetEventCardMaxSpecialtraining(int event_id) => Highest(
        event_id, Sys.SpecialtrainingMax, Instance.m_event_card_specialtraining, row => (row.event_id, row.specialtraining));

    /// <summary>
    /// The row of an event's step. Past the last step it is the table's last row and not nothing: those who ask read its
    /// numbers at once.
    /// </summary>
    private static T? GetSerchTargetObject<T>(int event_id, int key, T[]? rows, Func<T, (int, int)> keysOf) where T : class =>
        Rows.Find(rows, (event_id, key), keysOf) ?? (rows is [.., var last] ? last : null);

    private static int Highest<T>(int event_id, int atLeast, T[]? rows, Func<T, (int Event, int Step)> keysOf)
    {
        foreach (var row in rows ?? [])
            if (keysOf(row) is var (owner, step) && owner == event_id)
                atLeast = Math.Max(atLeast, step);
        return atLeast;
    }

    // Boxes -----------------------------------------------------------------------------------------------------------

    /// <summary>The terms of what is now in the coloured box.</summary>
    public static MEventDudiduvObject? GetEventDudiduvObject(int event_id, Sys.DudiduvBox dudiduvBox_) =>
        Rows.Find(
            Instance.m_event_dudiduv,
            (event_id, (int)SysUser.GetEventDudiduvType(event_id, dudiduvBox_)),
            row => (row.event_id, row.dudiduv_type));

    /// <param name="dudiduvType_">What is in the box; none for what is in it now.</param>
    public static List<MEventDudiduvSheetObject>? GetEventDudiduvSheetObjectList(
        int event_id, Sys.DudiduvBox dudiduvBox_, Sys.DudiduvType dudiduvType_ = Sys.DudiduvType.None)
    {
        if (Instance.m_event_dudiduv_sheet is not { Length: > 0 } rows)
            return null;
        if (dudiduvType_ == Sys.DudiduvType.None)
            dudiduvType_ = SysUser.GetEventDudiduvType(event_id, dudiduvBox_);
        return Rows.FindAll(rows, (event_id, (int)dudiduvType_), row => (row.event_id, row.dudiduv_type));
    }

    /// <summary>How many draws a full box holds.</summary>
    public static int GetMaxGachaCount(int event_id, Sys.DudiduvBox dudiduvBox_)
    {
        var rows = Instance.m_event_dudiduv_sheet;
        if (rows is not { Length: > 0 })
            App.Assert($"The dudiduv sheet has no data. dudiduvBox_:{dudiduvBox_}");
        var type = (int)SysUser.GetEventDudiduvType(event_id, dudiduvBox_);
        return Rows.Sum(rows, (event_id, type), row => (row.event_id, row.dudiduv_type), row => row.max_count);
    }

    // Cards that bring more -------------------------------------------------------------------------------------------

    /// <summary>The row of the card. The list is in the order of its cards afterwards, so hand in one of your own.</summary>
    public static MEventBoostCardObject? GetBoostCardObject(List<MEventBoostCardObject>? boostList, int card_id)
    {
        if (boostList is null)
            return null;
        Rows.Sort(boostList, row => row.card_id);
        return Sys.GetBinarySearch(card_id, boostList, row => row.card_id);
    }

    public static List<MEventBoostCardObject> GetBoostCardObjectList(List<MEventBoostCardObject>? boostList, int card_id) =>
        (boostList ?? []).FindAll(row => row.card_id == card_id);

    /// <summary>The badges that the card wears during the event.</summary>
    public static List<UICardIcon.SeasonBadge> GetSeasonBadgeList(List<MEventBoostCardObject>? boostList, int card_id)
    {
        var badges = new List<UICardIcon.SeasonBadge>();
        foreach (var row in boostList ?? [])
            if (row.card_id == card_id)
                badges.Add((UICardIcon.SeasonBadge)row.boost_type);
        return badges;
    }

    /// <summary>The rows that count for what the deck is used for: acts or lessons.</summary>
    public static List<MEventBoostCardObject> GetUnitTypeBoostObjList(
        Sys.UnitType unitType, List<MEventBoostCardObject>? boostCards) =>
        (boostCards ?? []).FindAll(row => unitType switch
        {
            Sys.UnitType.Performance or Sys.UnitType.Theatergoing => BoostCards.IsForActs(row),
            Sys.UnitType.Lesson => BoostCards.IsForLessons(row),
            _ => false,
        });
}
