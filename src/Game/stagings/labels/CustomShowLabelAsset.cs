namespace K7.Game;

/// <summary>A clip on the track of labels.</summary>
public sealed class CustomShowLabelAsset : CustomBaseAsset<CustomShowLabelBehaviour>;
