namespace K7.Game;

/// <summary>The end date of a season's event that is played again.</summary>
public sealed class EventTopRevivalSeasonCtrlInfo : EventTopCtrlInfo;
