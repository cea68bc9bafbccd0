using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>A picture that the canvas draws into, and that can then be drawn like any other. It begins transparent.</summary>
public sealed class RenderTarget : IDisposable
{
    private readonly GraphicsDevice _device;

    private RenderTarget(GraphicsDevice device, int width, int height)
    {
        _device = device;
        Texture = new Texture(device, width, height, new byte[width * height * 4], TextureKind.Backdrop);
        Framebuffer = device.CreateFramebuffer(Texture.Id);
    }

    public Texture Texture { get; }

    internal uint Framebuffer { get; }

    public static RenderTarget Create(GamePlatform platform, int width, int height) => new(platform.Device, width, height);

    public void Dispose()
    {
        if (Texture.IsDisposed)
            return;
        _device.DeleteFramebuffer(Framebuffer);
        Texture.Dispose();
    }
}
