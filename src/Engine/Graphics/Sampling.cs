namespace K7.Engine.Graphics;

/// <summary>How a texture's pixels become the screen's, from the cheapest to the dearest; each is right for its case.</summary>
internal enum Sampling : byte
{
    /// <summary>Each pixel falls on exactly one: taken as it is. Without a graphics card this is a third faster.</summary>
    Exact,

    /// <summary>Moved by parts of a pixel, turned, drawn larger or down to half its size: the four nearest are mixed.</summary>
    Linear,

    /// <summary>Drawn smaller still, so that nothing flickers: the same with a copy of the picture in half its size.</summary>
    Half,

    /// <summary>And so on, down to the smallest copy.</summary>
    Quarter,
    Eighth,
    Sixteenth,

    /// <summary>Pictures of many sizes at once: each pixel finds the copies that it is mixed from.</summary>
    Smaller,
}

internal static class SamplingExtensions
{
    /// <summary>The number of the smaller copy that all pixels come from, or 0.</summary>
    public static int SmallerCopy(this Sampling sampling) =>
        sampling is >= Sampling.Half and < Sampling.Smaller ? sampling - Sampling.Linear : 0;

    /// <summary>What is right for both.</summary>
    public static Sampling With(this Sampling one, Sampling other)
    {
        var dearer = (Sampling)Math.Max((byte)one, (byte)other);
        return one == other || dearer < Sampling.Half ? dearer : Sampling.Smaller;
    }
}
