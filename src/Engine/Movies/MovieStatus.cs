namespace K7.Engine.Movies;

/// <summary>How far a film's player is.</summary>
public enum MovieStatus
{
    Stop,

    /// <summary>Reads the file.</summary>
    Dechead,
    WaitPrep,

    /// <summary>Decodes the first pictures.</summary>
    Prep,
    Ready,
    Playing,
    PlayEnd,

    /// <summary>The file is missing or damaged.</summary>
    Error,
    StopProcessing,
    ReadyForRendering,
}
