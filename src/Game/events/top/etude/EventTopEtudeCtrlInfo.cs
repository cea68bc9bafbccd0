namespace K7.Game;

/// <summary>The end date of an event of etudes.</summary>
public sealed class EventTopEtudeCtrlInfo : EventTopCtrlInfo;
