namespace K7.Game;

/// <summary>Runs the track of icons of feelings.</summary>
public sealed class CustomEmotionIconMixerBehaviour : CustomBaseMixerBehaviour;
