namespace K7.Game;

/// <summary>A clip on the track of moves.</summary>
public sealed class CustomTweenPositionAsset : CustomBaseAsset<CustomTweenPositionBehaviour>;
