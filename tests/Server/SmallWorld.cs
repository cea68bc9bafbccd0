/*
 * Builds the game world that a ServerFixture uses when a test brings none of its own. Make joins
 * two halves: Master holds the game's tables, and Rules holds the rewards, costs and limits that
 * go with them. Ids tie the halves together, such as item 4 and card 10, so a change in one may
 * need its match in the other. Tests elsewhere expect amounts that follow from these numbers.
 */
using K7.Api.Master;
using K7.Api.Shared;
using K7.Server.World;

namespace K7.Server.Tests;

/// <summary>A world with one or two of everything, laid out like the real one.</summary>
internal static class SmallWorld
{
    /// <summary>
    /// Each call builds both halves anew, so fixtures don't share a world object.
    /// </summary>
    public static GameWorld Make() => new(Master(), Rules());

    /// <summary>
    /// Each tuple becomes one row, in the order given. The option is an item's id where the type
    /// alone doesn't say which item is meant, as in (ItemType.ConsumeItem, 2, 4) for two of item 4,
    /// and null otherwise.
    /// </summary>
    public static ItemEventInfoRootObject Goods(params ReadOnlySpan<(ItemType Type, int Num, int? Option)> goods)
    {
        var rows = new List<ItemEventInfoObject>();
        foreach ((var type, var num, var option) in goods)
            rows.Add(new() { type = (int)type, num = num, option_id = option });
        return new() { item_event_info = [.. rows] };
    }

    /// <summary>
    /// Ranks run from 1 to 60 by formula: rank 1 has an lp_max of 21 and an exp of 0, rank 2 has 22
    /// and 100. The division in friend_max drops the remainder, so it stays 3 up to rank 9 and is 4
    /// from rank 10.
    /// </summary>
    private static MasterObject Master() => new()
    {
        m_player_rank = [.. Enumerable.Range(1, 60).Select(rank => new MPlayerRankObject
        {
            player_rank = rank, lp_max = 20 + rank, friend_max = 3 + rank / 10, exp = 100 * (rank - 1),
        })],
        m_chara =
        [
            .. Enumerable.Range(1, 5).Select(id => new MCharaObject { chara_id = id, team_type = 1, chara_type = 1 }),
            new() { chara_id = 90, team_type = 5, chara_type = 4 },
            new() { chara_id = 91, team_type = 5, chara_type = 6 },
        ],
        m_card =
        [
            .. from chara in Enumerable.Range(1, 5)
               from stage in Enumerable.Range(0, 3)
               select new MCardObject
               {
                   // Five characters with three stages each make 15 cards. Character 2 has cards
                   // 20, 21 and 22, which share bloom group 2. Rarity comes out as 2, 3, 4, 1, 2
                   // for characters 1 to 5 and so stays within the 1 to 4 that the card rules
                   // cover. With cards 900 and 910 there are 17, a count that StartTests checks.
                   card_id = chara * 10 + stage, chara_id = chara, bloom_group_id = chara, bloom = stage,
                   rarity = 1 + chara % 4, attr_type = 1 + chara % 3, comedy = 100, action = 50, serious = 50, album_flag = 1,
               },
            new() { card_id = 900, chara_id = 90, bloom_group_id = 90, rarity = 1, attr_type = 1, comedy = 1 },
            new() { card_id = 910, chara_id = 91, bloom_group_id = 91, rarity = 1, attr_type = 1, comedy = 1 },
        ],
        m_item =
        [
            new() { item_id = 4, item_category = 1, num_max_limit = 99, effect_type = 1, effect_value = 10 },
            new() { item_id = 11, item_category = 3, num_max_limit = 5 },
        ],
        m_title = [new() { title_id = 1, title_type = 1 },
            new() { title_id = 2, title_type = 1, reward = Goods((ItemType.Coin, 50, null)) }],
        m_program = [new() { program_id = 1, program_type = 1, show_flag = 1 },
            new() { program_id = 2, program_type = 1, program_open_rank = 3 }],
        m_program_lesson =
        [
            new() { program_id = 1, lesson_id = 1, need_lp = 5, max_lesson_count = 3, pre_filename1 = 1 },
            new() { program_id = 1, lesson_id = 100, max_lesson_count = 3, pre_filename1 = 1 },
        ],
        m_program_lesson_mission =
        [
            .. from lesson in new[] { 1, 100 }
               from mission in Enumerable.Range(1, 3)
               select new MProgramLessonMissionObject
               {
                   // Lessons 1 and 100 get the same three missions, six rows in all. Ids aren't
                   // types: missions 1, 2 and 3 have types 3, 2 and 4. The options are JSON arrays
                   // kept as text.
                   program_id = 1, lesson_id = lesson, mission_id = mission,
                   // A member of the deck, two of spring's, and two clears.
                   mission_type = mission switch { 1 => 3, 2 => 2, _ => 4 },
                   mission_option = mission switch { 1 => "[1]", 2 => "[2,0,0,0]", _ => "[2]" },
               },
        ],
        m_story_program_lesson_episode =
        [
            new() { program_id = 1, lesson_id = 1, lesson_episode_id = 1, chara_id = 1, bookmark_item_id = 11,
                bookmark_consume_num = 1 },
            new() { program_id = 1, lesson_id = 1, lesson_episode_id = 10, chara_id = 1 },
        ],
        m_story_backstage = [new() { backstage_id = 1, chara_id = 1 }],
        m_story_backstage_episode =
        [
            new() { backstage_id = 1, backstage_episode_id = 1, card_id = 10, backstage_open_intimacy = 20 },
        ],
        m_illust_album = [new() { illust_album_id = 1, act_id = 1, episode_id = 2 }],
        m_program_performance = [new() { program_id = 1, performance_id = 1, performance_type = 1, satisfy_point = 500 }],
        m_story_act = [new() { act_id = 1, section_id = 1 }, new() { act_id = 2, section_id = 2 }],
        m_story_episode =
        [
            new() { act_id = 1, episode_id = 1 }, new() { act_id = 1, episode_id = 2 },
            new() { act_id = 2, episode_id = 1, story_open_value = 100 },
        ],
        m_story_open = [new() { act_id = 2, story_open_rank = 5 }],
        m_workspot = [new() { workarea_id = 1, workspot_id = 1, spot_open_rank = 1, standby_time = 30 }],
        m_task_daily =
        [
            new() { task_daily_id = 1, task_type = 1, max_clear_count = 1, reward = Goods((ItemType.Coin, 10, null)) },
            new() { task_daily_id = 2, task_type = 255, max_clear_count = 1 },
        ],
        m_task_rookie = [.. Enumerable.Range(1, 10)
            .Select(id => new MTaskRookieObject { task_rookie_id = id, task_rookie_type = id })],
        m_voice_package = [new() { voice_package_id = 1 }],
        m_voice = [new() { voice_id = 1, voice_package_id = 1, chara_id = 1 }],
        m_product = [new() { product_id = 1, platform_product_id = "pack1", num = 100, price = 1 }],
        m_exchange =
        [
            new()
            {
                // One exchange turns 10 coins into two of item 11. The permitted three would make
                // six, one more than that item's num_max_limit of 5. Exchange 2 ended three days
                // ago by the machine's real clock, whatever clock the fixture runs on.
                exchange_id = 1, max_count = 3, ed_date = "2099-01-01 00:00:00",
                from = Goods((ItemType.Coin, 10, null)), to = Goods((ItemType.OthersItem, 2, 11)),
            },
            new() { exchange_id = 2, ed_date = $"{DateTime.UtcNow.AddDays(-3):yyyy-MM-dd HH:mm:ss}" },
        ],
        m_scout =
        [
            new()
            {
                // Card 10 is the only card in the pool, so the outcome of a scout is known
                // beforehand. Scout 9 has the same scout_name_id and pool, but its prices are 0
                // and it names no ticket.
                scout_id = 1, scout_name_id = 7, scout_type = 1, consume_once = 5, consume_continuously = 50,
                ticket_item_id1 = 11,
                ticket_consume_num1 = 1, card_resources = [10],
            },
            new()
            {
                scout_id = 9,
                scout_name_id = 7,
                scout_type = 1,
                consume_once = 0,
                consume_continuously = 0,
                card_resources = [10],
            },
        ],
    };

    /// <summary>
    /// A new player begins with seven cards, of which three are copies of card 10, and with 500
    /// free diamonds, 1000 coins and two of item 4. Other tests count on from these amounts. The
    /// set with a limit_max of 1 and the video place with a max_cnt of 2 are small enough for a
    /// test to use up.
    /// </summary>
    private static WorldRules Rules() => new()
    {
        acts = new() { each = [new() { program_id = 1, number = 1, need = 500 }] },
        banned_words = ["darn"],
        new_player = new()
        {
            cards = [10, 20, 30, 40, 50, 10, 10],
            title_id = 1,
            gifts = Goods((ItemType.FreeDiamond, 500, null), (ItemType.Coin, 1000, null), (ItemType.ConsumeItem, 2, 4)),
        },
        neighbours = [.. Enumerable.Range(1, 8).Select(id => new Neighbour
        {
            player_id = (uint)id, public_id = (uint)id + 1000, player_name = $"Neighbour {id}", player_rank = id,
            favorite_cards = [10], performance_cards = [30, 10, 20],
        })],
        loginbonus = [new() { login_normal_count = 1, type = 2, num = 7 }, new() { login_normal_count = 2, type = 2, num = 8 }],
        loginbonus_rookie = [new() { login_normal_count = 1, type = 2, num = 100 }],
        videos = [new() { place = 1, max_cnt = 2, item_data = [new() { type = 1, num = 1 }] }],
        shop_sets =
        [
            new() { box_id = 1, product_id = "set1", box_name = "Set", limit_max = 1, price = 3,
                item_data = [new() { type = 2, num = 500 }] },
        ],
        rank_rewards = [new() { reward = Goods((ItemType.ConsumeItem, 1, 4)) }],
        story_rewards = [new() { story_kind = 1, reward = Goods((ItemType.FreeDiamond, 5, null)) }],
        lessons =
        [
            new()
            {
                // The only drop listed is item 11, so a drop can't be anything else. If the three
                // missions of a lesson are each paid once, and all_missions with them, that comes
                // to 3 + 10 = 13 free diamonds.
                player_exp = 60, intimacy = 10, learning = 40, tension = 50, drop_rate = 100,
                drops = [new() { type = 102, option_id = 11 }], clear = Goods((ItemType.Coin, 30, null)),
                mission = Goods((ItemType.FreeDiamond, 1, null)), all_missions = Goods((ItemType.FreeDiamond, 10, null)),
            },
        ],
        card = new()
        {
            param = new()
            {
                level_max = Each(40),
                intimacy_max = Each(300),
                levelup_param_add = Each(100),
                levelup_exp = new() { basic_val = Each(100), level_coefficient = Each(20) },
            },
            bloom = new()
            {
                add_level = new() { [1] = 10, [2] = 20 },
                consume_coin = new() { [2] = new() { [1] = 100, [2] = 200 } },
            },
            selftraining = new()
            {
                exp = new()
                {
                    attr_bonus = "1.5",
                    basic_val = Each(200),
                    exclusive = Each(1000),
                    carry_exp_coefficient = new() { [1] = "0.5" },
                },
                coin_coefficient = new() { coefficient = "0.1", card = Each(10), exclusive = Each(5) },
                skill_exp = new() { rarity_coefficient = Each(2), exclusive = Each(10) },
            },
            sales = new() { basic_val = Each(30), level_coefficient = Each(2) },
        },
    };

    /// <summary>
    /// Gives rarities 1 to 4 the same value, so Each(20) is 20 for each of them and costs don't
    /// depend on a card's rarity. A card of rarity 5 would have no entry, so a new rarity in Master
    /// needs a wider range here.
    /// </summary>
    private static Dictionary<int, int> Each(int value) => Enumerable.Range(1, 4).ToDictionary(rarity => rarity, _ => value);
}
