namespace K7.Game;

/// <summary>The page of an event of etudes that is played again.</summary>
public sealed class EventTopRevivalEtudeMain : EventTopRevivalPage;
