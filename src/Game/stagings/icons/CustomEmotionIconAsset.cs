namespace K7.Game;

/// <summary>A clip on the track of icons of feelings.</summary>
public sealed class CustomEmotionIconAsset : CustomBaseAsset<CustomEmotionIconBehaviour>;
