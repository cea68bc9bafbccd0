namespace K7.Game;

/// <summary>The track of changes of size.</summary>
public sealed class CustomTweenScaleTrack
    : CustomBaseTrack<CustomTweenScaleAsset, CustomTweenScaleBehaviour, CustomTweenScaleMixerBehaviour>;
