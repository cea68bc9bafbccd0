/*
 * Turns the written cards of guests, practice series and members into the card, skill and
 * backstage tables of the master data. Fill is the entry: it walks the sources while the Add
 * methods gather rows in the private lists, then copies those lists into the master, so a second
 * call on the same instance would double the rows. Each card row starts in Add, which reckons its
 * points and training costs, and is completed by whichever method asked for it. Texts go into
 * world.Texts on the way, and rows keep the numbers that come back.
 */
namespace K7.Packer.World;

/// <summary>
/// Cards with their skills and backstage stories. Each card of a member has three rows: as it comes, in bloom, and in full bloom;
/// cards that are used up have one.
/// </summary>
internal sealed class CardTables(WorldDraft world, Growth growth)
{
    private const int LeadText = 1308; // all lead skills read alike

    // How the three kinds of acting share what a card can do, the best first, and how much more there is with each bloom.
    private static readonly double[] Shares = [0.46, 0.3, 0.24], Stages = [1, 1.1, 1.25];

    /// <summary>
    /// The bond that each episode asks for, in order. The length also fixes how many episodes a
    /// story must have, so a third value here would demand a third episode of the stories already
    /// written.
    /// </summary>
    private static readonly int[] EpisodeBonds = [10, 60];

    private readonly List<MCardObject> _cards = [];
    private readonly List<MSkillStarObject> _leads = [];
    private readonly List<MSkillAdlibObject> _adlibs = [];
    private readonly List<MStoryBackstageEpisodeObject> _episodes = [];

    public void Fill()
    {
        foreach (var card in world.Source.All("card"))
            for (var stage = 0; stage < Stages.Length; stage++)
                AddGuest(card, stage);
        foreach (var series in world.Source.All("practice"))
            for (var i = 0; i < series.Everything.Count; i++)
                AddPractice(series, series.Everything[i], i);
        foreach (var member in world.Source.All("member"))
            foreach (var card in member.All("card"))
                AddCard(card, new CardKey(member.Number, card.Number));

        var master = world.Master;
        master.m_card = [.. _cards.OrderBy(card => card.card_id)];
        master.m_skill_star = [.. _leads];
        master.m_skill_adlib = [.. _adlibs];
        // The sort is stable, so within one backstage_id the episodes stay in the order in which
        // the cards were read.
        master.m_story_backstage_episode = [.. _episodes.OrderBy(episode => episode.backstage_id)];
        // Every member has one story, which goes on with each card.
        master.m_story_backstage = [.. _episodes.Select(episode => episode.backstage_id).Distinct().Order().Select(member =>
            new MStoryBackstageObject { backstage_id = member, chara_id = member, op_date = WorldDraft.Begin })];
        master.m_skill_link = [.. world.Source.All("link").Select(link => new MSkillLinkObject
        {
            skill_link_id = link.Number,
            skill_link_name_id = world.Texts.Add("D_LinkSkili", link.Number, link.Get("name").Text, link),
            skill_link_explanation_id = world.Texts.Add("D_LinkSkill_Text", link.Number, link.Get("about").Text, link),
        })];
    }

    private void AddCard(Thing card, CardKey key)
    {
        foreach (var lead in card.All("lead"))
            _leads.Add(new()
            {
                skill_star_id = key.Group,
                skill_star_explanation_id = LeadText,
                skill_star_name_id = world.Texts.Add("D_LeadSkill", key.Group, lead.Text, lead),
            });
        var adlibText = world.Source.The("adlib-text");
        foreach (var adlib in card.All("adlib"))
            _adlibs.Add(new()
            {
                skill_adlib_id = key.Group,
                skill_adlib_name_id = world.Texts.Add("D_AdlibSkill", key.Group, adlib.Text, adlib),
                skill_adlib_explanation_id = world.Texts.AddOnce("D_AdlibSkill_Text", 1, adlibText.Text, adlibText),
            });
        for (var stage = 0; stage < Stages.Length; stage++)
            AddStage(card, key, stage);
        foreach (var story in card.All("story"))
            AddStory(story, key, key.Id());
    }

    /// <summary>
    /// For card 2 of member 5 the group is 502 and the three rows are 5020, 5021 and 5022. Stages 0
    /// and 1 take picture 3, stage 2 takes picture 4.
    /// </summary>
    private void AddStage(Thing card, CardKey key, int stage)
    {
        var row = Add(card, key.Id(stage), key.Group, card.Get("kind").Words, card.Get("rarity").Text, Stages[stage]);
        (row.chara_id, row.bloom, row.variation_no) = (key.Member, stage, stage < 2 ? key.Before : key.After);
        row.sd_variation_no = row.variation_no;
        // AddCard stores the skill rows once under the card's group, so all three stages point to
        // the same ones. Null marks a card without that skill.
        row.skill_star_id = card.Find("lead") is null ? null : key.Group;
        row.skill_adlib_id = card.Find("adlib") is null ? null : key.Group;
        // The first two stages look alike, so the album shows one of them.
        row.album_flag = stage == 1 ? 0 : 1;
        Name(row, card, card.Get("title").Text, card.Get("words").Text);
        row.scout_serif_id = world.Texts.AddOnce("D_ScmText", key.Group, card.Get("joins").Text, card);
        NameStory(row, card, key);
    }

    /// <summary>A story goes by its first episode, under which Backstage lists it.</summary>
    private void NameStory(MCardObject row, Thing card, CardKey key)
    {
        if (card.Find("story") is { } story)
            row.backstage_name_id = NameEpisode(story, key, 0);
    }

    /// <summary>
    /// Card 2 of member 5 has its episode titles under 5021 and 5022. AddOnce is needed because the
    /// first title is asked for by each stage and then again by AddStory.
    /// </summary>
    private int NameEpisode(Thing story, CardKey key, int place) => story.Everything.Count == EpisodeBonds.Length
        ? world.Texts.AddOnce("D_StoryBack", key.Group * 10 + place + 1, story.Everything[place].Line, story.Everything[place])
        : throw story.Error("A backstage story has two episodes.");

    /// <summary>
    /// Episode numbers join card and place, so that card 2 adds 21 and 22 to the member's one story
    /// without meeting those of card 1. The rows hang on a single card, the one of the first stage.
    /// </summary>
    private void AddStory(Thing story, CardKey key, int cardId)
    {
        for (var i = 0; i < EpisodeBonds.Length; i++)
            _episodes.Add(new()
            {
                backstage_id = key.Member,
                backstage_episode_id = key.Card * 10 + i + 1,
                card_id = cardId,
                backstage_episode_name_id = NameEpisode(story, key, i),
                backstage_open_intimacy = EpisodeBonds[i],
            });
    }

    /// <summary>The card of somebody who is no member. Code knows its number, and the next two are its stages.</summary>
    private void AddGuest(Thing card, int stage)
    {
        var row = Add(card, card.Number + stage, card.Number, card.Get("kind").Words, card.Get("rarity").Text, Stages[stage]);
        (row.chara_id, row.bloom) = (world.MemberId(card, card.Get("who").Text), stage);
        (row.variation_no, row.sd_variation_no) = (1, 1);
        Name(row, card, card.Get("title").Text, card.Get("words").Text);
        // Guests have no card number of their own kind, so their stories are numbered as card 1 of
        // whoever they are: for character 70, titles 70011 and 70012.
        var key = new CardKey(row.chara_id, 1);
        NameStory(row, card, key);
        if (stage == 0)
            foreach (var story in card.All("story"))
                AddStory(story, key, row.card_id);
    }

    private void AddPractice(Thing series, Thing card, int place)
    {
        // A wide gap parts the title from what is said.
        var (kind, id) = (card.Word(0), WorldDraft.PracticeId(series, place));
        // What follows the kind of acting is cut at double spaces; longer gaps count as one, since
        // empty pieces are dropped and the rest trimmed. Two pieces are expected while the id is
        // simply the series' number plus the place, and three otherwise. Title and words are the
        // last two in both cases.
        var texts = card.Text[kind.Length..].Split("  ", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (texts is not [.., var title, var words] || texts.Length != (id == series.Number + place ? 2 : 3))
            throw card.Error("A practice card has a rarity, a kind of acting, a title, and at some distance its words.");
        // Practice cards get half the points of a first stage. The id doubles as the group, so the
        // row's texts are its own.
        var row = Add(card, id, id, [kind], card.Kind, 0.5);
        row.chara_id = world.MemberId(series, series.Name);
        (row.variation_no, row.sd_variation_no) = (place + 1, place + 1);
        Name(row, card, title, words);
        row.scout_serif_id = world.Texts.AddOnce("D_ScmText", id, words, card);
    }

    /// <param name="kinds">The kinds of acting, the best first.</param>
    private MCardObject Add(Thing card, int id, int group, string[] kinds, string rarityName, double factor)
    {
        var rarity = WorldDraft.RarityOf(card, rarityName);
        // Kinds that the card leaves out follow in a fixed order: "action" alone gives action,
        // comedy, serious. A card must not repeat a kind, as the order has to match the three
        // Shares.
        var order = kinds.Concat(new[] { "comedy", "action", "serious" }.Except(kinds)).ToArray();
        // Rounds down to a multiple of five. With a start of 1000, factor 1.1 and the best share
        // 0.46, 506 becomes 505.
        int Points(string kind) => (int)(growth.Of("start", rarity) * factor * Shares[Array.IndexOf(order, kind)] / 5) * 5;
        var row = new MCardObject
        {
            card_id = id,
            bloom_group_id = group,
            rarity = rarity,
            attr_type = WorldDraft.ActingOf(card, order[0]),
            comedy = Points("comedy"),
            action = Points("action"),
            serious = Points("serious"),
            section_id = 1,
            profile_id = 1,
            specialtraining1 = Training(card, order[0], rarity, 0),
            specialtraining2 = Training(card, order[0], rarity, 1),
            specialtraining3 = Training(card, order[0], rarity, 2),
        };
        // The row joins the list before the caller has filled in the rest; both hold the same
        // object, so later changes still arrive.
        _cards.Add(row);
        return row;
    }

    /// <summary>The stages of a card share their texts.</summary>
    private void Name(MCardObject row, Thing card, string title, string words)
    {
        row.card_name_id = world.Texts.AddOnce("D_CardName", row.bloom_group_id, title, card);
        row.flavor_id = world.Texts.AddOnce("D_Flavor", row.bloom_group_id, words, card);
    }

    /// <summary>
    /// Builds the cost as text in the notation that world.Goods reads. The count stands in the
    /// "needs" line of the rarity, at the place of the step. Only the last step asks for roses,
    /// from rarity 3 on: with a count of 10, a comedy card of rarity 4 needs "10 red-nose, 10
    /// greasepaint, 2 gallery-rose".
    /// </summary>
    private ItemEventInfoRootObject Training(Thing card, string kind, int rarity, int step)
    {
        var count = (int)world.Source.The("needs").Everything[rarity - 1].Numbers[step];
        var tool = kind switch { "comedy" => "red-nose", "action" => "wooden-sword", _ => "old-letter" };
        var rose = step == 2 && rarity > 2 ? $", {rarity - 2} gallery-rose" : "";
        return world.Goods(card, $"{count} {tool}, {count} greasepaint{rose}");
    }
}
