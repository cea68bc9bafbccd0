using System.Diagnostics;
using System.Numerics;

namespace K7.Engine.Graphics;

/// <summary>
/// What textures, shaders and the canvas need of the graphics card. It draws quads out of one vertex buffer; batching and
/// order are the canvas's work.
/// </summary>
internal abstract class GraphicsDevice : IDisposable
{
    /// <summary>As many as 16 bit indices reach.</summary>
    public const int MaxQuads = 65536 / 4;

    /// <summary>Pictures of so many bytes leave no room for those of the screen before.</summary>
    private const long Plenty = 160 << 20;

    private readonly Queue<uint> _dropped = [];

    protected GraphicsDevice() => Pictures = new PictureQueue(this);

    /// <summary>False when nobody will see the pixels, so that they needn't be made.</summary>
    public abstract bool ShowsPixels { get; }

    /// <summary>Those that live now.</summary>
    public HashSet<Texture> Textures { get; } = [];

    public PictureQueue Pictures { get; }

    /// <summary>
    /// For the moment between two screens: frees the pixels of the large pictures that neither this one nor the one before has
    /// wanted. They come back when they are wanted.
    /// </summary>
    public void PutAwayUnwanted()
    {
        foreach (var texture in Textures)
            if (texture.ScreensUnwanted++ >= 2 && texture.IsLarge)
                texture.PutAway();
    }

    /// <summary>
    /// For the moment at which a screen has asked for its pictures: frees those that were only wanted before, if there are many.
    /// </summary>
    public void MakeRoom()
    {
        if (Textures.Sum(texture => Pictures.Awaits(texture) ? texture.Size : texture.Bytes) < Plenty)
            return;
        foreach (var texture in Textures)
            if (texture is { ScreensUnwanted: > 0, IsLarge: true })
                texture.PutAway();
    }

    /// <summary>Whether any texture that was dropped still takes up its room.</summary>
    public bool HasDropped => _dropped.Count > 0;

    /// <summary>Nobody draws the texture any more. The driver takes its time to free a large one, and a screen leaves dozens.</summary>
    public void Drop(uint texture) => _dropped.Enqueue(texture);

    /// <summary>Frees what was dropped, as far as the time goes. True when nothing is left.</summary>
    public bool FreeDropped(TimeSpan limit)
    {
        var start = Stopwatch.GetTimestamp();
        while (_dropped.Count > 0 && Stopwatch.GetElapsedTime(start) < limit)
            DeleteTexture(_dropped.Dequeue());
        return _dropped.Count == 0;
    }

    /// <param name="pixels">
    /// Premultiplied, 4 bytes each, blue first; or 1 byte each for glyphs. Nothing makes only the room for them.
    /// </param>
    /// <param name="smallerCopies">So many get room, too, each half the size of the one before.</param>
    public abstract uint CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, TextureKind kind, int smallerCopies);

    /// <param name="copy">The number of the smaller copy, or 0 for the picture itself.</param>
    public abstract void UpdateTexture(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels, int copy = 0);
    protected abstract void DeleteTexture(uint texture);

    public abstract uint CreateFramebuffer(uint texture);
    public abstract void DeleteFramebuffer(uint framebuffer);

    /// <summary>Compiles a program and finds where its parameters are, or throws a <see cref="ShaderException"/>.</summary>
    public abstract uint CreateProgram(string name, string fragment, Span<ShaderParameter> parameters);
    public abstract void DeleteProgram(uint program);

    /// <summary>Directs what follows into a picture or, without one, into the window.</summary>
    public abstract void BeginPass(RenderTarget? target, int windowHeight, Rect viewport, in Matrix4x4 viewProjection);

    public abstract void Clear(Rect pixels, Color32 color);

    public abstract void SetScissor(Rect pixels);

    /// <summary>Hands over the vertices that the next <see cref="Draw"/> calls draw.</summary>
    public abstract void Upload(ReadOnlySpan<Vertex> vertices);

    /// <param name="blend">Nothing puts the colours in place of what was there.</param>
    public abstract void Draw(
        Texture texture, Sampling sampling, Shader? shader, BlendMode? blend, Texture? second, ReadOnlySpan<Vector4> values,
        int firstQuad, int quads);

    /// <summary>Says that large upright rectangles end here and tilted things follow, or the other way round.</summary>
    public virtual void EndList()
    {
    }

    /// <param name="hasTilted">Whether something large was drawn since the last list that is no upright rectangle.</param>
    public abstract void EndPass(bool hasTilted);

    public abstract void Dispose();
}
