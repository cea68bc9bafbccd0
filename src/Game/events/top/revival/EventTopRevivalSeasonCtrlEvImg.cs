namespace K7.Game;

/// <summary>The poster of a season's event that is played again.</summary>
public sealed class EventTopRevivalSeasonCtrlEvImg : EventTopCtrlEvImg;
