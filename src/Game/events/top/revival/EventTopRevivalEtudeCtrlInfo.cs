namespace K7.Game;

/// <summary>The end date of an event of etudes that is played again.</summary>
public sealed class EventTopRevivalEtudeCtrlInfo : EventTopCtrlInfo;
