namespace K7.Server.World;

/// <summary>What performances, etudes and outings bring.</summary>
public sealed class ActRules
{
    public Drop[]? drops; // one for each SP
    public ItemEventInfoRootObject? first_clear;
    public int level_bonus; // percent that each level adds to coins and event points
    public ActRule[]? each;
    public ItemEventInfoRootObject? first_show; // for the first performance of each show
    public int show_points; // event points for an event's show
}

/// <summary>What one act asks, and what its clear brings for each SP.</summary>
public sealed class ActRule
{
    public int program_id;
    public int number; // its performance, etude or outing id
    public int need = 1; // the points that clear level 1
    public string? growth; // what each level multiplies them by
    public int weight; // how often lessons bring it up, compared with the others
    public int event_points;
    public int coins;
}
