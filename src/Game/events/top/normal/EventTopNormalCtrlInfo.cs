namespace K7.Game;

/// <summary>The end date of a normal event.</summary>
public sealed class EventTopNormalCtrlInfo : EventTopCtrlInfo;
