using K7.Server.Rules;

namespace K7.Server.Acts;

/// <summary>The act of a play, which is always on show, or one of an event's.</summary>
internal sealed class Performance(Call call, MProgramPerformanceObject kind) : Act(call, kind.program_id, kind.performance_id)
{
    private const int Normal = 1, Emergency = 3;

    private readonly UProgramPerformanceObject _row = Rows.Open(
        ref call.User.u_program_performance, row => (row.program_id, row.performance_id),
        new() { program_id = kind.program_id, performance_id = kind.performance_id });

    public override bool IsEmergency => kind.performance_type == Emergency;

    public override bool IsStanding => kind.performance_type == Normal;

    public override int? Team => Event?.Traits.Gift is not null ? null : kind.team_type;

    public override ref int Showing => ref _row.showing_flag;

    public override ref int Attribute => ref _row.attr_type;

    public override ref int Level => ref _row.performance_level;

    public override ref uint Need => ref _row.need_satisfy_point;

    public override ref string? Until => ref _row.performance_limited_date;

    public override uint Given { get => _row.performed_satisfy_point; set => _row.performed_satisfy_point = value; }

    protected override (int Last, int? More) Levels => (kind.max_performance_level, kind.add_performance_level);
}
