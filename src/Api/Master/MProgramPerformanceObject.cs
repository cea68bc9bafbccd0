namespace K7.Api.Master;

/// <summary>A performance of a program.</summary>
public sealed class MProgramPerformanceObject
{
    public int program_id; // key with performance_id
    public int performance_id;
    public int performance_name_id; // text (D_Performance)
    public int performance_type; // Sys.DigestType: Normal 1, Event 2, Emergency 3
    public int team_type; // performing troupe, Sys.TeamType
    public int boss_type; // difficulty of an event performance, Sys.kDigestBossType: Easy 10, Normal 11, Hard 12, Emergency 100
    public int card_id; // card on its poster
    public int satisfy_point; // satisfaction points that clear level 1
    public int max_performance_level;
    public int? add_performance_level; // levels added once the player's event row allows it; null: none
    public string? level_coefficient; // growth of the satisfaction points by level, a decimal number
}
