namespace K7.Game;

/// <summary>The track of changes of hands.</summary>
public sealed class CustomParentTrack
    : CustomBaseTrack<CustomParentAsset, CustomParentBehaviour, CustomParentMixerBehaviour>;
