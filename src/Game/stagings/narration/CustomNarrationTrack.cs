namespace K7.Game;

/// <summary>The track of the narrator's texts.</summary>
public sealed class CustomNarrationTrack
    : CustomBaseTrack<CustomNarrationAsset, CustomNarrationBehaviour, CustomNarrationMixerBehaviour>;
