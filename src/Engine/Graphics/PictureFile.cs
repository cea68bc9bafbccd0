using System.Runtime.InteropServices;
using SkiaSharp;

namespace K7.Engine.Graphics;

/// <summary>
/// A PNG, JPEG or WebP picture or a <see cref="CutOutFile"/> that is still packed, and so a small part of what its pixels take.
/// </summary>
public sealed class PictureFile
{
    /// <summary>What any graphics card takes.</summary>
    private const int LongestSide = 8192;

    private const int MostForeignPixels = 2048 * 2048;

    private readonly ReadOnlyMemory<byte> _bytes, _shape;

    private PictureFile(ReadOnlyMemory<byte> bytes, ReadOnlyMemory<byte> shape, SKImageInfo info) =>
        (_bytes, _shape, Width, Height, IsOpaque) = (bytes, shape, info.Width, info.Height, info.IsOpaque && shape.IsEmpty);

    public int Width { get; }
    public int Height { get; }

    internal bool IsOpaque { get; }

    /// <summary>Reads no more than the size; nothing when the bytes are no picture.</summary>
    public static PictureFile? Read(ReadOnlyMemory<byte> bytes)
    {
        if (CutOutFile.TryOpen(bytes, out var colours, out var shape))
            bytes = colours;
        using var data = SKData.CreateCopy(bytes.Span);
        using var codec = SKCodec.Create(data);
        return codec?.Info is { Width: <= LongestSide, Height: <= LongestSide } info ? new(bytes, shape, info) : null;
    }

    /// <summary>The same for a file from outside. It must not take up all memory: a very large picture is none, either.</summary>
    public static PictureFile? ReadForeign(ReadOnlyMemory<byte> bytes) =>
        Read(bytes) is { } file && file.Width * file.Height <= MostForeignPixels ? file : null;

    /// <summary>
    /// On any thread: the picture, and then so many copies, each half the size of the one before. They lie outside the collected
    /// heap, where a screen's tens of megabytes would wait for the next full collection. A damaged picture comes out empty.
    /// </summary>
    public SKBitmap[] Unpack(int smallerCopies)
    {
        var sizes = new SKBitmap[1 + smallerCopies];
        sizes[0] = Unpack(_bytes, SKColorType.Bgra8888);
        if (!_shape.IsEmpty)
            CutOut(sizes[0]);
        for (var i = 1; i < sizes.Length; i++)
            sizes[i] = Scale(sizes[i - 1], Width >> i, Height >> i, new SKSamplingOptions(SKFilterMode.Linear));
        return sizes;
    }

    /// <summary>The library's own way copies the picture first, and keeps the copy until the next full collection.</summary>
    internal static SKBitmap Scale(SKBitmap picture, int width, int height, SKSamplingOptions sampling)
    {
        var scaled = new SKBitmap(picture.Info.WithSize(width, height));
        using var from = picture.PeekPixels();
        using var to = scaled.PeekPixels();
        from.ScalePixels(to, sampling);
        return scaled;
    }

    private SKBitmap Unpack(ReadOnlyMemory<byte> file, SKColorType form)
    {
        using var data = SKData.CreateCopy(file.Span);
        using var codec = SKCodec.Create(data);
        var picture = new SKBitmap(new SKImageInfo(Width, Height, form, SKAlphaType.Premul));
        if (codec?.Info.Size != picture.Info.Size
            || codec.GetPixels(picture.Info, picture.GetPixels()) is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
            picture.Erase(SKColors.Empty);
        return picture;
    }

    /// <summary>Leaves of the colours what the shape shows. Those at its edge are softened already.</summary>
    private void CutOut(SKBitmap picture)
    {
        using var shape = Unpack(_shape, SKColorType.Gray8);
        var shown = shape.GetPixelSpan();
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = shown[i] switch
            {
                0 => 0,
                255 => pixels[i],
                var part => Part(pixels[i], part),
            };

        static uint Part(uint pixel, uint part) => Math.Min(pixel & 255, part) | Math.Min((pixel >> 8) & 255, part) << 8
            | Math.Min((pixel >> 16) & 255, part) << 16 | part << 24;
    }
}
