namespace K7.Server.World;

/// <summary>The calendar of events, and what holds for all of them.</summary>
public sealed class EventRules
{
    public int slot_days = 4;
    public int slots = 1; // after so many the first comes again
    public EventRule[]? each;
    public Dictionary<int, int[]>? campaign_slots; // when each campaign runs, from 0; one that isn't named always does
    public Dictionary<int, string>? candidates; // the names of who stands in a vote, for the page of results

    public int act_rate; // chance in percent that a lesson's turn brings up an act
    public int act_minutes = 30; // how long it stays
    public int emergency_rate; // chance in percent that a clear brings up the emergency act
    public int set_points; // for each SP, for a set of boost cards
    public int link_points; // and for each of the event's link skills
    public int best_rival = 200; // what the best rival reaches, in percent of the points for the last reward
    public ItemEventInfoRootObject? thanks; // for taking part, where no ranking pays
}

/// <summary>What only the server knows of one event.</summary>
public sealed class EventRule
{
    public int event_id;
    public int slot; // from 0
    public int title_screen; // the one that all see while it runs; 0: each their own
    public int training_points; // what an act teaches the card of a camp, for each SP
    public ItemEventInfoRootObject[]? spot_rewards; // for opening each spot of an outing
}
