namespace K7.Game;

/// <summary>The track of icons of feelings.</summary>
public sealed class CustomEmotionIconTrack
    : CustomBaseTrack<CustomEmotionIconAsset, CustomEmotionIconBehaviour, CustomEmotionIconMixerBehaviour>;
