namespace K7.Game;

/// <summary>The track of moves.</summary>
public sealed class CustomTweenPositionTrack
    : CustomBaseTrack<CustomTweenPositionAsset, CustomTweenPositionBehaviour, CustomTweenPositionMixerBehaviour>;
