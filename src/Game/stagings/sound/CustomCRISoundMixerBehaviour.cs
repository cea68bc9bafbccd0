namespace K7.Game;

/// <summary>Runs the track of music and effects.</summary>
public sealed class CustomCRISoundMixerBehaviour : CueMixerBehaviour;
