namespace K7.Game;

/// <summary>The track of turns.</summary>
public sealed class CustomTweenRotationTrack
    : CustomBaseTrack<CustomTweenRotationAsset, CustomTweenRotationBehaviour, CustomTweenRotationMixerBehaviour>;
