namespace K7.Game;

/// <summary>Keeps the screen awake while something plays by itself.</summary>
public static class AppIdleTimerDisabled
{
    public static bool IsOn { get; private set; }

    public static void On() => IsOn = true;

    public static void Off() => IsOn = false;
}
