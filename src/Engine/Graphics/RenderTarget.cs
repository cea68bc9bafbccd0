using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>A picture that the canvas draws into, and that can then be drawn like any other.</summary>
public sealed class RenderTarget : IDisposable
{
    private RenderTarget(Texture texture) => Texture = texture;

    public Texture Texture { get; }

    public static RenderTarget Create(GamePlatform platform, int width, int height) => throw new NotImplementedException();

    public void Dispose() => Texture.Dispose();
}
