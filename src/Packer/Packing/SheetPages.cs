using K7.Packer.Art;

namespace K7.Packer.Packing;

/// <summary>
/// Spreads a sheet's sprites over pages that are small enough to reach the graphics card within a frame. The small ones stay
/// together, as a screen draws many of those in one go.
/// </summary>
public static class SheetPages
{
    private const int PagePixels = 900_000;

    public static byte[] Pack(IEnumerable<Sprite> sprites)
    {
        var pages = new List<List<Sprite>>();
        foreach (var sprite in sprites.OrderBy(AreaOf).ThenBy(sprite => sprite.Name, StringComparer.Ordinal))
            if (pages is [.., var last] && last.Sum(AreaOf) + AreaOf(sprite) <= PagePixels)
                last.Add(sprite);
            else
                pages.Add([sprite]);
        return [.. pages.SelectMany(page => SheetBuilder.Build(page).ToBytes())];
    }

    private static int AreaOf(Sprite sprite) => sprite.Pixels.Width * sprite.Pixels.Height;
}
