namespace K7.Game;

/// <summary>The way to a revival's story.</summary>
public sealed class EventTopRevivalCtrlEvStory : EventTopCtrlEvStory;
