namespace K7.Game;

/// <summary>The end date of a small event.</summary>
public sealed class EventTopPetitCtrlInfo : EventTopCtrlInfo;
