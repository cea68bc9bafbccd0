namespace K7.Game;

/// <summary>The track of voices.</summary>
public sealed class CustomCRIVoiceTrack
    : CustomBaseTrack<CustomCRIVoiceAsset, CustomCRIVoiceBehaviour, CustomCRIVoiceMixerBehaviour>;
