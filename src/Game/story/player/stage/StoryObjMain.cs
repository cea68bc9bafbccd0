namespace K7.Game;

/// <summary>A prop.</summary>
public sealed class StoryObjMain : StoryPictureView;
