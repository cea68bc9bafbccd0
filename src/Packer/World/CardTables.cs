namespace K7.Packer.World;

/// <summary>
/// Cards with their skills and backstage stories. Each card of a member has three rows: as it comes, in bloom, and in full bloom;
/// cards that are used up have one.
/// </summary>
internal static class CardTables
{
    private const int LeadText = 1308; // all lead skills read alike

    // How the three kinds of acting share what a card can do, the best first, and how much more there is with each bloom.
    private static readonly double[] Shares = [0.46, 0.3, 0.24], Stages = [1, 1.1, 1.25];

    private static readonly int[] EpisodeBonds = [10, 60];

    public static void Fill(WorldDraft world, Growth growth)
    {
        var (cards, stars, adlibs) = (new List<MCardObject>(), new List<MSkillStarObject>(), new List<MSkillAdlibObject>());
        var (stories, episodes) = (new List<MStoryBackstageObject>(), new List<MStoryBackstageEpisodeObject>());
        var adlibText = world.Source.The("adlib-text");
        foreach (var card in world.Source.All("card"))
            cards.AddRange(Stages.Select((_, stage) => Guest(world, growth, card, stage)));
        foreach (var series in world.Source.All("practice"))
            cards.AddRange(Practice(world, growth, series));

        foreach (var member in world.Source.All("member"))
        {
            foreach (var card in member.All("card"))
            {
                var key = new CardKey(member.Number, card.Number);
                if (card.Find("lead") is { } lead)
                    stars.Add(new MSkillStarObject
                    {
                        skill_star_id = key.Group, skill_star_name_id = world.Texts.Add("D_LeadSkill", key.Group, lead.Text, lead),
                        skill_star_explanation_id = LeadText,
                    });
                if (card.Find("adlib") is { } adlib)
                    adlibs.Add(new MSkillAdlibObject
                    {
                        skill_adlib_id = key.Group, skill_adlib_name_id = world.Texts.Add("D_AdlibSkill", key.Group, adlib.Text, adlib),
                        skill_adlib_explanation_id = world.Texts.AddOnce("D_AdlibSkill_Text", 1, adlibText.Text, adlibText),
                    });
                cards.AddRange(Stages.Select((_, stage) => Stage(world, growth, member, card, key, stage)));
                if (card.Find("story") is { } story)
                    episodes.AddRange(story.Everything.Select((episode, i) => new MStoryBackstageEpisodeObject
                    {
                        backstage_id = member.Number, backstage_episode_id = card.Number * 10 + i + 1, card_id = key.Id(),
                        backstage_episode_name_id = world.Texts.Add("D_StoryBack", key.Group * 10 + i + 1, $"{episode.Kind} {episode.Text}", episode),
                        backstage_open_intimacy = EpisodeBonds[i],
                    }));
            }
            if (episodes.Count > 0 && episodes[^1].backstage_id == member.Number)
                stories.Add(new() { backstage_id = member.Number, chara_id = member.Number, op_date = WorldDraft.Begin });
        }
        world.Master.m_card = [.. cards.OrderBy(card => card.card_id)];
        world.Master.m_skill_star = [.. stars];
        world.Master.m_skill_adlib = [.. adlibs];
        world.Master.m_story_backstage = [.. stories];
        world.Master.m_story_backstage_episode = [.. episodes];
        world.Master.m_skill_link = [.. world.Source.All("link").Select(link => new MSkillLinkObject
        {
            skill_link_id = link.Number, skill_link_name_id = world.Texts.Add("D_LinkSkili", link.Number, link.Get("name").Text, link),
            skill_link_explanation_id = world.Texts.Add("D_LinkSkill_Text", link.Number, link.Get("about").Text, link),
        })];
    }

    private static MCardObject Stage(WorldDraft world, Growth growth, Thing member, Thing card, CardKey key, int stage)
    {
        var isExtra = MemberTables.TypeOf(member) == 3;
        var row = Row(world, growth, card, key.Id(stage), card.Get("kind").Words, WorldDraft.RarityOf(card, card.Get("rarity").Text), Stages[stage]);
        row.chara_id = key.Member;
        row.bloom_group_id = key.Group;
        row.bloom = stage;
        row.variation_no = stage < 2 ? key.Before : key.After;
        row.sd_variation_no = isExtra ? null : row.variation_no;
        row.skill_star_id = card.Find("lead") is null ? null : key.Group;
        row.skill_adlib_id = card.Find("adlib") is null ? null : key.Group;
        // The first two stages look alike, so the album shows one of them.
        row.album_flag = stage == 1 ? 0 : 1;
        row.card_name_id = world.Texts.AddOnce("D_CardName", key.Group, card.Get("title").Text, card);
        row.flavor_id = world.Texts.AddOnce("D_Flavor", key.Group, card.Get("words").Text, card);
        row.scout_serif_id = world.Texts.AddOnce("D_ScmText", key.Group, card.Get("joins").Text, card);
        row.backstage_name_id = card.Find("story") is { } story ? world.Texts.AddOnce("D_StoryBack", key.Group * 10, story.Text, story) : 0;
        return row;
    }

    /// <summary>The card of somebody who is no member. Code knows its number, and the next two are its stages.</summary>
    private static MCardObject Guest(WorldDraft world, Growth growth, Thing card, int stage)
    {
        var id = card.Number;
        var row = Row(world, growth, card, id + stage, card.Get("kind").Words, WorldDraft.RarityOf(card, card.Get("rarity").Text), Stages[stage]);
        (row.chara_id, row.bloom_group_id, row.bloom) = (world.MemberId(card, card.Get("who").Text), id, stage);
        (row.variation_no, row.sd_variation_no) = (1, 1);
        row.card_name_id = world.Texts.AddOnce("D_CardName", id, card.Get("title").Text, card);
        row.flavor_id = world.Texts.AddOnce("D_Flavor", id, card.Get("words").Text, card);
        return row;
    }

    private static IEnumerable<MCardObject> Practice(WorldDraft world, Growth growth, Thing series) => series.Everything.Select((card, i) =>
    {
        var (kind, id) = (card.Words[0], series.Number + i);
        // A wide gap parts the title from what is said.
        if (card.Text[kind.Length..].Split("  ", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) is not [var title, var words])
            throw card.Error("A practice card has a rarity, a kind of acting, a title, and at some distance its words.");
        var row = Row(world, growth, card, id, [kind], WorldDraft.RarityOf(card, card.Kind), 0.5);
        row.chara_id = world.MemberId(series, series.Name);
        (row.bloom_group_id, row.variation_no, row.sd_variation_no) = (id, i + 1, i + 1);
        row.card_name_id = world.Texts.Add("D_CardName", id, title, card);
        row.flavor_id = world.Texts.Add("D_Flavor", id, words, card);
        return row;
    });

    /// <param name="kinds">The kinds of acting, the best first.</param>
    private static MCardObject Row(WorldDraft world, Growth growth, Thing card, int id, string[] kinds, int rarity, double factor)
    {
        var order = kinds.Concat(new[] { "comedy", "action", "serious" }.Except(kinds)).ToArray();
        int Points(string kind) => (int)(growth.Of("start", rarity) * factor * Shares[Array.IndexOf(order, kind)] / 5) * 5;
        return new()
        {
            card_id = id, rarity = rarity, section_id = 1, profile_id = 1, attr_type = WorldDraft.ActingOf(card, order[0]),
            comedy = Points("comedy"), action = Points("action"), serious = Points("serious"),
            specialtraining1 = Training(world, card, order[0], rarity, 0), specialtraining2 = Training(world, card, order[0], rarity, 1),
            specialtraining3 = Training(world, card, order[0], rarity, 2),
        };
    }

    private static ItemEventInfoRootObject Training(WorldDraft world, Thing card, string kind, int rarity, int step)
    {
        var count = (int)world.Source.The("needs").Everything.ElementAt(rarity - 1).Numbers[step];
        var tool = kind switch { "comedy" => "red-nose", "action" => "wooden-sword", _ => "old-letter" };
        var rose = step == 2 && rarity > 2 ? $", {rarity - 2} gallery-rose" : "";
        return world.Goods(card, $"{count} {tool}, {count} greasepaint{rose}");
    }
}
