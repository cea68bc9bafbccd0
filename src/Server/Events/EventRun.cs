namespace K7.Server.Events;

/// <summary>One time that an event comes round.</summary>
/// <param name="Slot">Counted from the player's first; below 0 for an event that has not come yet.</param>
internal readonly record struct EventRun(int Slot, DateTime Begin, int Days)
{
    /// <summary>The last second of play.</summary>
    public DateTime End => Begin.AddDays(Days).AddSeconds(-1);

    /// <summary>The last second in which its pages can be visited.</summary>
    public DateTime Close => End.AddDays(Days);
}
