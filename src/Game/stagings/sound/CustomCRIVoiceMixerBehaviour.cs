namespace K7.Game;

/// <summary>Runs the track of voices.</summary>
public sealed class CustomCRIVoiceMixerBehaviour : CueMixerBehaviour;
