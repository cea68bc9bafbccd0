using K7.Engine.Assets;
using K7.Packer.Art;
using K7.Packer.Packing;
using SkiaSharp;

namespace K7.Packer.Tests.Art;

public class SheetBuilderTests
{
    [Fact]
    public void Sprites_keep_their_pixels_and_are_surrounded_by_their_own_edge()
    {
        var sprites =
            Enumerable.Range(1, 40).Select(i => Plain($"s{i:00}", 3 + i * 7 % 50, 2 + i * 13 % 41, (byte)(i * 6))).ToArray();

        var atlas = AtlasData.PagesOf(SheetBuilder.Build(sprites).ToBytes()).Single();
        using var image = SKBitmap.Decode(atlas.Image);

        Assert.Equal(40, atlas.Sprites.Length);
        foreach (var (sprite, place) in sprites.Zip(atlas.Sprites))
        {
            Assert.Equal((sprite.Name, sprite.Pixels.Width, sprite.Pixels.Height), (place.Name, place.Width, place.Height));
            for (var y = place.Y - 2; y < place.Y + place.Height + 2; y++)
                for (var x = place.X - 2; x < place.X + place.Width + 2; x++)
                    Assert.Equal(sprite.Pixels.Bytes[0], image.GetPixel(x, y).Red);
        }
    }

    [Fact]
    public void Borders_are_given_in_units_and_stored_in_pixels()
    {
        var atlas = SheetBuilder.Build([Plain("frame", 40, 40, 200) with { Left = 5, Top = 6, Right = 7, Bottom = 8 }]);

        var frame = Assert.Single(atlas.Sprites);
        Assert.Equal((10, 12, 14, 16, 2f), (frame.Left, frame.Top, frame.Right, frame.Bottom, frame.PixelsPerUnit));
    }

    [Fact]
    public void Large_sprites_go_to_later_pages_and_the_small_ones_stay_together()
    {
        var pages = AtlasData.PagesOf(SheetPages.Pack(
            [Plain("wall", 2000, 600, 1), Plain("dot", 4, 4, 2), Plain("door", 1000, 895, 3), Plain("knob", 90, 90, 4)]));

        Assert.Equal(["dot knob", "door", "wall"], pages.Select(page => string.Join(' ', page.Sprites.Select(s => s.Name))));
    }

    private static Sprite Plain(string name, int width, int height, byte tone)
    {
        var pixels = Pixels.Empty(width, height);
        for (var i = 0; i < pixels.Bytes.Length; i++)
            pixels.Bytes[i] = i % 4 == 3 ? (byte)255 : tone;
        return new Sprite(name, pixels);
    }
}
