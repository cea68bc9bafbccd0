using K7.Engine.Assets;

namespace K7.Packer.Art;

/// <summary>
/// Packs many sprites onto one sheet. Every sprite is surrounded by a copy of its own edge, so that a neighbour never
/// shines through when it is drawn between two pixels. Same sprites, same sheet; a few milliseconds for hundreds.
/// </summary>
public static class SheetBuilder
{
    /// <summary>Sprites are drawn this much finer than the game's screen of 1136 by 640 units.</summary>
    public const int PixelsPerUnit = 2;

    private const int Padding = 2;

    /// <param name="encode">How the sheet is kept, if not as a PNG file.</param>
    public static AtlasData Build(IReadOnlyCollection<Sprite> sprites, Func<Pixels, byte[]>? encode = null)
    {
        var ordered = sprites.OrderByDescending(s => s.Pixels.Height).ThenByDescending(s => s.Pixels.Width)
            .ThenBy(s => s.Name, StringComparer.Ordinal).ToArray();
        var (places, width, height) = Place(ordered);
        var sheet = Pixels.Empty(width, height);
        var rows = new SpriteData[ordered.Length];
        for (var i = 0; i < ordered.Length; i++)
        {
            var (s, (x, y)) = (ordered[i], places[i]);
            PutWithEdge(sheet, s.Pixels, x, y);
            rows[i] = new SpriteData(s.Name, x, y, s.Pixels.Width, s.Pixels.Height, s.Left * PixelsPerUnit, s.Top * PixelsPerUnit,
                s.Right * PixelsPerUnit, s.Bottom * PixelsPerUnit, PixelsPerUnit);
        }
        Array.Sort(rows, (a, b) => string.CompareOrdinal(a.Name, b.Name));
        return new AtlasData(rows, encode?.Invoke(sheet) ?? sheet.ToPng());
    }

    /// <summary>
    /// Lays the sprites, tallest first, each where the sky line is lowest. Tries a few widths and keeps the smallest sheet.
    /// </summary>
    private static ((int X, int Y)[] Places, int Width, int Height) Place(Sprite[] sprites)
    {
        var widest = sprites.Max(s => s.Pixels.Width) + 2 * Padding;
        var area = sprites.Sum(s => (long)(s.Pixels.Width + 2 * Padding) * (s.Pixels.Height + 2 * Padding));
        ((int, int)[] Places, int Width, int Height) best = default;
        for (var width = Math.Max(RoundUp(widest), RoundUp((int)(Math.Sqrt(area) * 0.8))); ; width += 64)
        {
            var (places, height) = Place(sprites, width);
            if (best.Places is null || (long)width * height < (long)best.Width * best.Height)
                best = (places, width, height);
            if (width > Math.Sqrt(area) * 1.4)
                return best;
        }
    }

    private static ((int, int)[] Places, int Height) Place(Sprite[] sprites, int width)
    {
        var sky = new int[width];
        var places = new (int, int)[sprites.Length];
        for (var i = 0; i < sprites.Length; i++)
        {
            var (w, h) = (sprites[i].Pixels.Width + 2 * Padding, sprites[i].Pixels.Height + 2 * Padding);
            var (bestX, bestY) = (0, int.MaxValue);
            for (var x = 0; x + w <= width; x++)
            {
                if (x > 0 && sky[x] == sky[x - 1])
                    continue;
                var y = 0;
                for (var k = x; k < x + w && y < bestY; k++)
                    y = Math.Max(y, sky[k]);
                if (y < bestY)
                    (bestX, bestY) = (x, y);
            }
            sky.AsSpan(bestX, w).Fill(bestY + h);
            places[i] = (bestX + Padding, bestY + Padding);
        }
        return (places, RoundUp(sky.Max()));
    }

    private static int RoundUp(int size) => (size + 3) & ~3;

    private static void PutWithEdge(Pixels sheet, Pixels sprite, int x, int y)
    {
        sheet.Put(sprite, x, y);
        Span<byte> target = sheet.Bytes;
        for (var row = y; row < y + sprite.Height; row++)
            for (var p = 1; p <= Padding; p++)
            {
                Pixel(target, sheet, x, row).CopyTo(Pixel(target, sheet, x - p, row));
                Pixel(target, sheet, x + sprite.Width - 1, row).CopyTo(Pixel(target, sheet, x + sprite.Width - 1 + p, row));
            }
        var line = (sprite.Width + 2 * Padding) * 4;
        for (var p = 1; p <= Padding; p++)
        {
            target.Slice((y * sheet.Width + x - Padding) * 4, line).CopyTo(target[(((y - p) * sheet.Width + x - Padding) * 4)..]);
            target.Slice(((y + sprite.Height - 1) * sheet.Width + x - Padding) * 4, line)
                .CopyTo(target[(((y + sprite.Height - 1 + p) * sheet.Width + x - Padding) * 4)..]);
        }
    }

    private static Span<byte> Pixel(Span<byte> pixels, Pixels sheet, int x, int y) => pixels.Slice((y * sheet.Width + x) * 4, 4);
}
