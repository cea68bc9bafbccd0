namespace K7.Game;

/// <summary>A clip on the track of speech balloons.</summary>
public sealed class CustomMessageCommentAsset : CustomBaseAsset<CustomMessageCommentBehaviour>;
