/*
 * Turns the written "trainee" entries into what members say when trained, both as spoken lines and
 * as records for client sheets. Fill sets the table of waiting cards and returns the spoken lines,
 * while Sheets yields the texts. Both start from Trainees, which joins members, their rows in
 * m_card and their written lines, so the card table has to be filled before either is called.
 */
using System.Globalization;
using K7.Engine.Templates;
using K7.Packer.Voices;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>What actors say when their cards grow or leave, and whose full bloom has to wait.</summary>
internal static class Trainings
{
    /// <summary>
    /// These cues share the sheet of category 3 with "grow" (1, 2) and "bloom" (4, 5) in
    /// VoiceTables, so they must stay apart from those numbers.
    /// </summary>
    private const string FarewellCue = "3", FeastCue = "6";

    /// <summary>What a balloon holds, in letters.</summary>
    private const int LongestLine = 125;

    /// <summary>
    /// The place decides the list's name: "first" fills specialtraining1, "third" specialtraining3.
    /// </summary>
    private static readonly string[] Steps = ["first", "second", "third"];

    /// <summary>Fills the table of the cards that wait, and tells what is said aloud. The cards must be there.</summary>
    public static IEnumerable<SpokenLine> Fill(WorldDraft world)
    {
        world.Master.m_bloom_group_ultimate_limited = [.. world.Source.InOrder("waiting").Select(card => Waiting(world, card))];
        return from trainee in Trainees(world)
               let farewell = trainee.Lines.Get("farewell")
               from line in new[] { (Cue: FarewellCue, Text: farewell), (Cue: FeastCue, Text: trainee.Feast) }
               where line.Text is not null
               select new SpokenLine(trainee.Id, $"Sound008_003_{trainee.Id:000}", line.Cue, line.Text.Text);
    }

    public static IEnumerable<(string Name, TemplateField[] Fields)> Sheets(WorldDraft world)
    {
        // Members whose type lies above Extra get no records here, though Fill still returns their
        // spoken lines.
        var actors = Array.FindAll(Trainees(world), trainee => MemberTables.TypeOf(trainee.Member) <= MemberTables.Extra);
        yield return ("StagingParamUp",
            [.. Steps.Select((step, i) => List($"specialtraining{i + 1}", actors.Select(actor => Comments(actor, step))))]);
        yield return ("StagingEvolutionUltimate", [List("messageList", actors.Where(actor => actor.Feast is not null)
            .Select(actor => Record(("charaId", actor.Id), ("text", Fitting(actor.Feast!)))))]);
    }

    /// <summary>All whose cards the player holds one by one; nobody may be missing.</summary>
    private static Trainee[] Trainees(WorldDraft world)
    {
        // Two "trainee" entries with the same name make ToDictionary throw. "feast" is asked for
        // only when a member has a card with bloom above 0 and rarity above 1; otherwise Feast is
        // null, and a written one stays unread.
        var (written, cards) = (world.Source.InOrder("trainee").ToDictionary(lines => lines.Text), world.Master.m_card!);
        return
        [
            .. from member in world.Source.All("member")
               let own = Array.FindAll(cards, card => card.chara_id == member.Number)
               where own.Length > 0 && member.Find("type")?.Text is not ("experience" or "skill")
               let lines = written.GetValueOrDefault(member.Name) ?? throw member.Error("No \"trainee\" gives this member lines.")
               let canFeast = own.Any(card => card is { bloom: > 0, rarity: > 1 })
               select new Trainee(member, lines, canFeast ? lines.Get("feast") : null),
        ];
    }

    /// <summary>
    /// Two lines become SlideInMessage01 and SlideInMessage02, in written order; none or five
    /// throw.
    /// </summary>
    private static TemplateValue Comments(Trainee actor, string step) =>
        actor.Lines.All(step).ToArray() is { Length: >= 1 and <= 4 } lines
        ? Record([
            ("chrName", actor.Member.Name), ("chrID", actor.Id),
            .. lines.Select((line, i) => ($"SlideInMessage{i + 1:00}", (object)Fitting(line))),
        ])
        : throw actor.Lines.Error($"A training takes one to four \"{step}\" lines.");

    /// <summary>
    /// 125 letters pass, 126 throw an error at that line.
    /// </summary>
    private static string Fitting(Thing line) =>
        line.Text.Length <= LongestLine ? line.Text : throw line.Error($"A balloon holds {LongestLine} letters.");

    /// <summary>
    /// The card is written like "juniper 2", and KeyOf throws if that member has no such card. The
    /// day counts from midnight: 2028-04-01 gives "2028-04-01 00:00:00".
    /// </summary>
    private static MBloomGroupUltimateLimitedObject Waiting(WorldDraft world, Thing card) =>
        DateTime.TryParseExact(card.Get("until").Text, "yyyy-MM-dd", CultureInfo.InvariantCulture, default, out var day)
            ? new() { bloom_group_id = world.KeyOf(card, card.Text).Group, op_date = $"{day:yyyy-MM-dd} 00:00:00" }
            : throw card.Get("until").Error("A date reads 2028-04-01.");

    private sealed record Trainee(Thing Member, Thing Lines, Thing? Feast)
    {
        public int Id => Member.Number;
    }
}
