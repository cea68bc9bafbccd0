namespace K7.Game;

/// <summary>A mark that templates may carry. It does nothing.</summary>
public sealed class StoryMainUtil : Component;
