using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>A picture of a place with people in it, and a title for those that have one.</summary>
/// <param name="Path">Where the game finds it.</param>
public sealed record Poster(string Path, PosterForm Form, string Place, string Time, string Season,
    IReadOnlyList<Appearance> Cast, string Title)
{
    /// <summary>All that the picture depends on, to tell whether it is still right.</summary>
    public string Recipe => $"{Form} {Title} {Place} {Time} {Season} {string.Join(' ', Cast.Select(Looks.Describe))}";
}
