namespace K7.Game;

/// <summary>The end date of a normal event that is played again.</summary>
public sealed class EventTopRevivalNormalCtrlInfo : EventTopCtrlInfo;
