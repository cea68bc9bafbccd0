namespace K7.Game;

/// <summary>Above crossings and camp: year and kind, order, and unread ones only.</summary>
public sealed class StoryCtrlSortBtnCross : StoryFullSortBar;
