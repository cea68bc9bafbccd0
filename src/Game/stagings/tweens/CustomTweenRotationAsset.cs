namespace K7.Game;

/// <summary>A clip on the track of turns.</summary>
public sealed class CustomTweenRotationAsset : CustomBaseAsset<CustomTweenRotationBehaviour>;
