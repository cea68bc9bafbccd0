namespace K7.Game;

/// <summary>The end date of a season's event.</summary>
public sealed class EventTopSeasonCtrlInfo : EventTopCtrlInfo;
