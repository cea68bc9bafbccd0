namespace K7.Engine.Audio;

/// <summary>How one playback is to run. It keeps what it was started with; only its volume can change later.</summary>
public readonly record struct PlaySettings()
{
    public float Volume { get; init; } = 1;

    /// <summary>Loops a cue that its bank doesn't loop by itself.</summary>
    public bool Loop { get; init; }

    /// <summary>Where to begin, in milliseconds. Beyond the end a looping cue wraps, another has ended at once.</summary>
    public double Start { get; init; }

    /// <summary>Milliseconds from silence to the full volume.</summary>
    public double FadeIn { get; init; }

    /// <summary>Milliseconds that a stop takes, unless it is one at once.</summary>
    public double FadeOut { get; init; }

    /// <summary>When all voices are taken, a new sound replaces the least important one that isn't above it.</summary>
    public int Priority { get; init; }
}
