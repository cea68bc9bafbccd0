namespace K7.Game;

/// <summary>The track of labels.</summary>
public sealed class CustomShowLabelTrack
    : CustomBaseTrack<CustomShowLabelAsset, CustomShowLabelBehaviour, CustomShowLabelMixerBehaviour>;
