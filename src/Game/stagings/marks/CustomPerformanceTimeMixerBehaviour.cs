namespace K7.Game;

/// <summary>Runs the track of the show's clock.</summary>
public sealed class CustomPerformanceTimeMixerBehaviour : CustomBaseMixerBehaviour;
