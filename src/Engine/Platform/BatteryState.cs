namespace K7.Engine.Platform;

/// <summary>Whether a battery is being filled or used up.</summary>
public enum BatteryState { Full, Charging, Unplugged, Unknown }
