namespace K7.Game;

/// <summary>Runs the track of speech balloons.</summary>
public sealed class CustomMessageCommentMixerBehaviour : CustomBaseMixerBehaviour;
