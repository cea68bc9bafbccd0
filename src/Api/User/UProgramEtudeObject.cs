namespace K7.Api.User;

/// <summary>The player's state in one etude.</summary>
public sealed class UProgramEtudeObject
{
    public int program_id; // key with etude_id
    public int etude_id;
    public int showing_flag; // 1 while on show
    public int attr_type; // Sys.AttrType
    public int etude_level;
    public uint gauge_max_point; // where the gauge ends
    public uint need_clear_point; // points that clear this level
    public string? etude_limited_date; // until when it is on show
}
