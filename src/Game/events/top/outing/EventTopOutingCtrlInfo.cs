namespace K7.Game;

/// <summary>The end date of an outing.</summary>
public sealed class EventTopOutingCtrlInfo : EventTopCtrlInfo;
