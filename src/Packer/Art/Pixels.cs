using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>A drawn picture: premultiplied RGBA rows from top to bottom, four bytes a pixel.</summary>
public sealed record Pixels(int Width, int Height, byte[] Rgba)
{
    public static Pixels Empty(int width, int height) => new(width, height, new byte[width * height * 4]);

    /// <summary>Keeps every pixel. Costs some 30 ms for a megapixel.</summary>
    public byte[] ToPng() =>
        Encode(image => image.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 4)));

    /// <summary>For large pictures without fine lettering: a tenth of the size of a PNG file, in three times its time.</summary>
    public byte[] ToWebp(int quality = 85) => Encode(image => image.Encode(SKEncodedImageFormat.Webp, quality));

    /// <summary>For large pictures that nothing shines through: the game reads it in half the time of the above.</summary>
    public byte[] ToJpeg() => Encode(image => image.Encode(SKEncodedImageFormat.Jpeg, 92));

    /// <summary>Reads a picture file again.</summary>
    public static Pixels From(byte[] file)
    {
        using var image = SKImage.FromEncodedData(file);
        return VectorPainter.Paint(image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default));
    }

    internal unsafe SKImage ToImage()
    {
        fixed (byte* pixels = Rgba)
            return SKImage.FromPixelCopy(VectorPainter.Info(Width, Height), (nint)pixels, Width * 4);
    }

    /// <summary>Copies another picture into this one, as it is, without blending.</summary>
    public void Put(Pixels picture, int x, int y)
    {
        for (var row = 0; row < picture.Height; row++)
            picture.Rgba.AsSpan(row * picture.Width * 4, picture.Width * 4).CopyTo(Rgba.AsSpan(((y + row) * Width + x) * 4));
    }

    /// <summary>The picture without the empty rows and columns around what is drawn.</summary>
    public Pixels Trimmed()
    {
        var (left, top, right, bottom) = (Width, Height, 0, 0);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (Rgba[(y * Width + x) * 4 + 3] != 0)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), y + 1);
        if (right == 0)
            return this;
        var part = Empty(right - left, bottom - top);
        for (var y = top; y < bottom; y++)
            Rgba.AsSpan((y * Width + left) * 4, part.Width * 4).CopyTo(part.Rgba.AsSpan((y - top) * part.Width * 4));
        return part;
    }

    private unsafe byte[] Encode(Func<SKPixmap, SKData?> encode)
    {
        fixed (byte* pixels = Rgba)
        {
            using var image = new SKPixmap(VectorPainter.Info(Width, Height), (nint)pixels, Width * 4);
            using var data = encode(image) ?? throw new InvalidOperationException("No encoder for this kind of file.");
            return data.ToArray();
        }
    }
}
