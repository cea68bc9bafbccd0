namespace K7.Game;

/// <summary>All chance in the client, so that a play can be repeated by fixing it. Main thread only.</summary>
public static class AppRandom
{
    public static Random Shared { get; set; } = new();
}
