using K7.Engine.Graphics;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// A drawn picture: rows from top to bottom, four bytes a pixel, premultiplied. The colours have the order in which the machine
/// draws fastest; the opacity comes last.
/// </summary>
public sealed record Pixels(int Width, int Height, byte[] Bytes)
{
    public static Pixels Empty(int width, int height) => new(width, height, new byte[width * height * 4]);

    /// <summary>Keeps every pixel. Costs some 30 ms for a megapixel.</summary>
    public byte[] ToPng() => Encode(Bytes, SKImageInfo.PlatformColorType, Png);

    /// <summary>
    /// For large pictures: a tenth of the size of a PNG file, in half its time. What isn't full has its shape kept apart.
    /// </summary>
    public byte[] ToPhoto()
    {
        var colours = Encode(Bytes, SKImageInfo.PlatformColorType, image => image.Encode(SKEncodedImageFormat.Jpeg, 92));
        var shape = new byte[Width * Height];
        for (var i = 0; i < shape.Length; i++)
            shape[i] = Bytes[i * 4 + 3];
        return shape.AsSpan().ContainsAnyExcept((byte)255)
            ? CutOutFile.Join(colours, Encode(shape, SKColorType.Gray8, Png))
            : colours;
    }

    /// <summary>Keeps every pixel, too. For pictures side by side that differ little: half the size of a PNG file.</summary>
    public byte[] ToWebp() => Encode(Bytes, SKImageInfo.PlatformColorType,
        image => image.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 75)));

    /// <summary>Reads a picture file again.</summary>
    public static Pixels From(byte[] file)
    {
        using var image = SKImage.FromEncodedData(file);
        return VectorPainter.Paint(image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default));
    }

    internal unsafe SKImage ToImage()
    {
        fixed (byte* pixels = Bytes)
            return SKImage.FromPixelCopy(VectorPainter.Info(Width, Height), (nint)pixels, Width * 4);
    }

    /// <summary>Copies another picture into this one, as it is, without blending.</summary>
    public void Put(Pixels picture, int x, int y)
    {
        for (var row = 0; row < picture.Height; row++)
            picture.Bytes.AsSpan(row * picture.Width * 4, picture.Width * 4).CopyTo(Bytes.AsSpan(((y + row) * Width + x) * 4));
    }

    public Pixels Part(SKRectI at)
    {
        var part = Empty(at.Width, at.Height);
        for (var y = 0; y < at.Height; y++)
            Bytes.AsSpan(((at.Top + y) * Width + at.Left) * 4, at.Width * 4).CopyTo(part.Bytes.AsSpan(y * at.Width * 4));
        return part;
    }

    /// <summary>The smallest part outside which another picture of the same size is the same; empty for the same picture.</summary>
    public SKRectI Differences(Pixels other)
    {
        var place = SKRectI.Empty;
        for (var y = 0; y < Height; y++)
        {
            ReadOnlySpan<byte> row = Bytes.AsSpan(y * Width * 4, Width * 4), its = other.Bytes.AsSpan(y * Width * 4, Width * 4);
            var same = row.CommonPrefixLength(its) / 4;
            if (same == Width)
                continue;
            var right = Width;
            while (row.Slice(right * 4 - 4, 4).SequenceEqual(its.Slice(right * 4 - 4, 4)))
                right--;
            var line = new SKRectI(same, y, right, y + 1);
            place = place.IsEmpty ? line : SKRectI.Union(place, line);
        }
        return place;
    }

    /// <summary>The picture without the empty rows and columns around what is drawn.</summary>
    public Pixels Trimmed()
    {
        var (left, top, right, bottom) = (Width, Height, 0, 0);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (Bytes[(y * Width + x) * 4 + 3] != 0)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), y + 1);
        if (right == 0)
            return this;
        var part = Empty(right - left, bottom - top);
        for (var y = top; y < bottom; y++)
            Bytes.AsSpan((y * Width + left) * 4, part.Width * 4).CopyTo(part.Bytes.AsSpan((y - top) * part.Width * 4));
        return part;
    }

    private static SKData? Png(SKPixmap image) =>
        image.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 3));

    private unsafe byte[] Encode(byte[] pixels, SKColorType form, Func<SKPixmap, SKData?> encode)
    {
        fixed (byte* start = pixels)
        {
            using var image = new SKPixmap(new SKImageInfo(Width, Height, form, SKAlphaType.Premul), (nint)start);
            using var data = encode(image) ?? throw new InvalidOperationException("No encoder for this kind of file.");
            return data.ToArray();
        }
    }
}
