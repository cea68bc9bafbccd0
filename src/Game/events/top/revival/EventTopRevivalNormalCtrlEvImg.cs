namespace K7.Game;

/// <summary>The poster of a normal event that is played again.</summary>
public sealed class EventTopRevivalNormalCtrlEvImg : EventTopCtrlEvImg;
