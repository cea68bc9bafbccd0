namespace K7.Game;

/// <summary>Runs the track of the narrator's texts.</summary>
public sealed class CustomNarrationMixerBehaviour : CustomBaseMixerBehaviour;
