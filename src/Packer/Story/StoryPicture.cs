using K7.Packer.World.Pictures;

namespace K7.Packer.Story;

/// <summary>A picture that a script asks for. It is drawn once, however many episodes show it.</summary>
/// <param name="Recipe">All that it depends on, beside the drawings that all pictures share.</param>
public sealed record StoryPicture(string Path, string Recipe, Func<StoryPainter, byte[]> Paint)
{
    public StoryPicture(string path, Poster poster) : this(path, poster.Recipe, painter => painter.Group(poster)) => Poster = poster;

    /// <summary>What it shows, if that is people in a place.</summary>
    public Poster? Poster { get; }
}
