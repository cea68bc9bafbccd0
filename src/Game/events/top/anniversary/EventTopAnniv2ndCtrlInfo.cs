namespace K7.Game;

/// <summary>The end date of the anniversary.</summary>
public sealed class EventTopAnniv2ndCtrlInfo : EventTopCtrlInfo;
