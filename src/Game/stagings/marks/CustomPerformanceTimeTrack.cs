namespace K7.Game;

/// <summary>The track of the show's clock.</summary>
public sealed class CustomPerformanceTimeTrack
    : CustomBaseTrack<CustomPerformanceTimeAsset, CustomPerformanceTimeBehaviour, CustomPerformanceTimeMixerBehaviour>;
