/*
 * Gathers the server's rules from the source, the growth tables and the master tables into one
 * WorldRules. Make sets the plain parts in its initializer, then FillCalendars, FillShop and the
 * event, campaign and job tables add theirs. Gifts are mostly written as text that world.Goods
 * reads, while drops go through Drops, which adds a weight to each. world.Master.m_card must be
 * filled first, because the cards neighbors lend and the choices of a tryout are looked up in it.
 */
using K7.Server.World;

namespace K7.Packer.World;

using MypageReply = Api.Mypage.Mypage.Response;
using SetReply = Api.Shopset.List.Response;

/// <summary>What the server decides by and no client sees: what things bring, who the neighbors are, what can be drawn.</summary>
internal sealed class RuleTables(WorldDraft world, Growth growth)
{
    // Neighbors' numbers shouldn't look counted.
    private const int FirstPublicId = 10_000_000, PublicIdStep = 377_717;

    /// <summary>
    /// From this rank on a neighbor's leader is the second of the favorite cards instead of the
    /// first, and LentFor prefers rare cards to plain ones.
    /// </summary>
    private const int FirstRareRank = 12;

    /// <summary>
    /// CoachType picks the "practice" series whose member has that type; HowMuchOftener is the
    /// featured_rate of a tryout that names cards under "often".
    /// </summary>
    private const int CoinsInADrop = 500, CoachType = 4, HowMuchOftener = 5;

    // As many as the board has places.
    private const int MostBonusDays = 10;

    private WorldSource Source => world.Source;

    public WorldRules Make()
    {
        // Workshop makes a rule only for lessons with "drops" of their own. The last lesson rule,
        // with 0 for program and lesson, carries the usual drops.
        var rules = new WorldRules
        {
            card = growth.Cards(),
            new_player = Welcome(),
            neighbours = [.. Source.All("neighbor").Select(Neighbor)],
            banned_words = Source.The("words").FullText.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries),
            rank_rewards = RankRewards(Source.The("rank-up")),
            rookie_all_reward = world.Goods(Source.The("all-rookie")),
            titles = [.. Source.All("title").SelectMany(title => title.All("for").Select(reason => Title(title, reason)))],
            // Of several rules that fit, the first one counts.
            story_rewards =
            [
                .. Source.All("chapter").SelectMany(ChapterEnd), .. Source.InOrder("first-read").SelectMany(FirstRead),
            ],
            lessons = [.. Source.All("program").SelectMany(Workshop), Lesson(0, 0, Source.The("lesson").Get("drops"))],
            scouts = [.. Source.All("tryout").Select(Tryout)],
        };
        FillCalendars(rules);
        FillShop(rules);
        // Drops is handed over so that events read their drops in the same notation as lessons do.
        new EventRuleTables(world).Fill(rules, Drops);
        rules.events.campaign_slots = CampaignTables.Slots(world);
        rules.works = JobTables.Rules(world);
        return rules;
    }

    private RankReward[] RankRewards(Thing rankUp)
    {
        // With first 10 and every 5, ranks 10, 15, 20 and so on get the reward. The test for >=
        // first is needed, since rank 5 would pass the remainder test too: -5 % 5 is 0. "every"
        // must not be 0.
        var (first, every, reward) = (rankUp.Get("first").Number, rankUp.Get("every").Number, world.Goods(rankUp));
        return
        [
            .. growth.Ranks().Where(rank => rank.player_rank >= first && (rank.player_rank - first) % every == 0)
                .Select(rank => new RankReward { player_rank = rank.player_rank, reward = reward }),
        ];
    }

    /// <summary>
    /// Tryout calls this again for each tryout marked "fresh", to learn which cards a new player
    /// already has, so it should do nothing that mustn't happen twice.
    /// </summary>
    private NewPlayer Welcome()
    {
        var welcome = Source.The("welcome");
        return new()
        {
            cards = [.. welcome.Get("cards").List.Select(card => world.CardId(welcome, card))],
            gifts = world.GoodsOf(welcome, "gives"),
            presents = world.GoodsOf(welcome, "sends"),
            tutorial_gifts = world.GoodsOf(welcome, "taught"),
            title_id = Source.Find(welcome, "title", welcome.Get("title").Text).Number,
            card_max = welcome.Get("room").Number,
        };
    }

    private void FillCalendars(WorldRules rules)
    {
        // The count is the place in the order, from 1, so a day put in between moves all later
        // ones.
        rules.loginbonus = [.. Source.InOrder("day").Select(day => One(day, day.Text)).Select((good, i) =>
            new MypageReply.MLoginbonus.MLoginbonusObject
            {
                login_normal_count = i + 1, type = good.type, num = good.num, option_id = good.option_id,
            })];
        // Only what stands before the first | is the gift; the rest of the text isn't used here.
        rules.loginbonus_rookie = [.. Source.InOrder("first").Select(day => One(day, day.Text.Split('|')[0])).Select((good, i) =>
            new MypageReply.MLoginbonusRookie.MLoginbonusRookieObject
            {
                login_normal_count = i + 1, type = good.type, num = good.num, option_id = good.option_id,
            })];
        // Here the entry's own number is the day and its name the gift, so gaps between the days
        // are kept.
        rules.loginbonus_just = [.. Source.All("jubilee").Select(day => (day.Number, Good: One(day, day.Name))).Select(day =>
            new MypageReply.MLoginbonusJust.MLoginbonusJustObject
            {
                just_num = day.Number, type = day.Good.type, num = day.Good.num, option_id = day.Good.option_id,
            })];
        rules.loginbonus_limited = [.. Source.All("special").SelectMany(bonus => bonus.All("day").Select((day, i) =>
            BonusDay(bonus, day, i + 1)))];
    }

    /// <summary>Written as "GIFT | words". It has no dates: the server counts from a player's first day.</summary>
    private MypageReply.MLoginbonusLimited.MLoginbonusLimitedObject BonusDay(Thing bonus, Thing day, int count)
    {
        // A second | in the words would make three pieces and be refused, as would a day without
        // any.
        if (day.Text.Split('|', StringSplitOptions.TrimEntries) is not [var gift, var words] || count > MostBonusDays)
            throw day.Error($"A bonus has up to {MostBonusDays} days, each a gift and what is said, with | between.");
        var (good, face) = (One(day, gift), world.KeyOf(bonus, bonus.Get("face").Text));
        return new()
        {
            loginbonus_limited_id = bonus.Number,
            loginbonus_limited_resource_no = (uint)bonus.Number,
            login_limited_count = count,
            type = good.type,
            num = good.num,
            option_id = good.option_id,
            pre_filename = face.Member,
            post_filename = face.Before,
            serif = words,
        };
    }

    private void FillShop(WorldRules rules)
    {
        rules.videos = [.. Source.All("video").Select(Video)];
        rules.shop_sets = [.. Source.All("set").Select(Set)];
        rules.monthly_sets = [.. Source.All("set").Where(ShopTables.IsMonthly).Select(set => set.Number)];
        // The number of gems is put into words, such as "50 gems", so that world.Goods reads it
        // like any other gift.
        rules.product_bonuses = [.. Source.All("pack").Select(pack => new ProductBonus
        {
            product_id = pack.Number, reward = world.Goods(pack, $"{pack.Get("gems").Number} gems"),
        })];
        rules.diamond_use_texts = [];
        foreach (var use in Source.InOrder("uses"))
        {
            // The place in this list, from 1 for "lp" to 5 for "exchange", is both the key of the
            // rule and the number of its text, so new uses belong at the end.
            var kind = WorldDraft.OneOf(use, use.Word(0), "lp", "sp", "room", "tryout", "exchange");
            rules.diamond_use_texts.Add(kind, world.Texts.Add("Shop", kind, use.Name, use));
        }
    }

    /// <summary>
    /// A title with several "for" entries gets one rule for each, all with the same title_id. The
    /// first word is the deed, the second how often. TitlePlate.Signs goes by the same words and
    /// falls back to "star" for those it lacks, so a new deed may want a sign there.
    /// </summary>
    private static TitleRule Title(Thing title, Thing reason) => new()
    {
        title_id = title.Number,
        count = reason.NumberAt(1),
        deed = (int)(reason.Word(0) switch
        {
            "login" => Deed.Login,
            "lesson" => Deed.Lesson,
            "act" => Deed.Digest,
            "job" => Deed.Work,
            "flower" => Deed.Flower,
            "story" => Deed.Story,
            "main-story" => Deed.MainStory,
            "tryout" => Deed.Scout,
            "practice" => Deed.Training,
            "bloom" => Deed.Bloom,
            "show" => Deed.Theater,
            "friend" => Deed.Friend,
            "rank" => Deed.Rank,
            var other => throw reason.Error($"Nobody counts \"{other}\"."),
        }),
    };

    /// <summary>For the main story, or for all others.</summary>
    private IEnumerable<StoryReward> FirstRead(Thing read) => Enum.GetValues<StoryKind>()
        .Where(kind => (kind == StoryKind.Main) == (read.Word(0) == "main"))
        .Select(kind => new StoryReward { story_kind = (int)kind, reward = world.Goods(read, read.Name) });

    /// <summary>What the last episode of a chapter brings.</summary>
    private IEnumerable<StoryReward> ChapterEnd(Thing chapter) => chapter.All("gives").Select(gives => new StoryReward
    {
        story_kind = (int)StoryKind.Main,
        story_id = chapter.Number,
        episode_id = chapter.All("episode").Last().Number,
        reward = world.Goods(gives),
    });

    /// <summary>Written as "NAME | rank | favorites | a greeting". The higher the rank, the more there is to show.</summary>
    private Neighbour Neighbor(Thing neighbor)
    {
        if (neighbor.Name.Split('|', StringSplitOptions.TrimEntries) is not [var name, var rank, var favorites, var greeting])
            throw neighbor.Error("A neighbor has a name, a rank, favorites and a greeting, with | between.");
        // All cards of all favorites, in the order in which the members are written. The leader is
        // taken from the front, so the first member named matters most.
        var cards = favorites.Split(' ').Select(member => Source.Find(neighbor, "member", member))
            .SelectMany(member => member.All("card").Select(card => new CardKey(member.Number, card.Number).Id())).ToArray();
        var (all, level) = (Source.All("title"), neighbor.Whole(rank));
        // Starts at the neighbor's own number and wraps around, so that neighbors differ. Level 30
        // gives 1 + 30 / 3 = 11 titles in a row; Distinct drops repeats where there are fewer
        // titles than that. At least one title must exist.
        int[] titles = [.. Enumerable.Range(neighbor.Number, 1 + level / 3).Select(i => all[i % all.Length].Number).Distinct()];
        // Whole tens count: level 29 gives 0, level 30 gives 1, level 40 and above 2. The clamp
        // lifts the negative results below level 20 to 0.
        var bloom = Math.Clamp(level / 10 - 2, 0, 2);
        // From FirstRareRank on, the favorites must have at least two cards between them.
        var leader = cards[level < FirstRareRank ? 0 : 1];
        // Neighbor 3 gets the public id 10,000,000 + 3 * 377,717 = 11,133,151. Adding bloom to the
        // leader's id relies on the stages of a card having consecutive ids. From level 20 on
        // there is a second title and a sixth favorite card. One card is lent for each kind of
        // acting, 1 to 3.
        return new()
        {
            player_id = (uint)neighbor.Number,
            public_id = (uint)(FirstPublicId + neighbor.Number * PublicIdStep),
            player_name = name,
            self_introduction = greeting,
            player_rank = level,
            title_id = titles[0],
            title_id2 = level >= 20 ? titles[^1] : null,
            titles = titles,
            favorite_cards = [leader + bloom, .. cards.Where(card => card != leader).Take(level >= 20 ? 5 : 4)],
            ultimate_flag = level >= 50 ? 1 : 0,
            days_away = neighbor.NumberOf("away", 0),
            full_flag = neighbor.Find("full") is null ? 0 : 1,
            performance_cards = [.. Enumerable.Range(1, 3).Select(acting => LentFor(cards, leader, acting, level, bloom))],
            card_level = 5 + level,
            star_level = 1 + level / 8,
            specialtraining = Math.Min(level / 15, 3),
        };
    }

    /// <summary>
    /// The leader who stands for them in lists, if that one can do it, so that one knows them again. Else another of the
    /// favorites, or anybody's R card. Beginners lend their plainest, all others their rarest, as far in bloom as the card can be.
    /// </summary>
    private int LentFor(int[] favorites, int leader, int acting, int rank, int bloom)
    {
        var able = world.Master.m_card!.Where(card => card.attr_type == acting && card.skill_star_id is not null).ToArray();
        // The leader outranks everything with int.MaxValue; below FirstRareRank the minus sign
        // turns the order around, so the lowest rarity wins. If no favorite is able, the remainder
        // by 17 scatters the choice among the R cards, the same in every run: at rank 5, card 102
        // (510 % 17 = 0) goes before card 101 (505 % 17 = 12).
        var bud = able.Where(card => favorites.Contains(card.card_id))
            .MaxBy(card => card.card_id == leader ? int.MaxValue : rank < FirstRareRank ? -card.rarity : card.rarity)
            ?? able.Where(card => card is { rarity: 2, bloom: 0 }).MinBy(card => card.card_id * rank % 17)!;
        // Searches the able cards only, so a stage without the skill is never lent. If no later
        // stage fits the neighbor's bloom, the bud itself remains.
        return able.Where(card => card.bloom_group_id == bud.bloom_group_id && card.bloom <= bloom)
            .MaxBy(card => card.bloom)!.card_id;
    }

    /// <summary>Written as "NUMBER PLACE times a day, and what it brings".</summary>
    private MypageReply.Offerwall_leave.Offerwall_leaveObject Video(Thing video)
    {
        // The first three words are taken up by the place and the count; any from the fourth on
        // are the gift. Without them the video brings nothing and item_data is empty.
        var good = video.Words.Length > 3 ? One(video, string.Join(' ', video.Words.Skip(3))) : null;
        return new()
        {
            place = video.Number,
            max_cnt = video.NumberAt(2),
            leave = video.NumberAt(2),
            item_data = good is null ? [] : [new() { type = good.type, num = good.num, option_id = good.option_id }],
        };
    }

    /// <summary>
    /// Set 7 has the picture "set07". Leaving out "to-rank" or "first-hours" gives 0 there. What
    /// the set holds may be several goods, unlike the calendars' gifts, and is copied into the
    /// reply's own type.
    /// </summary>
    private SetReply.Products.ProductsObject Set(Thing set) => new()
    {
        box_id = set.Number,
        product_id = $"set.{set.Name}",
        box_name = set.Get("name").Text,
        body = set.Get("about").Text,
        box_img = $"set{set.Number:00}",
        price = (float)set.Get("price").Numbers[0],
        limit_max = set.Get("most").Number,
        op_date = WorldDraft.Begin,
        ed_date = ShopTables.EndOf(set),
        sale_flag = set.Find("sale") is null ? 0 : 1,
        certification = new()
        {
            rank_inside = set.NumberOf("to-rank", 0),
            player_time_inside = set.NumberOf("first-hours", 0),
        },
        conditions_restrictions = new(),
        item_data = Array.ConvertAll(world.Goods(set.Get("holds")).item_event_info!, good => new SetReply.Products.ItemsObject
        {
            type = good.type,
            num = good.num,
            option_id = good.option_id,
        }),
    };

    /// <summary>
    /// A program with a "day" counts as a workshop, which changes the drop rate in Lesson.
    /// </summary>
    private IEnumerable<LessonRule> Workshop(Thing program) => program.All("lesson")
        .SelectMany(lesson => lesson.All("drops")
            .Select(drops => Lesson(program.Number, lesson.Number, drops, program.Find("day") is not null)));

    /// <summary>
    /// Only the drops and the choice between the two chances differ from lesson to lesson; all the
    /// rest comes from the one "lesson" entry, so a change there reaches every rule.
    /// </summary>
    private LessonRule Lesson(int program, int lesson, Thing drops, bool isWorkshop = false)
    {
        var usual = Source.The("lesson");
        return new()
        {
            program_id = program,
            lesson_id = lesson,
            player_exp = usual.Get("exp").Number,
            learning = usual.Get("mastery").Number,
            intimacy = usual.Get("bond").Number,
            tension = usual.Get("tension").Number,
            // Workshops exist for what they leave behind.
            drop_rate = usual.Get(isWorkshop ? "workshop-chance" : "chance").Number,
            drops = Drops(drops),
            clear = world.GoodsOf(usual, "clear"),
            first_clear = world.GoodsOf(usual, "first"),
            mission = world.GoodsOf(usual, "mission"),
            all_missions = world.GoodsOf(usual, "missions"),
            learning_reward = world.GoodsOf(usual, "mastered"),
        };
    }

    private Drop[] Drops(Thing drops) => [.. drops.List.SelectMany(drop => Drops(drops, drop))];

    /// <summary>An item and how often it comes, compared with the others; or "practice", for any card of the coach.</summary>
    private IEnumerable<Drop> Drops(Thing drops, string text)
    {
        if (text == "practice")
        {
            // The series is found by its member's type instead of by name; First throws if no such
            // member has one.
            var coach = Source.All("practice").First(series =>
                MemberTables.TypeOf(Source.Find(series, "member", series.Name)) == CoachType);
            // The option_id is the series' number plus the card's place, so the order of the cards
            // matters. Rarer cards come less often: rarity 2 weighs 3, rarity 4 weighs 1.
            return coach.Everything.Select((card, i) => new Drop
            {
                type = (int)ItemType.Card,
                option_id = coach.Number + i,
                weight = 5 - WorldDraft.RarityOf(card, card.Kind),
            });
        }
        // Written as an item and, if it isn't 1, its weight: "coins 3" is 500 coins with weight 3.
        // The second word is never an amount.
        var words = text.Split(' ');
        var good = world.Items(drops, words[0], words[0] == "coins" ? CoinsInADrop : 1);
        var weight = words.Length > 1 ? drops.Whole(words[1]) : 1;
        return [new() { type = good.type, num = good.num, option_id = good.option_id, weight = weight }];
    }

    private ScoutRule Tryout(Thing tryout)
    {
        // The place of a chance is its rarity, from 1, and fractions are cut off. "0 80 15 5"
        // becomes 80 for rarity 2, 15 for 3 and 5 for 4, since zeros are left out below.
        var rates = (tryout.Find("chance")?.Numbers ?? []).Select((chance, i) => (Rarity: i + 1, Chance: (int)chance));
        var team = tryout.Find("team")?.Text;
        // Without a "team" the members of all teams take part.
        var troupe = Source.All("member").Where(member => team is null || member.Get("team").Text == team)
            .SelectMany(member => member.All("card").Select(card => new CardKey(member.Number, card.Number).Id()));
        var guests = (world.GoodsOf(tryout, "also")?.item_event_info ?? []).Select(card => card.option_id!.Value);
        // A "fresh" tryout leaves out the cards every player starts with. Guests from "also" are
        // added after that, so they stay in even if they are among those.
        int[] cards = [.. troupe.Except(tryout.Find("fresh") is null ? [] : Welcome().cards!), .. guests];
        var chosen = tryout.All("choose").SelectMany(choose => choose.Words.Select(word => WorldDraft.RarityOf(choose, word)));
        // What a player may choose from: cards of this tryout in the rarities under "choose".
        // Without such an entry the list is empty.
        var choices = world.Master.m_card!.Where(card => cards.Contains(card.card_id) && chosen.Contains(card.rarity));
        return new()
        {
            scout_id = tryout.Number,
            rates = rates.Where(rate => rate.Chance > 0).ToDictionary(rate => rate.Rarity, rate => rate.Chance),
            cards = cards,
            featured = tryout.Find("often")?.List.Select(card => world.CardId(tryout, card)).ToArray(),
            featured_rate = tryout.Find("often") is null ? 1 : HowMuchOftener,
            last_rarity = tryout.Find("last") is { } last ? WorldDraft.RarityOf(last, last.Text) : 0,
            distinct_flag = tryout.Find("fresh") is null ? 0 : 1,
            choices = [.. choices.Select(card => card.card_id)],
            repeatable_flag = tryout.Find("again") is null ? 0 : 1,
            event_points = tryout.NumberOf("points", 0),
        };
    }

    /// <summary>
    /// Calendar rows and videos have room for a single good, so a text that yields none or several
    /// is refused, with the error placed at the entry it came from.
    /// </summary>
    private ItemEventInfoObject One(Thing day, string text) =>
        world.Goods(day, text).item_event_info is [var good] ? good : throw day.Error("Here it can only be one thing.");
}
