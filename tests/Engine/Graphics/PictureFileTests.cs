using K7.Engine.Graphics;

namespace K7.Engine.Tests.Graphics;

public sealed class PictureFileTests
{
    [Fact]
    public void A_smaller_copy_has_the_mean_of_four_pixels_in_place_of_each_four()
    {
        const int width = 14, height = 6;
        var pixels = new byte[width * height * 4];
        new Random(1).NextBytes(pixels);
        for (var alpha = 3; alpha < pixels.Length; alpha += 4)
            pixels[alpha] = byte.MaxValue;
        using var file = new MemoryStream();
        new PixelImage(width, height, pixels).SavePng(file);

        var sizes = PictureFile.Read(file.ToArray())!.Unpack(2);

        Assert.Equal([(14, 6), (7, 3), (3, 1)], sizes.Select(size => (size.Width, size.Height)));
        for (var y = 0; y < height / 2; y++)
            for (var x = 0; x < width / 2; x++)
            {
                var colour = sizes[1].GetPixel(x, y);
                Assert.Equal((Mean(0), Mean(1), Mean(2), 255), (colour.Red, colour.Green, colour.Blue, colour.Alpha));

                int Mean(int channel) => (At(channel, 0, 0) + At(channel, 1, 0) + At(channel, 0, 1) + At(channel, 1, 1) + 2) / 4;

                int At(int channel, int right, int down) => pixels[((2 * y + down) * width + 2 * x + right) * 4 + channel];
            }
        Array.ForEach(sizes, size => size.Dispose());
    }
}
