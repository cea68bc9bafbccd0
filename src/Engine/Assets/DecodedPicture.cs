using K7.Engine.Graphics;
using K7.Engine.Platform;
using SkiaSharp;

namespace K7.Engine.Assets;

/// <summary>
/// Pixels on their way to the graphics card. They lie outside the collected heap and are freed on arrival: a screen has tens of
/// megabytes of them, which would else wait there for the next full collection.
/// </summary>
internal sealed class DecodedPicture(SKBitmap pixels)
{
    /// <summary>Nothing when the bytes are no picture.</summary>
    public static DecodedPicture? Read(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec is not null && SKBitmap.Decode(codec, PixelImage.FormOf(codec)) is { } pixels ? new(pixels) : null;
    }

    /// <summary>Once only.</summary>
    public Texture Upload(GamePlatform platform)
    {
        using (pixels)
            return Texture.FromPixels(platform, pixels.Width, pixels.Height, pixels.GetPixelSpan());
    }
}
