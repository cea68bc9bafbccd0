namespace K7.Game;

/// <summary>The poster of a season's event.</summary>
public sealed class EventTopSeasonCtrlEvImg : EventTopCtrlEvImg;
