using K7.Server.World;

namespace K7.Packer.World;

using MypageReply = Api.Mypage.Mypage.Response;

/// <summary>What the server decides by and clients never see: what things bring, who the neighbors are, what can be drawn.</summary>
internal static class RuleTables
{
    private const int FirstPublicId = 10_000_000, PublicIdStep = 377_717; // so that neighbors' numbers don't look counted

    public static WorldRules Make(WorldDraft world, Growth growth)
    {
        var source = world.Source;
        var welcome = source.The("welcome");
        return new WorldRules
        {
            card = growth.Cards(),
            new_player = new()
            {
                cards = [.. welcome.Get("cards").List.Select(card => world.CardId(welcome, card))], gifts = world.GoodsOf(welcome, "gives"),
                title_id = source.Find(welcome, "title", welcome.Get("title").Text).Number, card_max = welcome.Get("room").Number,
            },
            neighbours = [.. source.All("neighbor").Select(neighbor => Neighbor(world, neighbor))],
            banned_words = [.. source.The("words").FullText.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)],
            loginbonus = [.. source.InOrder("day").Select((day, i) => One(world, day, day.Text) is var good
                ? new MypageReply.MLoginbonus.MLoginbonusObject { login_normal_count = i + 1, type = good.type, num = good.num, option_id = good.option_id }
                : null!)],
            loginbonus_rookie = [.. source.InOrder("first").Select((day, i) => One(world, day, day.Text.Split('|')[0]) is var good
                ? new MypageReply.MLoginbonusRookie.MLoginbonusRookieObject { login_normal_count = i + 1, type = good.type, num = good.num, option_id = good.option_id }
                : null!)],
            loginbonus_just = [.. source.All("jubilee").Select(day => One(world, day, day.Name) is var good
                ? new MypageReply.MLoginbonusJust.MLoginbonusJustObject { just_num = day.Number, type = good.type, num = good.num, option_id = good.option_id }
                : null!)],
            loginbonus_limited = [],
            videos = [.. source.All("video").Select(video => Video(world, video))],
            shop_sets = [.. source.All("set").Select(set => Set(world, set))],
            product_bonuses = [.. source.All("pack").Select(pack => new ProductBonus
            {
                product_id = pack.Number, reward = world.Goods(pack, $"{pack.Get("gems").Number} gems"),
            })],
            diamond_use_texts = source.InOrder("uses").Select((use, i) => (Use: i + 1, Text: world.Texts.Add("Shop", i + 1, use.Text[use.Words[0].Length..].Trim(), use)))
                .ToDictionary(use => use.Use, use => use.Text),
            rank_rewards = [new() { reward = world.Goods(source.The("rank-up")) }],
            rookie_all_reward = world.Goods(source.The("all-rookie")),
            titles = [.. source.All("title").Select(title => (title.Number, For: title.Find("for"))).Where(title => title.For is not null)
                .Select(title => new TitleRule { title_id = title.Number, deed = (int)DeedOf(title.For!), count = int.Parse(title.For!.Words[1]) })],
            story_rewards = [.. source.InOrder("first-read").Select(read => new StoryReward
            {
                story_kind = read.Words[0] == "main" ? (int)StoryKind.Main : 0, reward = world.Goods(read, read.Name),
            }), .. LastEpisodes(world)],
            lessons = [.. source.All("program").SelectMany(program => program.All("lesson").Select(lesson => (program, lesson)))
                .Where(row => row.lesson.Find("drops") is not null).Select(row => Lesson(world, row.program.Number, row.lesson.Number, row.lesson.Get("drops"))),
                Lesson(world, 0, 0, source.The("lesson").Get("drops"))],
            scouts = [.. source.All("tryout").Select(tryout => Scout(world, tryout))],
        };
    }

    private static ItemEventInfoObject One(WorldDraft world, Thing day, string text) =>
        world.Goods(day, text).item_event_info is [var good] ? good : throw day.Error("A day brings one thing.");

    private static Deed DeedOf(Thing line) => line.Words[0] switch
    {
        "login" => Deed.Login,
        "lesson" => Deed.Lesson,
        "act" => Deed.Digest,
        "job" => Deed.Work,
        "flower" => Deed.Flower,
        "story" => Deed.Story,
        "tryout" => Deed.Scout,
        "practice" => Deed.Training,
        "bloom" => Deed.Bloom,
        "show" => Deed.Theater,
        "friend" => Deed.Friend,
        "rank" => Deed.Rank,
        _ => throw line.Error($"Nobody counts \"{line.Words[0]}\"."),
    };

    /// <summary>The end of a chapter brings the title that is named for it.</summary>
    private static IEnumerable<StoryReward> LastEpisodes(WorldDraft world) => world.Source.All("chapter").Where(chapter => chapter.Find("gives") is not null)
        .Select(chapter => new StoryReward
        {
            story_kind = (int)StoryKind.Main, story_id = chapter.Number, episode_id = chapter.All("episode").Last().Number, reward = world.GoodsOf(chapter, "gives"),
        });

    /// <summary>Written as "NAME | rank | favorites | a greeting".</summary>
    private static Neighbour Neighbor(WorldDraft world, Thing neighbor)
    {
        if (neighbor.Name.Split('|', StringSplitOptions.TrimEntries) is not [var name, var rank, var favorites, var greeting])
            throw neighbor.Error("A neighbor has a name, a rank, favorites and a greeting, with | between.");
        var cards = favorites.Split(' ').Select(member => world.Source.Find(neighbor, "member", member))
            .SelectMany(member => member.All("card").Select(card => new CardKey(member.Number, card.Number).Id())).ToArray();
        var titles = world.Source.All("title");
        return new()
        {
            player_id = (uint)neighbor.Number, public_id = (uint)(FirstPublicId + neighbor.Number * PublicIdStep), player_name = name,
            self_introduction = greeting, player_rank = int.Parse(rank), title_id = titles[neighbor.Number % titles.Length].Number,
            favorite_cards = [.. cards.Take(5)], performance_cards = [.. Enumerable.Range(1, 3).Select(acting => BestFor(world, cards, acting))],
            card_level = Math.Clamp(5 + int.Parse(rank), 1, 40),
        };
    }

    /// <summary>One of the favorites that can do it, or else the first card of all that does.</summary>
    private static int BestFor(WorldDraft world, int[] favorites, int acting)
    {
        var all = world.Master.m_card!;
        return Array.Find(favorites, id => Array.Find(all, card => card.card_id == id)!.attr_type == acting) is not 0 and var favorite
            ? favorite
            : all.First(card => card.attr_type == acting && card.rarity == 2 && card.bloom == 0 && card.skill_star_id is not null).card_id;
    }

    /// <summary>Written as "PLACE times a day, and what it brings".</summary>
    private static MypageReply.Offerwall_leave.Offerwall_leaveObject Video(WorldDraft world, Thing video)
    {
        var good = One(world, video, string.Join(' ', video.Words[3..]));
        return new()
        {
            place = video.Number, max_cnt = int.Parse(video.Words[2]), leave = int.Parse(video.Words[2]),
            item_data = [new() { type = good.type, num = good.num, option_id = good.option_id }],
        };
    }

    private static Api.Shopset.List.Response.Products.ProductsObject Set(WorldDraft world, Thing set) => new()
    {
        box_id = set.Number, product_id = $"set.{set.Name}", box_name = set.Get("name").Text, body = set.Get("about").Text,
        box_img = $"set{set.Number:00}", price = (float)set.Get("price").Numbers[0], limit_max = set.Get("most").Number,
        op_date = WorldDraft.Begin, ed_date = WorldDraft.Never, certification = new(), conditions_restrictions = new(),
        item_data = [.. world.Goods(set.Get("holds")).item_event_info!.Select(good => new Api.Shopset.List.Response.Products.ItemsObject
        {
            type = good.type, num = good.num, option_id = good.option_id,
        })],
    };

    private static LessonRule Lesson(WorldDraft world, int program, int lesson, Thing drops)
    {
        var usual = world.Source.The("lesson");
        return new()
        {
            program_id = program, lesson_id = lesson, player_exp = usual.Get("exp").Number, learning = usual.Get("mastery").Number,
            intimacy = usual.Get("bond").Number, tension = usual.Get("tension").Number, card_exp = usual.Get("card-exp").Number,
            // Workshops exist for what they leave behind.
            drop_rate = program == 0 ? usual.Get("chance").Number : usual.Get("workshop-chance").Number,
            drops = [.. drops.List.SelectMany(drop => Drops(world, drops, drop))], clear = world.GoodsOf(usual, "clear"),
            first_clear = world.GoodsOf(usual, "first"), mission = world.GoodsOf(usual, "mission"),
            all_missions = world.GoodsOf(usual, "missions"), learning_reward = world.GoodsOf(usual, "mastered"),
        };
    }

    /// <summary>An item and how often it comes, compared with the others; or "practice", for any card of the coach.</summary>
    private static IEnumerable<Drop> Drops(WorldDraft world, Thing drops, string text)
    {
        if (text == "practice")
            return world.Source.All("practice").Where(series => MemberTables.TypeOf(world.Source.Find(series, "member", series.Name)) == 4)
                .SelectMany(series => series.Everything.Select((card, i) => new Drop
                {
                    type = (int)ItemType.Card, option_id = series.Number + i, weight = 5 - WorldDraft.RarityOf(card, card.Kind),
                }));
        var words = text.Split(' ');
        var good = world.Items(drops, words[0], words[0] == "coins" ? 500 : 1);
        return [new() { type = good.type, num = good.num, option_id = good.option_id, weight = words.Length > 1 ? int.Parse(words[1]) : 1 }];
    }

    private static ScoutRule Scout(WorldDraft world, Thing tryout)
    {
        var chances = tryout.Get("chance").Numbers;
        int[]? Cards(string kind) => tryout.Find(kind)?.List.Select(card => world.CardId(tryout, card)).ToArray();
        var team = tryout.Find("team")?.Text;
        return new()
        {
            scout_id = tryout.Number, rates = Enumerable.Range(1, 4).Where(rarity => chances[rarity - 1] > 0).ToDictionary(rarity => rarity, rarity => (int)chances[rarity - 1]),
            cards = team is null ? null : [.. world.Source.All("member").Where(member => member.Get("team").Text == team)
                .SelectMany(member => member.All("card").Select(card => new CardKey(member.Number, card.Number).Id()))],
            featured = Cards("often"), featured_rate = tryout.Find("often") is null ? 1 : 5,
            last_rarity = tryout.Find("last") is { } last ? WorldDraft.RarityOf(last, last.Text) : 0,
            choices = tryout.Find("choose") is { } choose
                ? [.. world.Master.m_card!.Where(card => card.bloom == 0 && card.skill_star_id is not null && card.rarity == WorldDraft.RarityOf(choose, choose.Text))
                    .Select(card => card.card_id)]
                : null,
        };
    }
}
