namespace K7.Game;

/// <summary>The poster of a camp.</summary>
public sealed class EventTopCampCtrlEvImg : EventTopCtrlEvImg;
