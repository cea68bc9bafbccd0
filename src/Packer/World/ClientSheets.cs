using System.Collections;
using System.Globalization;
using K7.Engine.Templates;
using K7.Packer.World.Pictures;

namespace K7.Packer.World;

/// <summary>
/// Data of the world that clients load as assets, not from the server: what skills do, who greets the player, the blog.
/// </summary>
internal sealed class ClientSheets(WorldDraft world, Growth growth)
{
    private const int Score = 1; // what lead skills raise

    private static readonly string[] Kinds = ["mComedy", "mAction", "mSerious"];

    /// <summary>Records by their paths.</summary>
    public Dictionary<string, TemplateField[]> Make()
    {
        var sheets = new Dictionary<string, TemplateField[]>
        {
            ["Skill/SkillStar"] = [List("skillStarDataList", Leads()), List("skillStarEffectDataList", LeadLevels())],
            ["Skill/SkillAdlib"] =
            [
                List("skillAdlibDataList", Adlibs()), List("skillAdlibLevelProbabilityDataList", AdlibChances()),
                List("skillAdlibLevelEffectDataList", AdlibLevels()),
            ],
            ["Skill/SkillLink"] = [List("skillLinkDataList", world.Source.All("link").Select(Link))],
            ["Skill/SkillEvent"] = [List("skillEventDataList", [])],
            ["LoginBonus/Normal/Normal"] = [List("list", world.Source.InOrder("pair").Select(Pair))],
            ["LoginBonus/Rookie/Rookie"] = [List("list", world.Source.InOrder("first").Select(Greeting))],
            ["SelectStory/StorySummary"] = [List("summaryDatas", world.Source.All("tale").Select(Summary))],
            ["SelectStory/EventStoryFullVoice"] = [List("m_fullVoiceInfos", [])],
        };
        foreach (var blog in world.Source.All("blog"))
            sheets.Add($"Mypage/Blog/MypageBlog_{blog.Number:000}",
                [List("argDataList", Blog(blog))]);
        return sheets.ToDictionary(sheet => $"ScriptableObject/{sheet.Key}.asset", sheet => sheet.Value);
    }

    /// <summary>Each works for the kind of acting that its card is best at. Cards of a rarity share their levels.</summary>
    private IEnumerable<TemplateValue> Leads() => FirstStages(card => card.skill_star_id is not null).Select(card => Record(
    [
        ("mSkillStartID", card.skill_star_id!.Value),
        .. Kinds.Select((kind, i) => (kind, (object)(card.attr_type == i + 1))),
        ("mEffectType", card.rarity),
    ]));

    private IEnumerable<TemplateValue> LeadLevels() =>
        from rarity in Enumerable.Range(1, 4)
        from level in growth.Skill("lead", rarity).Select((percent, i) => (Percent: percent, Level: i + 1))
        select Record(("mEffectTypeId", rarity), ("mSkillLevel", level.Level), ("mEffectValue", 1 + level.Percent / 100),
            ("mTargetType", $"{Score}"), ("mStringId", Strength(level.Percent)));

    /// <summary>Ad-libs also work for the second best kind of acting.</summary>
    private IEnumerable<TemplateValue> Adlibs() => FirstStages(card => card.skill_adlib_id is not null).Select(card =>
    {
        int[] values = [card.comedy, card.action, card.serious];
        var least = values.Min();
        return Record(
        [
            ("mSkillAdlibID", card.skill_adlib_id!.Value),
            .. Kinds.Select((kind, i) => (kind, (object)(values[i] > least))),
            ("mEffectId", card.rarity), ("mRateId", card.rarity),
        ]);
    });

    private IEnumerable<TemplateValue> AdlibChances() => AdlibSteps(0, (rarity, level, chance) =>
        Record(("mRateId", rarity), ("mSkillLevel", level), ("mRate", chance)));

    private IEnumerable<TemplateValue> AdlibLevels() => AdlibSteps(1, (rarity, level, percent) => Record(
        ("mEffectId", rarity), ("mSkillLevel", level), ("mStringId", Strength(percent)), ("mEffectValue", 1 + percent / 100)));

    /// <summary>The table has two columns for each level: the chance, and what it adds.</summary>
    private IEnumerable<TemplateValue> AdlibSteps(int column, Func<int, int, double, TemplateValue> make) =>
        from rarity in Enumerable.Range(1, 4)
        let numbers = growth.Skill("adlib", rarity)
        from level in Enumerable.Range(1, numbers.Length / 2)
        select make(rarity, level, numbers[(level - 1) * 2 + column]);

    private TemplateValue Link(Thing link)
    {
        var (members, adds) = (link.Get("with").Words, link.Get("adds").Numbers);
        var row = new List<(string, object)>
        {
            ("mSkillLinkID", link.Number), ("mSkillLinkGroupID", link.Number), ("mSection", 1), ("mOpDateTime", ""),
        };
        row.AddRange(Kinds.Select((kind, i) => (kind, (object)(1 + adds[i] / 100))));
        for (var i = 0; i < 6; i++)
        {
            row.Add(($"mTartget{i + 1}", i < members.Length ? world.MemberId(link, members[i]) : 0));
            row.Add(($"mTartget{i + 1}Section", 0));
        }
        return Record([.. row]);
    }

    private TemplateValue Pair(Thing pair, int day) => pair.List is [var left, var right]
        ? Record(("dayNum", day + 1), ("cardLeftID", world.CardId(pair, left)), ("cardRightID", world.CardId(pair, right)))
        : throw pair.Error("A pair is two cards.");

    /// <summary>Written as "GIFT | CARD | words".</summary>
    private TemplateValue Greeting(Thing first, int day) =>
        first.Text.Split('|', StringSplitOptions.TrimEntries) is [_, var card, var words]
        ? Record(("dayNum", day + 1), ("cardID", world.CardId(first, card)), ("message", words))
        : throw first.Error("A first day has a gift, who brings it, and what they say, with | between.");

    private TemplateValue Summary(Thing tale) => Record(
        ("event_id", world.Source.Find(tale, "event", tale.Get("event").Text).Number),
        ("chara_ids", tale.Get("cast").List.Select(card => world.KeyOf(tale, card).Member)),
        ("chara_text", ""), ("act_num", 0), ("summary_text", tale.Get("summary").Text));

    /// <summary>A title, then texts with a photo after each but the last.</summary>
    private static IEnumerable<TemplateValue> Blog(Thing blog)
    {
        yield return Record(("text", blog.Get("title").Text), ("number", 0), ("hide", false));
        var (text, photos) = (new List<string>(), 0);
        foreach (var line in blog.Everything.Where(line => line.Kind is "text" or "photo"))
            if (line.Kind == "text")
                text.Add(line.Text);
            else
            {
                yield return Record(("text", string.Join("\n\n", text)), ("number", Posters.PhotoNumber(blog, photos++)), ("hide", false));
                text.Clear();
            }
        yield return Record(("text", string.Join("\n\n", text)), ("number", 0), ("hide", true));
    }

    private IEnumerable<MCardObject> FirstStages(Func<MCardObject, bool> which) =>
        world.Master.m_card!.Where(card => card.bloom == 0 && which(card));

    private string Strength(double percent) => Growth.StrengthOf(world, percent).ToString(CultureInfo.InvariantCulture);

    private static TemplateField List(string name, IEnumerable<TemplateValue> rows) => new(name, TemplateValue.Of([.. rows]));

    private static TemplateValue Record(params (string Name, object Value)[] fields) =>
        TemplateValue.Of([.. fields.Select(field => new TemplateField(field.Name, Value(field.Value)))]);

    private static TemplateValue Value(object value) => value switch
    {
        bool on => TemplateValue.Of(on),
        string text => TemplateValue.Of(text),
        IEnumerable items => TemplateValue.Of([.. items.Cast<object>().Select(Value)]),
        _ => TemplateValue.Of(Convert.ToDouble(value, CultureInfo.InvariantCulture)),
    };
}
