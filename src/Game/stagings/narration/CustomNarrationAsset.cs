namespace K7.Game;

/// <summary>A clip on the track of the narrator's texts.</summary>
public sealed class CustomNarrationAsset : CustomBaseAsset<CustomNarrationBehaviour>;
