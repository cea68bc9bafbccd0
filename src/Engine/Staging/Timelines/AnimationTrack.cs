namespace K7.Engine.Staging;

/// <summary>A track that is bound to an animator's object and brings the motions that it plays there.</summary>
public sealed class AnimationTrack : PosingTrack;
