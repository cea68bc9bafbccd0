namespace K7.Game;

/// <summary>A clip on the track of music and effects.</summary>
public sealed class CustomCRISoundAsset : CustomBaseAsset<CustomCRISoundBehaviour>;
