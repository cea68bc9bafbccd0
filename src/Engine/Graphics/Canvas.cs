using System.Numerics;
using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// Draws quads and meshes with as few draw calls as possible: what follows each other with the same texture and material
/// becomes one. Everything is drawn in the order given. Allocates nothing once its buffers have grown to the scene.
/// </summary>
public sealed class Canvas
{
    internal Canvas(GamePlatform platform) { }

    /// <summary>Draw calls of the last shown frame.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>Quads of the last shown frame.</summary>
    public int QuadsDrawn { get; private set; }

    /// <summary>Starts drawing into a picture or, without one, into the window.</summary>
    /// <param name="viewport">In pixels from the target's top left corner.</param>
    /// <param name="viewProjection">From the vertices' space to -1..1, y up, for row vectors as System.Numerics builds it.</param>
    public void Begin(RenderTarget? target, Rect viewport, in Matrix4x4 viewProjection) => throw new NotImplementedException();

    /// <summary>Sends what was drawn since Begin to the graphics card.</summary>
    public void End() => throw new NotImplementedException();

    /// <summary>Fills the viewport.</summary>
    public void Clear(Color color) => throw new NotImplementedException();

    /// <summary>Draws only inside this rectangle, and inside the ones pushed before, until it is popped.</summary>
    public void PushScissor(Rect pixels) => throw new NotImplementedException();

    public void PopScissor() => throw new NotImplementedException();

    /// <summary>Draws one quad: bottom left, top left, top right, bottom right, or any other way round.</summary>
    public void Quad(Texture texture, Material? material, ReadOnlySpan<Vertex> four) =>
        four[..4].CopyTo(Reserve(texture, material, 1));

    /// <summary>Room for quads right in the batch, 4 vertices each. Fill it before the next call.</summary>
    public Span<Vertex> Reserve(Texture texture, Material? material, int quads) => throw new NotImplementedException();

    /// <summary>Draws triangles, three indices each.</summary>
    public void Mesh(Texture texture, Material? material, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices) =>
        throw new NotImplementedException();

    internal void EndFrame() { }
}
