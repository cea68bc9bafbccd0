namespace K7.Engine.Audio;

public enum PlaybackState
{
    /// <summary>Asked for, not yet heard.</summary>
    Preparing = 1,

    /// <summary>Runs, pauses or fades out.</summary>
    Playing = 2,

    /// <summary>Has ended, or never began.</summary>
    Removed = 3,
}
