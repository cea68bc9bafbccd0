namespace K7.Server.World;

/// <summary>What makes an etude more than won or lost.</summary>
public sealed class EtudeRules
{
    public int gauge = 3; // it ends at so many times the points that win
    public OverActRule[]? over_acts; // for gauges with one, two and three marks
    public string? full_gauge; // the factor on the event points when the gauge is full
    public int deal_rate; // chance in percent that a win is followed by a deal of five cards
    public HandRule[]? hands;
}

/// <summary>The marks of a gauge.</summary>
public sealed class OverActRule
{
    public string[]? factors; // on the event points, by the last mark that is reached
}

/// <summary>What a deal pays.</summary>
public sealed class HandRule
{
    public int[]? groups; // the sizes of its groups of equal cards, the largest first
    public int points;
    public ItemEventInfoRootObject? reward;
}
