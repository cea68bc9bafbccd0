namespace K7.Engine.Graphics;

/// <summary>How a texture's pixels become the screen's, from the cheapest to the dearest; each is right for its case.</summary>
internal enum Sampling : byte
{
    /// <summary>Each pixel falls on exactly one: taken as it is. Without a graphics card this is a third faster.</summary>
    Exact,

    /// <summary>Moved by parts of a pixel, turned, drawn larger or down to half its size: the four nearest are mixed.</summary>
    Linear,

    /// <summary>Drawn smaller still: mixed from copies of the picture in smaller sizes, so that nothing flickers.</summary>
    Smaller,
}
