using System.Globalization;

namespace K7.Packer.Art;

/// <summary>
/// A place as a picture of its own, behind a screen. One row of content/art/backdrops.txt; painting it costs some 100 ms.
/// </summary>
public sealed class Backdrop
{
    // Sharp enough for a large window, and no larger. A row may name its own "scale": every pixel costs time when it is loaded.
    private const float Scale = 1.5f;

    private readonly string[] _words;

    private Backdrop(string[] words) => _words = words;

    /// <summary>Where the game finds it.</summary>
    public string Path => _words[0];

    /// <summary>All that the picture depends on, beside the drawings.</summary>
    public string Recipe => string.Join(' ', _words);

    public static IEnumerable<Backdrop> Read(string text) => Rows.Read(text, words => words).Values.SelectMany(words =>
        words.Length > 2 ? words[2].Split(',').Select((time, i) =>
            new Backdrop([words[0].Replace("{}", $"{i + 1:00}"), words[1], time, .. words[3..]])) : [new Backdrop(words)]);

    public Pixels Paint(ArtFolder folder)
    {
        if (_words.Length < 4)
            throw new InvalidDataException($"art/backdrops.txt: {Path} needs a place, a time and a season.");
        var colours = _words[4..].Select(word => word.Split('=')).ToDictionary(pair => pair[0], pair => pair[^1]);
        var scale = colours.Remove("scale", out var own) ? float.Parse(own, CultureInfo.InvariantCulture) : Scale;
        return new SceneArt(folder).Paint(_words[1], _words[2], _words[3], scale, colours);
    }
}
