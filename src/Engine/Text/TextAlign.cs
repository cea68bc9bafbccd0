namespace K7.Engine.Text;

/// <summary>Where the lines of a text stand in its width.</summary>
public enum TextAlign : byte
{
    Left,
    Center,
    Right,

    /// <summary>They fill it, but for the last line of a paragraph.</summary>
    Justified,

    /// <summary>On the side on which the label hangs.</summary>
    Automatic,
}
