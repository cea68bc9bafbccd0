namespace K7.Game;

/// <summary>The track of speech balloons.</summary>
public sealed class CustomMessageCommentTrack
    : CustomBaseTrack<CustomMessageCommentAsset, CustomMessageCommentBehaviour, CustomMessageCommentMixerBehaviour>;
