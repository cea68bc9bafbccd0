namespace K7.Game;

/// <summary>Keeps the screen awake while something plays by itself.</summary>
public static class AppIdleTimerDisabled
{
    public static bool IsOn => Stage.CurrentOrNone?.Platform.KeepsAwake ?? false;

    public static void On() => Stage.CurrentOrNone?.Platform.KeepsAwake = true;

    public static void Off() => Stage.CurrentOrNone?.Platform.KeepsAwake = false;
}
