/*
 * Stands in for a graphics card by handing out numbers for what is created and ignoring the rest,
 * while the bookkeeping inherited from the base class, such as the queue of dropped textures,
 * still runs.
 */
using System.Numerics;

namespace K7.Engine.Graphics;

/// <summary>No graphics card: everything succeeds and nothing is drawn.</summary>
internal sealed class HeadlessDevice : GraphicsDevice
{
    /// <summary>
    /// Textures, framebuffers and programs share this counter, so their numbers don't collide; the
    /// first is 1, as it is raised before use.
    /// </summary>
    private uint _lastId;

    public override bool ShowsPixels => false;

    public override uint CreateTexture(int width, int height, ReadOnlySpan<byte> pixels, TextureKind kind, int smallerCopies) =>
        ++_lastId;
    public override void UpdateTexture(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels, int copy = 0) { }
    protected override void DeleteTexture(uint texture) { }
    public override uint CreateFramebuffer(uint texture) => ++_lastId;
    public override void DeleteFramebuffer(uint framebuffer) { }
    /// <summary>
    /// Compiles nothing, so a faulty shader throws no exception here, and the parameters stay as
    /// the caller passed them.
    /// </summary>
    public override uint CreateProgram(string name, string fragment, Span<ShaderParameter> parameters) => ++_lastId;
    public override void DeleteProgram(uint program) { }
    public override void BeginPass(RenderTarget? target, int windowHeight, Rect viewport, in Matrix4x4 viewProjection) { }
    public override void Clear(Rect pixels, Color32 color) { }
    public override void SetScissor(Rect pixels) { }
    public override void Upload(ReadOnlySpan<Vertex> vertices) { }
    public override void Draw(
        Texture texture, Sampling sampling, Shader? shader, BlendMode? blend, Texture? second, ReadOnlySpan<Vector4> values,
        int firstQuad, int quads)
    { }
    public override void EndPass(bool hasTilted) { }
    public override void Dispose() { }
}
