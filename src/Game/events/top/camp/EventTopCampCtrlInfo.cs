namespace K7.Game;

/// <summary>The end date of a camp.</summary>
public sealed class EventTopCampCtrlInfo : EventTopCtrlInfo;
