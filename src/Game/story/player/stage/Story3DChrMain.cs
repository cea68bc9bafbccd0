namespace K7.Game;

/// <summary>A group of figures that a template puts together.</summary>
public sealed class Story3DChrMain : Component
{
    [Authored] public List<StoryChrMain> storyChrMainList = [];
}
