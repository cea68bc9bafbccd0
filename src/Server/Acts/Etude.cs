using K7.Server.Rules;

namespace K7.Server.Acts;

/// <summary>A match against a rival troupe. It is played once, and what is scored beyond a win brings more.</summary>
internal sealed class Etude(Call call, MProgramEtudeObject kind) : Act(call, kind.program_id, kind.etude_id)
{
    private readonly UProgramEtudeObject _row = Rows.Open(ref call.User.u_program_etude, row => (row.program_id, row.etude_id),
        new() { program_id = kind.program_id, etude_id = kind.etude_id });

    /// <summary>The marks between a win and the end of the gauge. Harder etudes have more.</summary>
    public int[] Marks => [.. Enumerable.Range(1, kind.etude_type)
        .Select(mark => (int)(Need + (long)(_row.gauge_max_point - Need) * mark / (kind.etude_type + 1)))];

    public override ref int Showing => ref _row.showing_flag;

    public override ref int Attribute => ref _row.attr_type;

    public override ref int Level => ref _row.etude_level;

    public override ref uint Need => ref _row.need_clear_point;

    public override ref string? Until => ref _row.etude_limited_date;

    protected override (int Last, int? More) Levels => (kind.max_etude_level, null);

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        _row.gauge_max_point = (uint)Math.Min(int.MaxValue, (long)Need * Call.Rules.etudes.gauge);
    }

    /// <summary>What the event points are multiplied by; null when no mark is reached.</summary>
    public string? OverAct(long points) => points >= _row.gauge_max_point
        ? Call.Rules.etudes.full_gauge
        : Call.Rules.etudes.over_acts?.ElementAtOrDefault(Marks.Length - 1)?.factors?
            .ElementAtOrDefault(Marks.Count(mark => points >= mark) - 1);
}
