using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// A decoded picture in memory: premultiplied RGBA, 4 bytes a pixel, from the top left corner. Decoding needs no
/// window and may run on any thread; only <see cref="Texture.FromPixels"/> belongs to the main one.
/// </summary>
public sealed record PixelImage(int Width, int Height, byte[] Rgba)
{
    /// <summary>Reads a PNG, JPEG or WebP file; none when the bytes are no picture.</summary>
    public static PixelImage? Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null)
            return null;
        var info = FormOf(codec);
        var pixels = GC.AllocateUninitializedArray<byte>(info.BytesSize);
        unsafe
        {
            fixed (byte* p = pixels)
                if (codec.GetPixels(info, (nint)p) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    return null;
        }
        return new PixelImage(info.Width, info.Height, pixels);
    }

    internal static SKImageInfo FormOf(SKCodec file) =>
        new(file.Info.Width, file.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public void SavePng(string path)
    {
        using var file = File.Create(path);
        SavePng(file);
    }

    public unsafe void SavePng(Stream stream)
    {
        fixed (byte* p = Rgba)
        {
            using var pixmap = new SKPixmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)p);
            using var png = pixmap.Encode(SKEncodedImageFormat.Png, 100);
            png!.SaveTo(stream);
        }
    }
}
