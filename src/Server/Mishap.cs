namespace K7.Server;

/// <summary>What befalls an answer on its way to the client.</summary>
public enum Mishap
{
    None,

    /// <summary>The server hangs up without a word.</summary>
    Dropped,

    /// <summary>It hangs up after half of it.</summary>
    Cut,
}
