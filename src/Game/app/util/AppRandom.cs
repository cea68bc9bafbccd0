namespace K7.Game;

/// <summary>All chance in the client, so that a play can be repeated by fixing it. Main thread only.</summary>
public static class AppRandom
{
    private static readonly PerGame<Random> s_shared = new(() => new());

    public static Random Shared { get => s_shared.Value; set => s_shared.Value = value; }
}
