namespace K7.Game;

/// <summary>Beside a member's backstage episodes: rarity, order, and unread ones only.</summary>
public sealed class StoryCtrlSortBtnBack02 : StoryFullSortBar;
