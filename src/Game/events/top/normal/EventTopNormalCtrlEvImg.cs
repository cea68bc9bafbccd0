namespace K7.Game;

/// <summary>The poster of a normal event.</summary>
public sealed class EventTopNormalCtrlEvImg : EventTopCtrlEvImg;
