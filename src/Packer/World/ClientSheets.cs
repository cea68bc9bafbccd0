/*
 * Builds the records that clients load as assets, keyed by path. Make gathers them in one
 * dictionary under short names: some are put together here from the world's source and the skill
 * book, others come ready from further tables. At the end each name gets its folder and extension.
 * Record, List and Rows turn plain values into template values and are the base of the whole
 * class; Record and List also serve other classes.
 */
using System.Collections;
using System.Globalization;
using K7.Engine.Templates;
using K7.Packer.World.Pictures;

namespace K7.Packer.World;

/// <summary>
/// Data of the world that clients load as assets, not from the server: what skills do, who greets the player, the blog.
/// </summary>
internal sealed class ClientSheets(WorldDraft world, SkillBook skills)
{
    /// <summary>Records by their paths.</summary>
    public Dictionary<string, TemplateField[]> Make()
    {
        var sheets = new Dictionary<string, TemplateField[]>
        {
            ["Skill/SkillStar"] = [Rows("skillStarDataList", skills.Leads), Rows("skillStarEffectDataList", skills.LeadEffects)],
            ["Skill/SkillAdlib"] =
            [
                Rows("skillAdlibDataList", skills.Adlibs), Rows("skillAdlibLevelProbabilityDataList", skills.AdlibRates),
                Rows("skillAdlibLevelEffectDataList", skills.AdlibEffects),
            ],
            ["Skill/SkillLink"] = [Rows("skillLinkDataList", skills.Links)],
            ["Skill/SkillEvent"] = [Rows("skillEventDataList", skills.EventLinks)],
            ["OutingMain/Talk/talk"] = OutingTalks.Sheet(world),
            ["LoginBonus/Normal/Normal"] = [List("list", world.Source.InOrder("pair").Select(Pair))],
            ["LoginBonus/Rookie/Rookie"] = [List("list", world.Source.InOrder("first").Select(Greeting))],
            ["Menu/Voice/MenuVoiceDataSet"] = [List("voiceInfos", VoiceTables.Roles(world).Select(role =>
                Record(("voiceId", role.Voice), ("cardId", role.Card), ("roleName", role.Role), ("programName", role.Program))))],
            ["Exchange/ExchangeVoiceDataSet"] =
            [
                List("exchangeVoiceCategoryList", VoiceTables.Shelves(world).SelectMany(shelf =>
                    shelf.Sets.Select(set => Record(("packageId", set), ("categoryId", shelf.Number))))),
                List("exchangeVoiceCategoryInfoList", VoiceTables.Shelves(world).Select(shelf =>
                    Record(("categoryId", shelf.Number), ("explain", shelf.About)))),
            ],
            ["Lesson/LessonMain"] = [List("argDataList",
                world.Source.All("member").Where(member => VoiceTables.LinesOf(member, "lesson") is not []).Select(LessonLines))],
            ["Lesson/Exercises"] = [List("lessons", world.Source.All("program").SelectMany(program =>
                program.All("lesson").Select(lesson => Record(("program", program.Number), ("lesson", lesson.Number),
                    ("exercise", lesson.Get("does").Text)))))],
            ["SelectStory/StorySummary"] =
                [List("summaryDatas", world.Source.All("tale").Where(tale => tale.Find("summary") is not null).Select(Summary))],
            ["SelectStory/EventStoryFullVoice"] = [List("fullVoiceInfos", world.Source.All("tale").Select(tale =>
                Record(("eventStoryId", tale.Number), ("openFullVoice", tale.Find("voiced") is not null))))],
        };
        // These names already carry their folder, unlike those of jobs and trainings below, which
        // get it here. Add throws when a name is taken, so two tables can't silently overwrite
        // each other.
        foreach (var (name, fields) in VoteTables.Sheets(world))
            sheets.Add(name, fields);
        foreach (var (id, blog) in HomeTables.BlogEntries(world))
            sheets.Add($"Mypage/Blog/MypageBlog_{id:000}", [List("argDataList", Blog(blog))]);
        foreach (var (name, fields) in JobTables.Sheets(world).Concat(new JobTalks(world).Sheets()))
            sheets.Add($"Arbeit/{name}", fields);
        foreach (var (name, fields) in AnniversaryTables.Sheets(world))
            sheets.Add(name, fields);
        foreach (var (name, fields) in Trainings.Sheets(world))
            sheets.Add($"Staging/{name}", fields);
        return sheets.ToDictionary(sheet => $"ScriptableObject/{sheet.Key}.asset", sheet => sheet.Value);
    }

    /// <summary>
    /// The day comes from the position in the source, counted from 0, so the first pair is shown as
    /// day 1.
    /// </summary>
    private TemplateValue Pair(Thing pair, int day) => pair.List is [var left, var right]
        ? Record(("dayNum", day + 1), ("cardLeftID", world.CardId(pair, left)), ("cardRightID", world.CardId(pair, right)))
        : throw pair.Error("A pair is two cards.");

    /// <summary>Written as "GIFT | CARD | words".</summary>
    private TemplateValue Greeting(Thing first, int day) =>
        first.Text.Split('|', StringSplitOptions.TrimEntries) is [_, var card, var words]
        ? Record(("dayNum", day + 1), ("cardID", world.CardId(first, card)), ("message", words))
        : throw first.Error("A first day has a gift, who brings it, and what they say, with | between.");

    /// <summary>
    /// Make passes only members who have at least one "lesson" line, so members without lessons
    /// don't fail here. Each line becomes a field of its own and not an entry of a list: the first
    /// is SlideInMessage01, and with thirteen lines the last is SlideInMessage13.
    /// </summary>
    private static TemplateValue LessonLines(Thing member) =>
        (VoiceTables.LinesOf(member, "warm-up"), VoiceTables.LinesOf(member, "lesson"), VoiceTables.LinesOf(member, "wrap-up"))
            is ([var first], { Length: >= 3 and <= 13 } lines, [var last])
            ? Record([
                ("chrName", member.Name), ("chrID", member.Number), ("LessonStartWord", first), ("LessonEndWord", last),
                .. lines.Select((line, i) => ($"SlideInMessage{i + 1:00}", (object)line)),
            ])
            : throw member.Error("For lessons it takes a \"warm-up\", three to thirteen \"lesson\" lines and a \"wrap-up\".");

    /// <summary>
    /// The cast is told in one of two ways: by the members behind the cards in "cast", or, where
    /// "players" is written, by that text alone with an empty list of numbers. A tale with
    /// "players" therefore needs no "cast".
    /// </summary>
    private TemplateValue Summary(Thing tale) => Record(
        ("event_id", world.Source.Find(tale, "event", tale.Get("event").Text).Number),
        ("chara_ids", tale.Find("players") is null ? tale.Get("cast").List.Select(card => world.KeyOf(tale, card).Member) : []),
        ("chara_text", tale.Find("players")?.Text ?? ""), ("act_num", tale.NumberOf("follows", 0)),
        ("summary_text", tale.Get("summary").Text));

    /// <summary>A title, then texts with a photo after each but the last.</summary>
    private static IEnumerable<TemplateValue> Blog(Thing blog)
    {
        yield return Record(("text", blog.Get("title").Text), ("number", 0), ("hide", false));
        // Texts wait here until a photo closes their block. A title, texts A and B, a photo and
        // text C give three records: the title, A and B with a blank line between and the photo's
        // number, then C.
        var (text, photos) = (new List<string>(), 0);
        foreach (var line in blog.Everything.Where(line => line.Kind is "text" or "photo"))
            if (line.Kind == "text")
                text.Add(line.Text);
            else
            {
                // The text is joined before the list is cleared, so the record keeps it. A photo
                // right after another gets an empty text.
                yield return Record(
                    ("text", string.Join("\n\n", text)), ("number", Posters.PhotoNumber(blog, photos++)), ("hide", false));
                text.Clear();
            }
        // The closing record comes even when no text is left after the last photo. It has no
        // photo, hence number 0, and it is the only one with "hide" set.
        yield return Record(("text", string.Join("\n\n", text)), ("number", 0), ("hide", true));
    }

    /// <summary>
    /// Reads the public fields of T by reflection and uses their names as they are. Renaming a
    /// field in a row type therefore renames it in the asset; properties are not picked up.
    /// </summary>
    private static TemplateField Rows<T>(string name, List<T> rows) =>
        List(name, rows.Select(row => Record([.. typeof(T).GetFields().Select(field => (field.Name, field.GetValue(row)!))])));

    public static TemplateField List(string name, IEnumerable<TemplateValue> rows) => new(name, TemplateValue.Of([.. rows]));

    /// <summary>
    /// Values may be plain or already made: they pass through Value, so records and lists can be
    /// nested freely.
    /// </summary>
    public static TemplateValue Record(params (string Name, object Value)[] fields) =>
        TemplateValue.Of([.. fields.Select(field => new TemplateField(field.Name, Value(field.Value)))]);

    /// <summary>
    /// The order of the cases matters. A string is also a sequence of characters and must be caught
    /// before IEnumerable, and a bool would otherwise turn into 1 or 0. Whatever is left has to
    /// convert to a number; null becomes 0.
    /// </summary>
    private static TemplateValue Value(object value) => value switch
    {
        TemplateValue made => made,
        bool on => TemplateValue.Of(on),
        string text => TemplateValue.Of(text),
        IEnumerable items => TemplateValue.Of([.. items.Cast<object>().Select(Value)]),
        _ => TemplateValue.Of(Convert.ToDouble(value, CultureInfo.InvariantCulture)),
    };
}
