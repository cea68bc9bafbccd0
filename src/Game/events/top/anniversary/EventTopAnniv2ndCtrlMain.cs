namespace K7.Game;

/// <summary>The main panel of the anniversary.</summary>
public sealed class EventTopAnniv2ndCtrlMain : EventTopLadderBoard;
