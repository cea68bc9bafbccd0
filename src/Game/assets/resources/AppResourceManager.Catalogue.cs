namespace K7.Game;

/// <summary>What others ask about the list of downloads.</summary>
public sealed partial class AppResourceManager : MonoSingleton<AppResourceManager>
{
    /// <summary>Whether only the files that came with the program count, because no list of downloads is in use yet.</summary>
    public static bool IsLocalOnly { get; set; } = true;

    /// <summary>The version of the list of downloads; 0 without one.</summary>
    public static uint Version => 0;
}
