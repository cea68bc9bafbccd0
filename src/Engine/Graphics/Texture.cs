using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// A picture in the graphics card's memory, 4 bytes a pixel. It stays smooth when it is drawn smaller. After its end it
/// draws nothing, so that whoever still holds it does no harm.
/// </summary>
public sealed class Texture : IDisposable
{
    private readonly GraphicsDevice _device;

    internal Texture(GraphicsDevice device, int width, int height, ReadOnlySpan<byte> rgba)
    {
        (_device, Width, Height) = (device, width, height);
        Id = device.CreateTexture(width, height, rgba);
        device.TextureCount++;
    }

    public int Width { get; }
    public int Height { get; }
    public bool IsDisposed { get; private set; }

    internal uint Id { get; }

    /// <summary>What the device was last told, and whether its smaller copies show the present picture.</summary>
    internal Sampling Sampling { get; set; } = Sampling.Linear;
    internal bool HasSmallerCopies { get; set; }

    /// <summary>False for sheets of glyphs: they are drawn at the size they were made for, and change too often.</summary>
    internal bool MayShrink { get; init; } = true;

    /// <summary>Uploads premultiplied RGBA pixels, from the top left corner. Main thread only.</summary>
    public static Texture FromPixels(GamePlatform platform, int width, int height, ReadOnlySpan<byte> rgba)
    {
        CheckSize(width, height, rgba);
        return new Texture(platform.Device, width, height, rgba);
    }

    public static Texture FromImage(GamePlatform platform, PixelImage image) =>
        FromPixels(platform, image.Width, image.Height, image.Rgba);

    /// <summary>Replaces a part of the picture.</summary>
    public void Update(int x, int y, int width, int height, ReadOnlySpan<byte> rgba)
    {
        CheckSize(width, height, rgba);
        if (x < 0 || y < 0 || x + width > Width || y + height > Height)
            throw new ArgumentException($"The part {x}, {y}, {width} x {height} leaves the picture of {Width} x {Height}.");
        if (IsDisposed)
            return;
        _device.UpdateTexture(this, x, y, width, height, rgba);
        HasSmallerCopies = false;
    }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        _device.DeleteTexture(Id);
        _device.TextureCount--;
    }

    private static void CheckSize(int width, int height, ReadOnlySpan<byte> rgba)
    {
        if (width <= 0 || height <= 0 || rgba.Length != width * height * 4)
            throw new ArgumentException($"{rgba.Length} bytes are no picture of {width} x {height} pixels.");
    }
}
