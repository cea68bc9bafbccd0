namespace K7.Game;

/// <summary>Base of a screen's table of sounds or voices for sequences.</summary>
public abstract class FluxCriSoundBase : CueTable
{
    /// <summary>A copy of the entry, or nothing.</summary>
    public virtual FluxPlayData? GetPlayData(int id) => copyOf<FluxPlayData>(id);
}
