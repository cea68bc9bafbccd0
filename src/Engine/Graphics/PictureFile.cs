using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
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
            sizes[i] = Halve(sizes[i - 1]);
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

    /// <summary>
    /// Where four pixels make one exactly, this takes a tenth of the library's time, which was more than that of unpacking the file.
    /// </summary>
    private static unsafe SKBitmap Halve(SKBitmap picture)
    {
        var (width, height) = (picture.Width / 2, picture.Height / 2);
        if (picture.Width % 2 + picture.Height % 2 > 0)
            return Scale(picture, width, height, new SKSamplingOptions(SKFilterMode.Linear));
        var half = new SKBitmap(picture.Info.WithSize(width, height));
        for (var y = 0; y < height; y++)
        {
            // Two neighbours at once.
            var above = (ulong*)picture.GetAddress(0, 2 * y);
            var below = (ulong*)picture.GetAddress(0, 2 * y + 1);
            var to = (uint*)half.GetAddress(0, y);
            var x = 0;
            for (; x <= width - 4; x += 4)
                Vector256.Narrow(Mean(Vector256.Load(above + x), Vector256.Load(below + x)), Vector256<ulong>.Zero)
                    .GetLower().Store(to + x);
            for (; x < width; x++)
                to[x] = (uint)Mean(Vector256.CreateScalar(above[x]), Vector256.CreateScalar(below[x]))[0];
        }
        return half;

        // The colours of a pixel are added in pairs, so that no sum runs over into the next one.
        static Vector256<ulong> Mean(Vector256<ulong> above, Vector256<ulong> below)
        {
            var pairs = Vector256.Create(0x00ff00ff_00ff00fful);
            var (low, high) = ((above & pairs) + (below & pairs), ((above >> 8) & pairs) + ((below >> 8) & pairs));
            var half = Vector256.Create(0x00020002ul);
            low = ((low + (low >> 32) + half) >> 2) & Vector256.Create(0x00ff00fful);
            high = ((high + (high >> 32) + half) >> 2) & Vector256.Create(0x00ff00fful);
            return low | high << 8;
        }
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
