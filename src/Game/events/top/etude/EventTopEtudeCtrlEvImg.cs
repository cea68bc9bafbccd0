namespace K7.Game;

/// <summary>The poster of an event of etudes.</summary>
public sealed class EventTopEtudeCtrlEvImg : EventTopCtrlEvImg;
