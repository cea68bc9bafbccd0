namespace K7.Engine.Platform;

/// <summary>How the machine is powered. One without a battery counts as plugged in and full.</summary>
public readonly record struct Battery(BatteryState State, int Percent)
{
    public static readonly Battery Full = new(BatteryState.Full, 100);
}
