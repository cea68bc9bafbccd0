namespace K7.Game;

/// <summary>Base of a screen's table of sounds or voices for timelines.</summary>
public abstract class TimelineCriSoundBase : CueTable
{
    /// <summary>A copy of the entry, or nothing.</summary>
    public virtual TimelinePlayData? GetPlayData(int id) => copyOf<TimelinePlayData>(id);
}
