using System.Globalization;

namespace K7.Packer.World;

/// <summary>
/// An act as it is written: a performance, an etude or an outing. What it doesn't say, the table of its kind does; the
/// levels, its program may.
/// </summary>
internal sealed record WrittenAct(Thing Lines, Thing Usual, Thing Program, int Id, EventTraits? Event)
{
    /// <summary>0 in a play, then matinee, soiree, final, encore and closing.</summary>
    public int Kind => WorldDraft.OneOf(Lines, Usual.Kind, "play", "matinee", "soiree", "final", "encore", "closing") - 1;

    public int Points => Lines.NumberOf("points", Usual.NumberAt(0));

    public string Growth => Usual.Numbers[1].ToString(CultureInfo.InvariantCulture);

    public int Levels => Lines.NumberOf("levels", Program.NumberOf("levels", Usual.NumberAt(2)));

    /// <summary>A second number behind "levels": those that open later in a camp or an outing.</summary>
    public int? MoreLevels => Lines.Find("levels") is { Words.Length: > 1 } levels ? levels.NumberAt(1) : null;

    /// <summary>Whose members bring more. A revival's is that of its first run.</summary>
    public required Thing Team { get; init; }

    /// <summary>The percent of its kind's points that it brings in its event.</summary>
    public required int Pays { get; init; }

    public static IEnumerable<WrittenAct> All(WorldSource source)
    {
        var (seasons, kinds) = (Season.All(source), source.The("acts").Everything);
        Thing Usual(Thing act) => kinds.FirstOrDefault(kind => kind.Kind == (act.Find("kind")?.Text ?? "play"))
            ?? throw act.Error($"An act is one of {string.Join(", ", kinds.Select(kind => kind.Kind))}.");

        foreach (var program in source.All("program"))
            foreach (var act in program.All("act"))
                yield return new(act, Usual(act), program, act.Number, Array.Find(seasons, one => one.Program == program)?.Traits)
                {
                    Team = program.Get("team"),
                    Pays = Array.Find(seasons, one => one.Program == program)?.Own.NumberOf("pays", 100) ?? 100,
                };
        foreach (var season in seasons.Where(season => season.IsRevival))
        {
            var first = seasons.First(other => other.Own == season.First).Program!;
            foreach (var act in (season.Own.Find("act") is null ? first : season.Own).All("act"))
                yield return new(act, Usual(act), season.Program!, season.Id * 10 + act.Number, season.Traits)
                {
                    Team = first.Get("team"),
                    Pays = season.Own.NumberOf("pays", 100),
                };
        }
    }
}
