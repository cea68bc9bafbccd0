using System.Numerics;
using System.Runtime.CompilerServices;
using K7.Engine.Platform;

namespace K7.Engine.Graphics;

/// <summary>
/// Draws quads and meshes with as few draw calls as possible. What is drawn looks as if it were drawn in the order given;
/// behind that, quads of the same texture and material become one call, also across others between them that they don't
/// touch. So a list of buttons costs two calls, one for the frames and one for the letters. Allocates nothing once its
/// buffers have grown to the scene.
/// </summary>
public sealed class Canvas
{
    // A run: quads that were drawn one after the other with the same texture, material and scissor.
    private struct Run
    {
        public Texture Texture;
        public int Look;
        public Rect Clip;
        public int First, Quads;
        public Sampling Sampling;
        public bool IsLarge, IsTilted, IsCover;
        public Rect Bounds;
        public int Next;
    }

    // Runs that are drawn together.
    private struct Batch
    {
        public int FirstRun, LastRun;
        public int Runs, Quads;
        public Sampling Sampling;
        public bool IsLarge, IsTilted, IsCover;
        public float LargeArea;
        public Rect Bounds;
    }

    // A material as it was when something was drawn with it.
    private struct Look
    {
        public Material? Material;
        public int Version;
        public Shader? Shader;
        public BlendMode Blend;
        public Texture? Second;
        public int FirstValue;
    }

    /// <summary>How many batches back a run looks for one to join; more finds little and costs more.</summary>
    private const int LookBack = 40;

    /// <summary>A quad of more pixels costs what its area costs, and is sampled as it needs itself.</summary>
    private const int LargeArea = 8_000;

    /// <summary>
    /// How many texels may fall on a pixel before smaller copies are sampled, squared: a little more than two along a side. Right
    /// there the copies would have no say yet, and cost three times as much.
    /// </summary>
    private const float MostTexels = 2.3f * 2.3f;

    /// <summary>What is drawn together comes from one copy if its sizes, squared, differ by no more: a figure with all its parts.</summary>
    private const float OneSize = 2;

    private readonly GamePlatform _platform;
    private readonly Vertex[] _drawn = GC.AllocateUninitializedArray<Vertex>(GraphicsDevice.MaxQuads * 4, pinned: true);
    private readonly Vertex[] _ordered = GC.AllocateUninitializedArray<Vertex>(GraphicsDevice.MaxQuads * 4, pinned: true);
    private Run[] _runs = new Run[64];
    private Batch[] _batches = new Batch[64];
    private Look[] _looks = new Look[16];
    private Vector4[] _values = new Vector4[64];
    private Rect[] _clips = new Rect[8];
    private int _quadCount, _runCount, _batchCount, _lookCount, _valueCount, _clipCount;

    // The pass: whether one is open, and how its vertices fall onto pixels. A pass is flat when x and y go to pixels by
    // a scale and an offset each. A turned or perspective camera's vertices are projected one by one.
    private bool _open, _flat;
    private Matrix4x4 _toPixels;
    private Vector2 _pixelScale, _pixelOffset;

    // What the device has on its list: whether any of it is tilted, and how many pixels the large upright quads have.
    private bool _hasTilted;
    private float _uprightArea;

    private Texture? _runTexture;
    private Material? _runMaterial;
    private int _runVersion;

    // The quads that were handed out last are faded once they have been filled in.
    private SoftEdge _softEdge;
    private int _quadsToFade;

    private int _drawCalls, _quadsDrawn;

    internal Canvas(GamePlatform platform) => _platform = platform;

    /// <summary>Draw calls of the last shown frame.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>Quads of the last shown frame, without those of runs that lay outside the picture.</summary>
    public int QuadsDrawn { get; private set; }

    /// <summary>Whether the last pass hides all that was in its viewport before.</summary>
    public bool HidesBelow { get; private set; }

    private GraphicsDevice Device => _platform.Device;

    /// <summary>Starts drawing into a picture or, without one, into the window.</summary>
    /// <param name="viewport">In pixels from the target's top left corner.</param>
    /// <param name="viewProjection">
    /// From the vertices' space to -1..1, y up, for row vectors as System.Numerics builds it.
    /// </param>
    public void Begin(RenderTarget? target, Rect viewport, in Matrix4x4 viewProjection)
    {
        if (_open)
            throw new InvalidOperationException("The canvas is already drawing: End comes before the next Begin.");
        _open = true;
        HidesBelow = _hasTilted = false;
        _uprightArea = 0;
        viewport = Whole(viewport);
        _clips[0] = viewport;
        _clipCount = 1;

        ref readonly var m = ref viewProjection;
        _flat = m is { M12: 0, M21: 0, M31: 0, M32: 0, M14: 0, M24: 0, M34: 0, M44: 1 };
        _toPixels = m * Matrix4x4.CreateScale(viewport.Width / 2, -viewport.Height / 2, 1)
            * Matrix4x4.CreateTranslation(viewport.X + viewport.Width / 2, viewport.Y + viewport.Height / 2, 0);
        _pixelScale = _flat ? new Vector2(_toPixels.M11, _toPixels.M22) : Vector2.One;
        _pixelOffset = _flat ? new Vector2(_toPixels.M41, _toPixels.M42) : Vector2.Zero;

        Device.BeginPass(target, _platform.PixelHeight, viewport, viewProjection);
    }

    /// <summary>Sends what was drawn since Begin to the graphics card.</summary>
    public void End()
    {
        Flush();
        Device.EndPass(_hasTilted);
        _softEdge = default;
        _open = false;
    }

    /// <summary>Where a point of the open pass falls, in pixels from the target's top left corner.</summary>
    public Vector2 PixelOf(Vector3 point)
    {
        var at = Vector4.Transform(point, _toPixels);
        return new Vector2(at.X, at.Y) / at.W;
    }

    /// <summary>Fills the viewport, or the scissor's part of it.</summary>
    public void Clear(Color color)
    {
        Flush();
        Device.Clear(_clips[_clipCount - 1], color.Premultiplied);
        HidesBelow |= color.A >= 1 && _clips[_clipCount - 1] == _clips[0];
    }

    /// <summary>Draws only inside this rectangle, and inside the ones pushed before, until it is popped.</summary>
    public void PushScissor(Rect pixels)
    {
        if (_clipCount == _clips.Length)
            Array.Resize(ref _clips, _clipCount * 2);
        _clips[_clipCount] = Whole(pixels).Intersect(_clips[_clipCount - 1]);
        _clipCount++;
        _runTexture = null;
    }

    public void PopScissor()
    {
        if (_clipCount <= 1)
            throw new InvalidOperationException("There is no scissor to pop.");
        _clipCount--;
        _runTexture = null;
    }

    /// <summary>Lets what is drawn from now on fade towards the sides of a window; one without a width ends that.</summary>
    public void SetSoftEdge(in SoftEdge edge)
    {
        Fade();
        _softEdge = edge;
    }

    /// <summary>
    /// The point next to this one where four pixels of the screen meet. Pictures whose corners lie on such points stay
    /// sharp. Under a turned or perspective camera the point stays where it is.
    /// </summary>
    public Vector2 SnapToPixels(Vector2 point)
    {
        if (!_flat)
            return point;
        var pixels = point * _pixelScale + _pixelOffset;
        return (new Vector2(MathF.Round(pixels.X), MathF.Round(pixels.Y)) - _pixelOffset) / _pixelScale;
    }

    /// <summary>
    /// Whether a space, drawn through this matrix, has its axes on the screen's and this many pixels to a unit.
    /// </summary>
    internal bool ShowsPixelForPixel(in Matrix4x4 world, float pixelsPerUnit)
    {
        const float tolerance = 0.001f;
        return _flat && world.M12 == 0 && world.M21 == 0
            && Math.Abs(world.M11 * _pixelScale.X - pixelsPerUnit) < pixelsPerUnit * tolerance
            && Math.Abs(world.M22 * -_pixelScale.Y - pixelsPerUnit) < pixelsPerUnit * tolerance;
    }

    /// <summary>Draws one quad, its corners in order around it.</summary>
    public void Quad(Texture texture, Material? material, ReadOnlySpan<Vertex> four) =>
        four[..4].CopyTo(Reserve(texture, material, 1));

    /// <summary>Room for quads right in the batch, 4 vertices each. Fill it before the next call.</summary>
    public Span<Vertex> Reserve(Texture texture, Material? material, int quads)
    {
        Fade();
        if (_quadCount + quads > GraphicsDevice.MaxQuads)
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThan(quads, GraphicsDevice.MaxQuads);
            Flush();
        }
        if (texture != _runTexture || material != _runMaterial || material is not null && material.Version != _runVersion)
            StartRun(texture, material);
        _runs[_runCount - 1].Quads += quads;
        var room = _drawn.AsSpan(_quadCount * 4, quads * 4);
        _quadCount += quads;
        if (_softEdge.Width != default)
            _quadsToFade = quads;
        return room;
    }

    internal void EndFrame()
    {
        (DrawCalls, QuadsDrawn) = (_drawCalls, _quadsDrawn);
        _drawCalls = _quadsDrawn = 0;
    }

    private void Fade()
    {
        if (_quadsToFade == 0)
            return;
        var room = _drawn.AsSpan((_quadCount - _quadsToFade) * 4);
        var plain = _ordered.AsSpan(0, _quadsToFade * 4);
        room[..plain.Length].CopyTo(plain);
        var more = _softEdge.Fade(plain, room) - _quadsToFade;
        _runs[_runCount - 1].Quads += more;
        _quadCount += more;
        _quadsToFade = 0;
    }

    private void StartRun(Texture texture, Material? material)
    {
        if (!_open)
            throw new InvalidOperationException("The canvas draws only between Begin and End.");
        if (_runCount == _runs.Length)
            Array.Resize(ref _runs, _runCount * 2);
        _runs[_runCount++] = new Run
        {
            Texture = texture,
            Look = FindLook(material),
            Clip = _clips[_clipCount - 1],
            First = _quadCount,
        };
        (_runTexture, _runMaterial, _runVersion) = (texture, material, material?.Version ?? 0);
    }

    private int FindLook(Material? material)
    {
        var version = material?.Version ?? 0;
        for (var i = _lookCount - 1; i >= 0; i--)
            if (_looks[i].Material == material && _looks[i].Version == version)
                return i;

        if (_lookCount == _looks.Length)
            Array.Resize(ref _looks, _lookCount * 2);
        _looks[_lookCount] = new Look
        {
            Material = material,
            Version = version,
            FirstValue = _valueCount,
            Shader = material?.Shader,
            Blend = material?.Blend ?? BlendMode.Normal,
            Second = material?.SecondTexture,
        };
        if (material?.Shader is { } shader)
        {
            while (_valueCount + shader.Parameters.Length > _values.Length)
                Array.Resize(ref _values, _values.Length * 2);
            foreach (ref readonly var parameter in shader.Parameters)
                _values[_valueCount++] = material.GetVector(parameter.Name);
        }
        return _lookCount++;
    }

    /// <summary>Turns the runs into batches and draws them.</summary>
    private void Flush()
    {
        Fade();
        if (_runCount > 0)
        {
            var seen = _flat ? _drawn : Project();
            var inOrder = true;
            var last = -1;
            for (int i = 0, drawn = _runCount; i < drawn; i++)
                for (var piece = i; piece >= 0;)
                {
                    var rest = SplitOff(piece, seen);
                    var isSeen = Measure(ref _runs[piece], seen);
                    if (isSeen && FindCover(last, piece, seen) is >= 0 and var cover)
                    {
                        // What lies below costs as much as what lies above, and nobody would see it.
                        _batchCount = 0;
                        inOrder = false;
                        HidesBelow = _runs[cover].IsCover = _runs[piece].IsCover = true;
                        if (cover != piece)
                            AddToBatch(cover);
                    }
                    inOrder &= isSeen && AddToBatch(piece);
                    (last, piece) = (isSeen ? piece : -1, rest);
                }
            Device.Upload(inOrder ? _drawn.AsSpan(0, _quadCount * 4) : PutInOrder());
            DrawBatches();
            // What isn't drawn any more must not be kept alive from here.
            Array.Clear(_runs, 0, _runCount);
            Array.Clear(_looks, 0, _lookCount);
        }
        _quadCount = _runCount = _batchCount = _lookCount = _valueCount = 0;
        _runTexture = null;
    }

    /// <summary>Finds what a run covers and how its texture must be sampled. False when nothing of it can be seen.</summary>
    private bool Measure(ref Run run, ReadOnlySpan<Vertex> seen)
    {
        ref readonly var look = ref _looks[run.Look];
        if (look.Shader is { IsDisposed: true })
            return false;
        var vertices = seen.Slice(run.First * 4, run.Quads * 4);
        run.Bounds = Cover(vertices).Intersect(run.Clip);
        run.IsTilted = run.IsLarge && !IsUpright(vertices);
        run.Sampling = ChooseSampling(vertices, new Vector2(run.Texture.Width, run.Texture.Height));
        if (run.Sampling >= Sampling.Half && run.Texture.Kind != TextureKind.Picture)
            run.Sampling = Sampling.Linear;
        return run.Bounds is { Width: > 0, Height: > 0 } && run.Texture.IsThere() && look.Second?.IsThere() != false;
    }

    /// <summary>
    /// The first run of an opaque cover over the whole viewport that ends with this one, or -1. The run covers it alone, or
    /// side by side with the one before, as the halves of a curtain do.
    /// </summary>
    private int FindCover(int before, int index, ReadOnlySpan<Vertex> seen)
    {
        var (view, bounds) = (_clips[0], _runs[index].Bounds);
        if (bounds.Y != view.Y || bounds.Height != view.Height)
            return -1;
        if (bounds == view)
            return IsOpaque(_runs[index], seen) ? index : -1;
        return before >= 0 && _runs[before].Bounds is var other && Overlap(bounds, other) && Union(bounds, other) == view
            && other.Height == view.Height && IsOpaque(_runs[before], seen) && IsOpaque(_runs[index], seen) ? before : -1;
    }

    /// <summary>Whether the run is a rectangle through which nothing shines.</summary>
    private bool IsOpaque(in Run run, ReadOnlySpan<Vertex> seen)
    {
        if (!run.IsLarge || run.Sampling >= Sampling.Half || _looks[run.Look] is not { Blend: BlendMode.Normal, Shader: null })
            return false;
        var quad = seen.Slice(run.First * 4, 4);
        var (a, c) = (quad[0], quad[2]);
        if ((a.Color.A & quad[1].Color.A & c.Color.A & quad[3].Color.A) < byte.MaxValue || !IsUpright(quad))
            return false;

        // The part of the texture that is seen, and the texels beside it, which the edges have some of.
        Vector2 from = PixelOf(a), size = PixelOf(c) - from, texture = new(run.Texture.Width, run.Texture.Height);
        var one = (a.Uv + (c.Uv - a.Uv) * (new Vector2(run.Bounds.X, run.Bounds.Y) - from) / size) * texture;
        var other = (a.Uv + (c.Uv - a.Uv) * (new Vector2(run.Bounds.Right, run.Bounds.Bottom) - from) / size) * texture;
        var low = Vector2.Min(one, other) - new Vector2(0.5f);
        var high = Vector2.Max(one, other) + new Vector2(0.5f);
        return run.Texture.IsOpaque(new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y));
    }

    private static bool IsUpright(ReadOnlySpan<Vertex> quad)
    {
        return IsBetween(quad[0], quad[1], quad[2], quad[3]) || IsBetween(quad[1], quad[2], quad[3], quad[0]);

        static bool IsBetween(in Vertex a, in Vertex b, in Vertex c, in Vertex d) =>
            a.Position.X == b.Position.X && b.Position.Y == c.Position.Y && c.Position.X == d.Position.X
            && d.Position.Y == a.Position.Y;
    }

    private Vector2 PixelOf(in Vertex vertex) => new Vector2(vertex.Position.X, vertex.Position.Y) * _pixelScale + _pixelOffset;

    /// <summary>The vertices as a turned or perspective camera sees them, in pixels. What is behind it is far outside.</summary>
    private Vertex[] Project()
    {
        for (var i = 0; i < _quadCount * 4; i++)
        {
            var at = Vector4.Transform(_drawn[i].Position, _toPixels);
            _ordered[i] = _drawn[i] with { Position = at.AsVector3() / MathF.Max(at.W, 0.001f) };
        }
        return _ordered;
    }

    /// <summary>
    /// Leaves a run with one large quad, or with small ones only, and puts what follows into a new run. Else a cover of the whole
    /// screen would be sampled as dearly as the smallest icon of its sheet. Tells the new run's number, or -1.
    /// </summary>
    private int SplitOff(int index, ReadOnlySpan<Vertex> seen)
    {
        var run = _runs[index];
        var isLarge = IsLarge(run, 0, seen);
        var quads = 1;
        while (quads < run.Quads && !isLarge && !IsLarge(run, quads, seen))
            quads++;
        _runs[index] = run with { Quads = quads, IsLarge = isLarge };
        if (quads == run.Quads)
            return -1;
        if (_runCount == _runs.Length)
            Array.Resize(ref _runs, _runCount * 2);
        _runs[_runCount] = run with { First = run.First + quads, Quads = run.Quads - quads };
        return _runCount++;
    }

    private bool IsLarge(in Run run, int quad, ReadOnlySpan<Vertex> seen)
    {
        var bounds = Cover(seen.Slice((run.First + quad) * 4, 4)).Intersect(run.Clip);
        return bounds.Width * bounds.Height > LargeArea;
    }

    private Rect Cover(ReadOnlySpan<Vertex> vertices)
    {
        // Four floats from each vertex: x, y and two that don't matter.
        var low = new Vector4(float.MaxValue);
        var high = new Vector4(float.MinValue);
        foreach (ref readonly var vertex in vertices)
        {
            var corner = Unsafe.As<Vertex, Vector4>(ref Unsafe.AsRef(in vertex));
            low = Vector4.Min(low, corner);
            high = Vector4.Max(high, corner);
        }
        var a = new Vector2(low.X, low.Y) * _pixelScale + _pixelOffset;
        var b = new Vector2(high.X, high.Y) * _pixelScale + _pixelOffset;
        var (min, max) = (Vector2.Min(a, b), Vector2.Max(a, b));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    private Sampling ChooseSampling(ReadOnlySpan<Vertex> vertices, Vector2 textureSize)
    {
        const float tolerance = 1 / 64f;
        var exact = true;
        var (least, most) = (float.MaxValue, 0f);
        for (var i = 0; i < vertices.Length; i += 4)
        {
            var quad = vertices.Slice(i, 4);
            if (exact)
            {
                // Where the texture's own corner would lie on the screen: the same whole pixel for all four corners.
                var corner = TextureCorner(quad[0]);
                var whole = new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y));
                exact = Near(corner, whole)
                    && Near(TextureCorner(quad[1]), whole)
                    && Near(TextureCorner(quad[2]), whole)
                    && Near(TextureCorner(quad[3]), whole);
            }
            var texels = exact ? 1 : Math.Max(TexelsPerPixel(quad[0], quad[1]), TexelsPerPixel(quad[1], quad[2]));
            (least, most) = (Math.Min(least, texels), Math.Max(most, texels));
        }
        if (most <= MostTexels)
            return exact ? Sampling.Exact : Sampling.Linear;
        if (most > least * OneSize)
            return Sampling.Smaller;
        var sampling = Sampling.Linear;
        for (; most > MostTexels && sampling < Sampling.Sixteenth; most /= 4)
            sampling++;
        return sampling;

        Vector2 TextureCorner(in Vertex v) => PixelOf(v) - v.Uv * textureSize;

        static bool Near(Vector2 a, Vector2 b)
        {
            var distance = Vector2.Abs(a - b);
            return distance.X < tolerance && distance.Y < tolerance;
        }

        // Squared, along one side.
        float TexelsPerPixel(in Vertex a, in Vertex b)
        {
            var texels = ((b.Uv - a.Uv) * textureSize).LengthSquared();
            var pixels = (new Vector2(b.Position.X - a.Position.X, b.Position.Y - a.Position.Y) * _pixelScale).LengthSquared();
            return texels / Math.Max(pixels, tolerance);
        }
    }

    /// <summary>
    /// Puts a run into the latest batch of its kind, when nothing drawn after that batch lies where the run does; else
    /// into a batch of its own. False when it joined one and so must move.
    /// </summary>
    private bool AddToBatch(int index)
    {
        ref var run = ref _runs[index];
        run.Next = -1;
        for (var i = _batchCount - 1; i >= Math.Max(0, _batchCount - LookBack); i--)
        {
            ref var batch = ref _batches[i];
            ref readonly var first = ref _runs[batch.FirstRun];
            if (first.Texture == run.Texture && first.Look == run.Look && first.Clip == run.Clip && !batch.IsCover
                && (batch.Sampling == run.Sampling || !batch.IsLarge && !run.IsLarge))
            {
                _runs[batch.LastRun].Next = index;
                batch.LastRun = index;
                batch.Runs++;
                batch.Quads += run.Quads;
                batch.Sampling = batch.Sampling.With(run.Sampling);
                batch.IsLarge |= run.IsLarge;
                batch.IsTilted |= run.IsTilted;
                batch.LargeArea += run.IsLarge ? AreaOf(run.Bounds) : 0;
                batch.Bounds = Union(batch.Bounds, run.Bounds);
                return i == _batchCount - 1;
            }
            if (Touches(batch, run.Bounds))
                break;
        }
        if (_batchCount == _batches.Length)
            Array.Resize(ref _batches, _batchCount * 2);
        _batches[_batchCount++] = new Batch
        {
            FirstRun = index,
            LastRun = index,
            Runs = 1,
            Quads = run.Quads,
            Sampling = run.Sampling,
            IsLarge = run.IsLarge,
            IsTilted = run.IsTilted,
            LargeArea = run.IsLarge ? AreaOf(run.Bounds) : 0,
            IsCover = run.IsCover,
            Bounds = run.Bounds,
        };
        return true;
    }

    private bool Touches(in Batch batch, Rect bounds)
    {
        const int enough = 256;
        if (!Overlap(batch.Bounds, bounds))
            return false;
        if (batch.Runs > enough)
            return true;
        for (var i = batch.FirstRun; i >= 0; i = _runs[i].Next)
            if (Overlap(_runs[i].Bounds, bounds))
                return true;
        return false;
    }

    private Span<Vertex> PutInOrder()
    {
        var count = 0;
        for (var b = 0; b < _batchCount; b++)
            for (var i = _batches[b].FirstRun; i >= 0; i = _runs[i].Next)
            {
                var vertices = _drawn.AsSpan(_runs[i].First * 4, _runs[i].Quads * 4);
                vertices.CopyTo(_ordered.AsSpan(count));
                count += vertices.Length;
            }
        return _ordered.AsSpan(0, count);
    }

    private void DrawBatches()
    {
        var firstQuad = 0;
        for (var b = 0; b < _batchCount; b++)
        {
            ref readonly var batch = ref _batches[b];
            ref readonly var run = ref _runs[batch.FirstRun];
            ref readonly var look = ref _looks[run.Look];
            if (NeedsNewList(b))
            {
                Device.EndList();
                (_hasTilted, _uprightArea) = (false, 0);
            }
            _hasTilted |= batch.IsTilted;
            _uprightArea += batch.IsTilted ? 0 : batch.LargeArea;
            var values = _values.AsSpan(look.FirstValue, look.Shader?.Parameters.Length ?? 0);
            Device.SetScissor(run.Clip);
            // A cover needn't be mixed with what it hides.
            BlendMode? blend = batch.IsCover ? null : look.Blend;
            Device.Draw(run.Texture, batch.Sampling, look.Shader, blend, look.Second, values, firstQuad, batch.Quads);
            firstQuad += batch.Quads;
        }
        _drawCalls += _batchCount;
        _quadsDrawn += firstQuad;
    }

    /// <summary>
    /// Whether a screenful of upright quads, which a device may draw quicker by themselves, ends before this batch or begins
    /// with it behind something tilted.
    /// </summary>
    private bool NeedsNewList(int index)
    {
        var screenful = AreaOf(_clips[0]);
        if (_batches[index].IsTilted)
            return !_hasTilted && _uprightArea >= screenful;
        var area = 0f;
        for (var b = index; _hasTilted && b < _batchCount && !_batches[b].IsTilted && area < screenful; b++)
            area += _batches[b].LargeArea;
        return area >= screenful;
    }

    private static float AreaOf(Rect rect) => rect.Width * rect.Height;

    private static bool Overlap(Rect a, Rect b) => a.X < b.Right && b.X < a.Right && a.Y < b.Bottom && b.Y < a.Bottom;

    private static Rect Union(Rect a, Rect b)
    {
        float x = Math.Min(a.X, b.X), y = Math.Min(a.Y, b.Y);
        return new Rect(x, y, Math.Max(a.Right, b.Right) - x, Math.Max(a.Bottom, b.Bottom) - y);
    }

    private static Rect Whole(Rect r)
    {
        float x = MathF.Round(r.X), y = MathF.Round(r.Y);
        return new Rect(x, y, MathF.Round(r.Right) - x, MathF.Round(r.Bottom) - y);
    }
}
