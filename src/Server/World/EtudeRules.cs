namespace K7.Server.World;

/// <summary>What makes an etude more than won or lost.</summary>
public sealed class EtudeRules
{
    public int gauge = 3; // it ends at so many times the points that win
    public string[]? over_acts; // factors on the event points for one, two and three marks reached, then for a full gauge
    public int deal_rate; // chance in percent that a win is followed by a deal of five cards
    public HandRule[]? hands;
}

/// <summary>What a deal pays.</summary>
public sealed class HandRule
{
    public int[]? groups; // the sizes of its groups of equal cards, the largest first
    public int points;
    public ItemEventInfoRootObject? reward;
}
