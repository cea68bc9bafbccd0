using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// A picture in the graphics card's memory, 4 bytes a pixel. It stays smooth when it is drawn smaller. After its end it
/// draws nothing, so that whoever still holds it does no harm.
/// </summary>
public sealed class Texture : IDisposable
{
    private Texture(int width, int height) => (Width, Height) = (width, height);

    public int Width { get; }
    public int Height { get; }
    public bool IsDisposed { get; private set; }

    /// <summary>Uploads premultiplied RGBA pixels, from the top left corner. Main thread only.</summary>
    public static Texture FromPixels(GamePlatform platform, int width, int height, ReadOnlySpan<byte> rgba) =>
        throw new NotImplementedException();

    public static Texture FromImage(GamePlatform platform, PixelImage image) =>
        FromPixels(platform, image.Width, image.Height, image.Rgba);

    /// <summary>Replaces a part of the picture.</summary>
    public void Update(int x, int y, int width, int height, ReadOnlySpan<byte> rgba) => throw new NotImplementedException();

    public void Dispose() => IsDisposed = true;
}
