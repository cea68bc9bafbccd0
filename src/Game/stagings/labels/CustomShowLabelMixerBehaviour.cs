namespace K7.Game;

/// <summary>Runs the track of labels.</summary>
public sealed class CustomShowLabelMixerBehaviour : CustomBaseMixerBehaviour;
