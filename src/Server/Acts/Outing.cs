using K7.Server.Rules;

namespace K7.Server.Acts;

/// <summary>An act at a spot of an outing's map. When the event is over, a closing one can be played at any of them.</summary>
internal sealed class Outing(Call call, MProgramOutingObject kind) : Act(call, kind.program_id, kind.outing_id)
{
    private const int VeryHard = 4, Closing = 99;

    private readonly UProgramOutingObject _row = Rows.Open(ref call.User.u_program_outing, row => (row.program_id, row.outing_id),
        new() { program_id = kind.program_id, outing_id = kind.outing_id });

    public override bool IsEmergency => kind.outing_type == VeryHard;

    public override bool IsStanding => kind.outing_type == Closing;

    public override int? Team => kind.team_type;

    public override ref int Showing => ref _row.showing_flag;

    public override ref int Attribute => ref _row.attr_type;

    public override ref int Level => ref _row.outing_level;

    public override ref uint Need => ref _row.need_satisfy_point;

    public override ref string? Until => ref _row.outing_limited_date;

    public override uint Given { get => _row.outed_satisfy_point; set => _row.outed_satisfy_point = value; }

    public override int? Spot { get => _row.spot_id; set => _row.spot_id = value; }

    protected override (int Last, int? More) Levels => (kind.max_outing_level, kind.add_outing_level);
}
