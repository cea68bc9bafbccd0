namespace K7.Packer.World;

/// <summary>
/// Events with their boosts, rewards and banners. They have no dates here; the server gives them each player's.
/// </summary>
internal sealed class EventTables(WorldDraft world, Growth growth)
{
    private const int NextScene = 1, ParamScene = 4; // what a tapped banner does
    private const int Large = 1, Small = 2, FirstBanner = 100_000;
    private const double BestFactor = 1.3, BestLessonBonus = 5; // from here on a boost wears the better badge
    private const int LastStar = 10;

    private readonly Season[] _seasons = Season.All(world.Source);

    public void Fill()
    {
        var master = world.Master;
        master.m_event = [.. _seasons.Select(Event)];
        master.m_event_boost_card = [.. _seasons.SelectMany(Boosts)];
        master.m_skill_link_special =
            [.. _seasons.SelectMany(season => season.Own.All("link").Select(link => Link(season, link)))];
        master.m_event_point_reward = [.. _seasons.SelectMany(PointRewards)];
        master.m_event_point_loop_reward = [.. _seasons.SelectMany(Rounds)];
        master.m_event_ranking_reward = [.. _seasons.Where(season => season.Traits.IsRanked).SelectMany(RankingRewards)];
        master.m_event_outing_spot = [.. _seasons.SelectMany(season => season.Own.All("spot")
            .Select(spot => new MEventOutingSpotObject { event_id = season.Id, spot_id = spot.Number }))];
        master.m_event_revival = [.. _seasons.Where(season => season.IsRevival).Select(Revival)];
        master.m_mypage_banner = [.. _seasons.SelectMany(Banners), .. master.m_mypage_banner ?? []];
        master.m_event_banner = [.. _seasons.SelectMany(season => season.Own.All("banner").Select(to => new MEventBannerObject
        {
            event_banner_id = season.Id,
            transition_type = NextScene,
            transition_link = world.Source.Find(to, "place", to.Text).Number,
            url = "",
            banner_url = Picture(season.Id),
        }))];
        foreach (var season in _seasons)
            foreach (var card in season.Own.All("trains"))
                AddCampSteps(season, card);
    }

    /// <summary>The picture of an event's banners on the server, or of the choice of revivals by their program.</summary>
    public static string Picture(int number) => $"event/{number:000}.png";

    /// <summary>All revivals are on offer together, under the number of the first.</summary>
    private int Offer => _seasons.First(season => season.IsRevival).Id;

    private MEventObject Event(Season season)
    {
        var (own, first, texts) = (season.Own, season.First, world.Texts);
        var hasMap = season.Traits.HasMap;
        int? Text(string line, string category, int row, string before = "") =>
            first.Find(line) is { } text ? texts.AddOnce(category, row, before + text.Text, text) : null;
        return new()
        {
            event_id = season.Id,
            event_type = (int)season.Kind,
            event_name_id = texts.Add("D_Event", season.Id, own.Get("name").Text, own),
            program_id = season.Program?.Number,
            event_story_id = Array.Find(world.Source.All("tale"), tale => tale.Find("event")?.Text == first.Name)?.Number,
            event_boost_id = season.Id,
            event_resource_no = first.Number,
            loop_interval_point = own.Find("every")?.Number,
            event_point_name_id = Text("points", "D_EventPointName", first.Number),
            unit_name_id = Text("unit", "Cmn", 20_000 + first.Number, before: " "), // it follows a number directly
            item_icon_id = season.Traits.HasKeepsakes ? first.Number : null,
            rival_name_id = Text("rivals", "D_Rival", first.Number),
            training_card_id = own.Find("trains") is { } card ? world.CardId(card, card.Text) : null,
            training_card_reward_point = own.All("reward").FirstOrDefault(reward => reward.Name == "joins")?.Number,
            title_border_point = own.Find("border")?.Number,
            outing_map_id = hasMap ? season.Id % 100 : null,
            season_type = hasMap ? WorldDraft.TeamOf(own, own.Get("season").Text) : null,
        };
    }

    /// <summary>
    /// Written as "CARD factor points", and "set" behind it for those of the set. It helps a card in each stage.
    /// </summary>
    private IEnumerable<MEventBoostCardObject> Boosts(Season season) =>
        from boost in season.First.All("boost")
        let factor = Tables.Number(boost.Word(2)) ?? throw boost.Error($"\"{boost.Word(2)}\" is no factor.")
        let isBest = season.Traits.Badge == EventBadge.Lessons ? boost.NumberAt(3) >= BestLessonBonus : factor >= BestFactor
        from stage in Enumerable.Range(0, 3)
        select new MEventBoostCardObject
        {
            event_boost_id = season.Id,
            card_id = world.CardId(boost, $"{boost.Word(0)} {boost.Word(1)}", stage),
            parameter_coefficient = boost.Word(2),
            bonus_event_point = boost.NumberAt(3),
            boost_type = (int)season.Traits.Badge + (isBest ? 0 : 1),
            set_flag = boost.Words is [.., "set"] ? 1 : 0,
        };

    private MSkillLinkSpecialObject Link(Season season, Thing link)
    {
        var id = season.Id * 10 + link.Number;
        return new()
        {
            skill_link_special_id = id,
            skill_link_special_name_id = world.Texts.Add("D_LinkSkili", id, link.Name, link),
            skill_link_special_explanation_id = world.Texts.Add("D_LinkSkill_Text", id, link.Get("about").Text, link),
            program_id = season.Program?.Number ?? throw link.Error("Without a program there are no acts for a link."),
        };
    }

    /// <summary>An outing has rewards spot by spot; those of any other event count as its first spot's.</summary>
    private static IEnumerable<(int Id, Thing Lines)> Spots(Thing season) =>
        season.Find("spot") is null ? [(1, season)] : season.All("spot").Select(spot => (spot.Number, spot));

    private IEnumerable<MEventPointRewardObject> PointRewards(Season season) => Spots(season.First)
        .SelectMany(spot => spot.Lines.All("reward").Select(reward => (Spot: spot.Id, Line: reward)))
        .Select((reward, i) => new MEventPointRewardObject
        {
            event_id = season.Id,
            spot_id = reward.Spot,
            event_point_reward_id = i + 1,
            min_event_point = reward.Line.Number,
            reward = world.Goods(reward.Line, reward.Line.Name),
        });

    private IEnumerable<MEventPointLoopRewardObject> Rounds(Season season) =>
    (
        from every in season.Own.All("every")
        from spot in Spots(season.Own)
        let goods = spot.Lines == season.Own ? world.Goods(every, every.Name) : world.Goods(spot.Lines.Get("again"))
        from good in goods.item_event_info!
        select (Spot: spot.Id, Good: good)
    ).Select((step, i) => new MEventPointLoopRewardObject
    {
        event_id = season.Id,
        spot_id = step.Spot,
        event_point_loop_reward_id = i + 1,
        reward = new() { item_event_info = [step.Good] },
    });

    private IEnumerable<MEventRankingRewardObject> RankingRewards(Season season) =>
        (season.Own.Find("best") is null ? world.Source.The("events") : season.Own).All("best")
        .Select((best, i) => new MEventRankingRewardObject
        {
            event_id = season.Id,
            event_ranking_reward_id = i + 1,
            max_event_ranking = best.Number,
            reward = world.Goods(best, best.Name),
        });

    private MEventRevivalObject Revival(Season season)
    {
        var first = _seasons.First(other => other.Own == season.First);
        return new()
        {
            event_revival_id = Offer,
            event_id = season.Id,
            original_event_id = first.Id,
            original_program_id = first.Program!.Number,
            original_event_type = (int)first.Kind,
            original_op_date = $"{season.Own.Get("first").Text} 00:00:00",
        };
    }

    /// <summary>A revival's small banner shows once it is chosen; until then there is one that leads to the choice.</summary>
    private IEnumerable<MMypageBannerObject> Banners(Season season)
    {
        if (!season.IsRevival)
            return [Banner(0, Large, "event", season.Id), Banner(1, Small, "event", season.Id)];
        var chosen = Banner(1, Small, "event", season.Id);
        return season.Id == Offer ? [Banner(2, Small, Season.Revivals, season.Program!.Number), chosen] : [chosen];

        MMypageBannerObject Banner(int count, int size, string screen, int picture) => new()
        {
            banner_id = FirstBanner + season.Id * 10 + count,
            display_type = size,
            transition_type = ParamScene,
            url = $"screen_id={world.Source.Find(season.Own, "place", screen).Number}"
                + $"&type={(season.IsRevival ? "eventRevival" : "event")}&param={season.Id}",
            banner_url = Picture(picture),
            show_type = 1,
        };
    }

    /// <summary>Screens read the row of the step that a card has reached and the next, so every step has one.</summary>
    private void AddCampSteps(Season season, Thing card)
    {
        var (master, level) = (world.Master, card.Get("level"));
        var kind = master.m_card!.First(row => row.card_id == world.CardId(card, card.Text));
        master.m_event_card_level =
        [
            .. master.m_event_card_level ?? [],
            .. Enumerable.Range(0, CardGrowth.MaxLevel(growth.Cards(), kind, ultimate: 0)).Select(i => new MEventCardLevelObject
            {
                event_id = season.Id,
                card_level = i + 1,
                point = i * level.NumberAt(0) + i * (i - 1) / 2 * level.NumberAt(1),
            }),
        ];
        master.m_event_card_star =
        [
            .. master.m_event_card_star ?? [],
            .. Enumerable.Range(0, LastStar).Select(i =>
                new MEventCardStarObject { event_id = season.Id, star_level = i + 1, count = i * card.Get("skill").Number }),
        ];
        master.m_event_card_specialtraining =
        [
            .. master.m_event_card_specialtraining ?? [],
            .. card.Get("trainings").Numbers.Prepend(0).Select((count, step) =>
                new MEventCardSpecialtrainingObject { event_id = season.Id, specialtraining = step, count = (int)count }),
        ];
    }
}
