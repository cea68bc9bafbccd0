using K7.Engine.Graphics;
using K7.Engine.Platform;
using SkiaSharp;

namespace K7.Engine.Assets;

/// <summary>
/// Pixels on their way to the graphics card. They lie outside the collected heap and are freed on arrival: a screen has tens of
/// megabytes of them, which would else wait there for the next full collection.
/// </summary>
internal sealed class DecodedPicture(int width, int height, SKBitmap? pixels)
{
    /// <summary>Nothing when the bytes are no picture.</summary>
    public static DecodedPicture? Read(ReadOnlySpan<byte> file, bool withPixels)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null)
            return null;
        var form = PixelImage.FormOf(codec);
        if (!withPixels)
            return new(form.Width, form.Height, null);
        return SKBitmap.Decode(codec, form) is { } pixels ? new(form.Width, form.Height, pixels) : null;
    }

    /// <summary>Once only.</summary>
    public Texture Upload(GamePlatform platform)
    {
        if (pixels is null)
            return new Texture(platform.Device, width, height, []);
        using (pixels)
            return Texture.FromPixels(platform, width, height, pixels.GetPixelSpan());
    }
}
