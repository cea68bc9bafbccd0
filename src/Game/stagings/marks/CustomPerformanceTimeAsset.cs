namespace K7.Game;

/// <summary>A clip on the track of the show's clock.</summary>
public sealed class CustomPerformanceTimeAsset : CustomBaseAsset<CustomPerformanceTimeBehaviour>;
