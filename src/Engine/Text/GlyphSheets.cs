using K7.Engine.Graphics;
using K7.Engine.Platform;
using SkiaSharp;

namespace K7.Engine.Text;

/// <summary>
/// Every glyph that has been drawn, each at the size, place between two pixels and outline that it was needed with. They lie
/// in rows on a few large textures, so that a screen's texts need one or two draw calls. When all sheets are full they are
/// begun anew, and texts find their glyphs again at their next drawing.
/// </summary>
internal sealed class GlyphSheets(GamePlatform platform) : IDisposable
{
    private const int SheetSize = 1024, MaxSheets = 8;

    /// <summary>Sizes are rounded to quarters of a pixel: finer would only fill the sheets.</summary>
    private const float Steps = 4;

    /// <summary>An outline thicker than this part of the type leaves only specks of a letter's inside.</summary>
    private const float Rim = 0.15f;

    private readonly record struct Key(Face Face, uint Glyph, ushort Size, ushort Outline, byte Phase);

    private readonly Dictionary<Key, GlyphPicture> _pictures = [];
    private readonly List<Texture> _sheets = [];
    private readonly List<Texture> _retired = [];
    private int _x, _y, _rowHeight;
    private byte[] _pixels = new byte[64 * 64];

    /// <summary>Grows when the sheets are begun anew; pictures found before are then void.</summary>
    public int Generation { get; private set; }

    /// <param name="outline">How far the glyph is thickened on all sides, in pixels; 0 for the letter itself.</param>
    /// <param name="phase">How far right of a whole pixel it stands, from 0 to below 1.</param>
    public GlyphPicture Find(Face face, uint glyph, float pixelSize, float outline, float phase)
    {
        var key = new Key(
            face, glyph, (ushort)MathF.Round(pixelSize * Steps), (ushort)MathF.Round(outline * Steps), (byte)(phase * Steps));
        if (!_pictures.TryGetValue(key, out var picture))
            _pictures[key] = picture = Draw(key);
        return picture;
    }

    private GlyphPicture Draw(Key key)
    {
        using var path = key.Face.Outline(key.Glyph, key.Size / Steps);
        if (path is null)
            return default;
        var outline = key.Outline / Steps;
        var bounds = path.TightBounds;
        bounds.Inflate(outline, outline);
        bounds.Offset(key.Phase / Steps, 0);
        // One transparent pixel all around keeps neighbours out when the glyph is drawn between pixels.
        var left = (int)MathF.Floor(bounds.Left) - 1;
        var top = (int)MathF.Floor(bounds.Top) - 1;
        var width = (int)MathF.Ceiling(bounds.Right) + 1 - left;
        var height = (int)MathF.Ceiling(bounds.Bottom) + 1 - top;
        if (width > SheetSize || height > SheetSize)
            return default;

        var sheet = FindRoom(width, height, out var x, out var y);
        if (platform.Device.ShowsPixels)
        {
            var pixels = Rasterize(path, outline, key.Phase / Steps - left, -top, width, height);
            if (key.Outline > key.Size * Rim)
                FillInside(pixels, width, height);
            sheet.Update(x, y, width, height, pixels);
        }
        return new GlyphPicture(sheet, (short)x, (short)y, (short)width, (short)height, (short)left, (short)top);
    }

    private unsafe Span<byte> Rasterize(SKPath path, float outline, float x, float y, int width, int height)
    {
        var length = width * height;
        if (_pixels.Length < length)
            _pixels = new byte[length * 2];
        Array.Clear(_pixels, 0, length);
        fixed (byte* pixels = _pixels)
        {
            var format = new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul);
            using var surface = SKSurface.Create(format, (nint)pixels, width);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            if (outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = outline * 2;
                paint.StrokeJoin = SKStrokeJoin.Round;
            }
            surface.Canvas.Translate(x, y);
            surface.Canvas.DrawPath(path, paint);
            surface.Flush();
        }
        return _pixels.AsSpan(0, length);
    }

    /// <summary>Fills what has ink on all four sides.</summary>
    private static void FillInside(Span<byte> pixels, int width, int height)
    {
        var (highest, lowest) = (new int[width], new int[width]);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                if (pixels[y * width + x] == byte.MaxValue)
                    (highest[x], lowest[x]) = (highest[x] == 0 ? y : highest[x], y);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(y * width, width);
            for (var (x, last) = (row.IndexOf(byte.MaxValue) + 1, row.LastIndexOf(byte.MaxValue)); x < last; x++)
                if (y > highest[x] && y < lowest[x])
                    row[x] = byte.MaxValue;
        }
    }

    private Texture FindRoom(int width, int height, out int x, out int y)
    {
        if (_sheets.Count > 0 && _x + width > SheetSize)
            (_x, _y, _rowHeight) = (0, _y + _rowHeight, 0);
        if (_sheets.Count == 0 || _y + height > SheetSize)
        {
            if (_sheets.Count == MaxSheets)
                BeginAnew();
            var empty = new byte[SheetSize * SheetSize];
            _sheets.Add(new Texture(platform.Device, SheetSize, SheetSize, empty, TextureKind.Glyphs));
            (_x, _y, _rowHeight) = (0, 0, 0);
        }
        (x, y) = (_x, _y);
        _x += width;
        _rowHeight = Math.Max(_rowHeight, height);
        return _sheets[^1];
    }

    private void BeginAnew()
    {
        // The canvas may still hold quads of the present frame that show the old sheets: they stay until the next time.
        foreach (var sheet in _retired)
            sheet.Dispose();
        _retired.Clear();
        _retired.AddRange(_sheets);
        _sheets.Clear();
        _pictures.Clear();
        Generation++;
    }

    public void Dispose()
    {
        foreach (var sheet in _sheets.Concat(_retired))
            sheet.Dispose();
    }
}
