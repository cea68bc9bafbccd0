using System.Numerics;
using K7.Engine.Graphics;

namespace K7.Engine.Text;

/// <summary>A text with every glyph in its place. Coordinates are units, y up, from the centre of <see cref="Size"/>.</summary>
public sealed class TextLayout
{
    private TextLayout() { }

    /// <summary>
    /// What the text takes: the format's width where it sets one (lines are aligned in it), else the longest line's; and
    /// the height of its lines.
    /// </summary>
    public Vector2 Size { get; }

    /// <summary>The longest line's width.</summary>
    public float LineWidth { get; }

    public int Lines { get; }

    /// <summary>Characters that can be seen: markup and line feeds don't count.</summary>
    public int Characters { get; }

    /// <summary>How many of <see cref="Characters"/> are drawn, for text that appears letter by letter.</summary>
    public int VisibleCharacters { get; set; } = int.MaxValue;

    /// <summary>Draws the text. Allocates nothing once its glyphs have been drawn at this size.</summary>
    /// <param name="world">From the text's units to the canvas's space.</param>
    /// <param name="tint">Multiplies all colours; its opacity fades text and effect together.</param>
    /// <param name="pixelScale">Pixels for one unit, at which letters are drawn crisp. Keep it steady while the text zooms.</param>
    public void Draw(Canvas canvas, in Matrix4x4 world, Color tint, float pixelScale) => throw new NotImplementedException();

    /// <summary>The caret's middle before the character at this index of the text, or at its end.</summary>
    public Vector2 CaretAt(int index) => throw new NotImplementedException();

    /// <summary>The index of the text's character nearest to a point, for a tap into a text field.</summary>
    public int IndexAt(Vector2 point) => throw new NotImplementedException();
}
