namespace K7.Engine.Text;

/// <summary>What happens to a text that is larger than its box.</summary>
public enum TextOverflow : byte
{
    /// <summary>It is written smaller until it fits.</summary>
    ShrinkContent,

    /// <summary>What doesn't fit is left out, and three dots mark it.</summary>
    ClampContent,

    /// <summary>The box follows the text: no wrapping, and the format's width and height don't count.</summary>
    ResizeFreely,

    /// <summary>Lines wrap at the width, and the height follows.</summary>
    ResizeHeight,
}
