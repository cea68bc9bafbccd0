namespace K7.Game;

/// <summary>The poster of an outing.</summary>
public sealed class EventTopOutingCtrlEvImg : EventTopCtrlEvImg;
