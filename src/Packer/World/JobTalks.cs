using K7.Engine.Templates;
using K7.Packer.Voices;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>
/// How every pair gets along, and what the two say before and after a job. Some pairs have talks of their own; those of all
/// others are put together from what each of the two says to anybody.
/// </summary>
internal sealed class JobTalks(WorldDraft world)
{
    /// <summary>What a balloon holds, and the plate that tells how two get along, in letters.</summary>
    private const int LongestLine = 84;

    private static readonly (string Kind, string Cue)[] Cues =
        [("sets-out", "arbeit01"), ("done", "arbeit02"), ("hurry", "arbeit03")];

    /// <summary>The ways to say a line, in the order of the figures' motions, each with the number of its face.</summary>
    private static readonly (string Mood, int Face)[] Moods =
        [("says", 2), ("points", 4), ("cheers", 5), ("muses", 7), ("sighs", 3), ("gasps", 6)];

    private readonly Worker[] _workers = Workers(world);

    private sealed record Worker(Thing Member, Thing Lines)
    {
        public int Id => Member.Number;

        public string FirstName => Member.Get("name").Word(0);
    }

    private sealed record Line(Worker Speaker, string Text, int Motion, int Face);

    /// <summary>What members call out aloud.</summary>
    public static IEnumerable<SpokenLine> Calls(WorldDraft world) => Workers(world).SelectMany(worker =>
        Cues.Select(call =>
            new SpokenLine(worker.Id, $"Sound008_008_{worker.Id:000}", call.Cue, worker.Lines.Get(call.Kind).Text)));

    /// <summary>A line that is written as "MOOD words", with the numbers of its motion and its face.</summary>
    public static (string Text, int Motion, int Face) Spoken(Thing line, string written)
    {
        var (mood, text) = written.Split(' ', 2) is [var first, var rest] ? (first, rest) : throw line.Error("Nothing is said.");
        var motion = WorldDraft.OneOf(line, mood, [.. Moods.Select(known => known.Mood)]);
        return (Short(line, text), motion, Moods[motion - 1].Face);
    }

    public IEnumerable<(string Name, TemplateField[] Fields)> Sheets()
    {
        var pairs = _workers.SelectMany((left, i) => _workers.Skip(i + 1).Select(right => (Left: left, Right: right))).ToArray();
        yield return ("Talk/talk_master", [List("relationList", pairs.Select(pair => Relation(pair.Left, pair.Right)))]);
        foreach (var area in world.Source.All("area"))
        {
            yield return ($"Talk/talk_{area.Number:000}", [List("talkList", area.All("job").Select(job =>
                Record(("spotId", job.Number), ("dataList", pairs.Select(pair => Talk(pair.Left, pair.Right, job))))))]);
        }
    }

    /// <summary>All of the troupe; nobody may be missing.</summary>
    private static Worker[] Workers(WorldDraft world)
    {
        var written = world.Source.InOrder("worker").ToDictionary(worker => worker.Text);
        return [.. world.Source.All("member").Where(member => MemberTables.TypeOf(member) == 1).Select(member =>
            new Worker(member, written.GetValueOrDefault(member.Name)
                ?? throw member.Error("No \"worker\" gives this member lines.")))];
    }

    private static string Short(Thing line, string text) =>
        text.Length <= LongestLine ? text : throw line.Error($"There is room for {LongestLine} letters.");

    private static int PairId(Worker left, Worker right) => left.Id * 100 + right.Id;

    private static Line Read(Thing line, Worker speaker, Worker other, string written)
    {
        var (text, motion, face) = Spoken(line, written.Replace("NAME", other.FirstName, StringComparison.Ordinal));
        return new(speaker, text, motion, face);
    }

    private static IReadOnlyList<Thing> Four(Thing lines) => lines.Everything is { Count: 4 } four
        ? four
        : throw lines.Error("There are four lines: an opening and an answer before the work, and the same after it.");

    private static (string, object)[] Fields(string when, Line opening, Line answer) =>
    [
        ($"{when}RequestCharaId", opening.Speaker.Id), ($"{when}TalkRequest", opening.Text), ($"{when}TalkResponse", answer.Text),
        ($"{when}MotionRequest", $"{opening.Motion}"), ($"{when}MotionFaceRequest", $"{opening.Face}"),
        ($"{when}MotionResponse", $"{answer.Motion}"), ($"{when}MotionFaceResponse", $"{answer.Face}"),
    ];

    private Thing? Duo(Worker left, Worker right) => world.Source.InOrder("duo")
        .FirstOrDefault(duo => duo.Words.Contains(left.Member.Name) && duo.Words.Contains(right.Member.Name));

    private TemplateValue Relation(Worker left, Worker right)
    {
        var line = Pair(left, right) ?? Pair(right, left)
            ?? throw right.Member.Error($"No \"pairs\" tell how {right.FirstName} gets along with {left.FirstName}.");
        return Record(("pairId", PairId(left, right)), ("charaLeftId", left.Id), ("charaRightId", right.Id),
            ("relation", Short(line, line.Text)));
    }

    private Thing? Pair(Worker one, Worker other) => world.Source.InOrder("pairs")
        .FirstOrDefault(pairs => pairs.Text == one.Member.Name)?.Find(other.Member.Name);

    private TemplateValue Talk(Worker left, Worker right, Thing job)
    {
        var lines = Duo(left, right)?.Find(job.Name) is { } own ? Written(own, left, right) : Composed(job, left, right);
        return Record([("pairId", PairId(left, right)), .. Fields("start", lines[0], lines[1]),
            .. Fields("end", lines[2], lines[3])]);
    }

    private static Line[] Written(Thing talk, Worker left, Worker right) => [.. Four(talk).Select(line =>
        WorldDraft.OneOf(line, line.Kind, left.Member.Name, right.Member.Name) == 1
            ? Read(line, left, right, line.Text)
            : Read(line, right, left, line.Text))];

    /// <summary>Who opens changes from place to place, and whoever answered before the work opens after it.</summary>
    private static Line[] Composed(Thing job, Worker left, Worker right)
    {
        var (one, other) = (left.Id + right.Id + job.Number) % 2 == 0 ? (left, right) : (right, left);
        return [Of(one, other, 0), Of(other, one, 1), Of(other, one, 2), Of(one, other, 3)];

        Line Of(Worker speaker, Worker listener, int place)
        {
            var line = Four(speaker.Lines.Get(job.Name))[place];
            return Read(line, speaker, listener, line.Line);
        }
    }
}
