namespace K7.Game;

/// <summary>Credits in which nothing moves but the names.</summary>
public sealed class StaffRollSimpleMain : StaffRollMain;
