namespace K7.Game;

/// <summary>The track of music and effects.</summary>
public sealed class CustomCRISoundTrack
    : CustomBaseTrack<CustomCRISoundAsset, CustomCRISoundBehaviour, CustomCRISoundMixerBehaviour>;
