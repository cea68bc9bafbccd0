namespace K7.Game;

/// <summary>The crash-report service. There is none behind it; the game's own error report goes to its own server.</summary>
public sealed class SmartBeatManager : MonoSingleton<SmartBeatManager>
{
    public void OnStart()
    {
    }
}
