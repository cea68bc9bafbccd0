namespace K7.Game;

/// <summary>The poster of an event of etudes that is played again.</summary>
public sealed class EventTopRevivalEtudeCtrlEvImg : EventTopCtrlEvImg;
