namespace K7.Game;

/// <summary>The main panel of a vote.</summary>
public sealed class EventTopVoteCtrlMain : EventTopLadderBoard;
