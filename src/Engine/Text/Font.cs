using K7.Engine.Platform;

namespace K7.Engine.Text;

/// <summary>
/// The game's typeface in its weights. Glyphs that it lacks come from the system's fonts, else a box stands for them.
/// One font is shared by all texts and holds the sheets of glyphs already drawn.
/// </summary>
public sealed class Font : IDisposable
{
    private Font() { }

    public static Font Load(GamePlatform platform, IReadOnlyList<(int Weight, byte[] File)> faces) => throw new NotImplementedException();

    /// <summary>Sets a text: shapes it, breaks it into lines and places every glyph. Keep the result while the text stays.</summary>
    public TextLayout Layout(string text, TextFormat format) => throw new NotImplementedException();

    public void Dispose() { }
}
