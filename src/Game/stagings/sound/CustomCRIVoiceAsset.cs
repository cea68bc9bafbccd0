namespace K7.Game;

/// <summary>A clip on the track of voices.</summary>
public sealed class CustomCRIVoiceAsset : CustomBaseAsset<CustomCRIVoiceBehaviour>;
