namespace K7.Api.User;

/// <summary>The player's state in one outing.</summary>
public sealed class UProgramOutingObject
{
    public int program_id; // key with outing_id
    public int outing_id;
    public int? spot_id; // where on the outing map, or null
    public int showing_flag; // 1 while on show
    public int attr_type; // Sys.AttrType
    public int outing_level;
    public uint need_satisfy_point; // satisfaction points that clear this level
    public uint outed_satisfy_point; // satisfaction points gained at this level
    public string? outing_limited_date; // until when it is on show
}
