namespace K7.Game;

/// <summary>One entry of the top screen's list.</summary>
public readonly record struct ScoutList(int scoutId, int sortNo, int scoutType);
