namespace K7.Game;

/// <summary>A clip on the track of changes of size.</summary>
public sealed class CustomTweenScaleAsset : CustomBaseAsset<CustomTweenScaleBehaviour>;
