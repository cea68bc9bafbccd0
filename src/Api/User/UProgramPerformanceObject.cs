namespace K7.Api.User;

/// <summary>The player's state in one performance.</summary>
public sealed class UProgramPerformanceObject
{
    public int program_id; // key with performance_id
    public int performance_id;
    public int showing_flag; // 1 while on show
    public int attr_type; // Sys.AttrType: Comedy 1, Action 2, Serious 3
    public int performance_level;
    public uint need_satisfy_point; // satisfaction points that clear this level
    public uint performed_satisfy_point; // satisfaction points gained at this level
    public string? performance_limited_date; // until when it is on show; null: without end
}
