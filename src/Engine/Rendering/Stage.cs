using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Scene;

namespace K7.Engine.Rendering;

/// <summary>
/// Draws the scene: every camera in its order, for each the panels that it sees, for each panel its drawables. Branches
/// out of view cost one look; what is in view is gathered anew each frame without allocating.
/// </summary>
public sealed class Stage : IDisposable
{
    private static readonly PerGame<Stage?> Running = new();

    private readonly List<Camera> _cameras = [];
    private Entry[] _entries = new Entry[256];
    private DrawOrder[] _keys = new DrawOrder[256];
    private int _count;
    private bool _sorted;
    private readonly List<Clip> _clips = [];
    private RenderTarget? _unfiltered;

    /// <summary>The last camera that hid what those before it drew.</summary>
    private Camera? _cover;

    public Stage(GamePlatform platform, Screen screen)
    {
        Platform = platform;
        Screen = screen;
        screen.Fit(platform.PixelWidth, platform.PixelHeight);
        CurrentOrNone = this;
    }

    public static Stage Current => CurrentOrNone ?? throw new InvalidOperationException("There is no stage to draw on.");

    public static Stage? CurrentOrNone { get => Running.Value; private set => Running.Value = value; }

    public GamePlatform Platform { get; }

    public Screen Screen { get; }

    internal List<Viewpoint> Viewpoints { get; } = [];

    private Rect Window => new(0, 0, Platform.PixelWidth, Platform.PixelHeight);

    /// <summary>The running cameras, in the order in which they draw.</summary>
    public ListView<Camera> Cameras
    {
        get
        {
            SortCameras();
            return new ListView<Camera>(_cameras);
        }
    }

    /// <summary>The camera that shows the layer on the screen, the last to draw when there are several; or nothing.</summary>
    public Camera? CameraOf(int layer)
    {
        var cameras = Cameras;
        for (var i = cameras.Count - 1; i >= 0; i--)
            if ((cameras[i].LayerMask & 1u << layer) != 0 && cameras[i].Only is null)
                return cameras[i];
        return null;
    }

    /// <summary>The camera that shows the object: the one of its layer, or the list's own for what hangs on a list.</summary>
    public Camera? CameraOf(SceneObject target)
    {
        var cameras = Cameras;
        for (var i = cameras.Count - 1; i >= 0; i--)
            if ((cameras[i].LayerMask & 1u << target.Layer) != 0 && (cameras[i].Only is not { } only || target.IsBelow(only)))
                return cameras[i];
        return null;
    }

    public void Draw(SceneObject root)
    {
        Screen.Fit(Platform.PixelWidth, Platform.PixelHeight);
        // What covered the window in the last frame mostly still does, and saves drawing what lies below.
        if (_cover is null || !Draw(root, _cover))
            Draw(root, null);
    }

    public void Dispose()
    {
        _unfiltered?.Dispose();
        if (CurrentOrNone == this)
            CurrentOrNone = null;
    }

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    /// <summary>Draws what the cameras see, but leaves out what the cover hides. False when it doesn't hide it any more.</summary>
    private bool Draw(SceneObject root, Camera? cover)
    {
        ClearWindow();
        _cover = null;
        var isBelow = cover is not null;
        foreach (var camera in Cameras)
        {
            isBelow &= camera != cover;
            if (isBelow && camera.Target is null && Fits(PixelsOf(camera), PixelsOf(cover!)))
                continue;
            if (camera.LayerMask != 0 && Draw(camera, camera.Only is { } only ? only : root))
                _cover = camera;
            else if (camera == cover)
                return false;
        }
        return !isBelow;
    }

    private static bool Fits(Rect area, Rect cover) => area.Intersect(cover) == area;

    private void ClearWindow()
    {
        var canvas = Platform.Canvas;
        canvas.Begin(null, Window, Matrix4x4.Identity);
        canvas.Clear(Color.Black);
        canvas.End();
    }

    private void SortCameras()
    {
        // A few cameras that hardly ever change places: insertion keeps equals in order and costs nothing when sorted.
        for (var i = 1; i < _cameras.Count; i++)
        {
            var camera = _cameras[i];
            var at = i;
            for (; at > 0 && _cameras[at - 1].Depth > camera.Depth; at--)
                _cameras[at] = _cameras[at - 1];
            if (at != i)
                _cameras[at] = camera;
        }
    }

    /// <returns>Whether it hides all that is in the window already.</returns>
    private bool Draw(Camera camera, SceneObject root)
    {
        if (!root.IsAlive || !root.ActiveInHierarchy || (root.LayersBelow & camera.LayerMask) == 0 && camera.Background is null)
            return false;
        var viewport = PixelsOf(camera);
        var toClip = camera.ViewProjection;
        if (camera.Only is not null && !camera.IsPerspective)
            PutOnPixels(root, viewport, ref toClip);
        _count = 0;
        _sorted = true;
        _clips.Clear();
        _clips.Add(new Clip(null, camera.WorldSoftEdge));
        Collect(root, new Visit(camera.LayerMask, toClip, camera.IsPerspective, viewport, camera.Axis), 0, DrawOrder.Group.Top);
        if (_count == 0 && camera.Background is null)
            return false;
        if (!_sorted)
            _keys.AsSpan(0, _count).Sort(_entries.AsSpan(0, _count));

        var canvas = Platform.Canvas;
        var unfiltered = camera is { Effect: not null, Target: null } ? EmptyPicture() : null;
        canvas.Begin(unfiltered ?? camera.Target, viewport, toClip);
        if (camera.Background is { } background)
            canvas.Clear(background);
        var context = new DrawContext(canvas, PixelScaleOf(camera, viewport));
        Clip clipping = default;
        for (var i = 0; i < _count; i++)
        {
            var clip = _clips[_entries[i].Panel];
            if (clip != clipping)
            {
                if (clipping.Window is not null)
                    canvas.PopScissor();
                if (clip.Window is { } window)
                    canvas.PushScissor(window);
                canvas.SetSoftEdge(clip.Edge);
                clipping = clip;
            }
            _entries[i].Drawable.Draw(context);
        }
        if (clipping.Window is not null)
            canvas.PopScissor();
        canvas.End();
        if (unfiltered is not null)
            ShowThrough(camera.Effect!, unfiltered.Texture);
        return canvas.HidesBelow && camera.Target is null;
    }

    /// <summary>A picture as large as the window, for a camera with an effect to draw into first.</summary>
    private RenderTarget EmptyPicture()
    {
        if (_unfiltered?.Texture is not { } old || (old.Width, old.Height) != (Platform.PixelWidth, Platform.PixelHeight))
        {
            _unfiltered?.Dispose();
            _unfiltered = RenderTarget.Create(Platform, Platform.PixelWidth, Platform.PixelHeight);
        }
        Platform.Canvas.Begin(_unfiltered, Window, Matrix4x4.Identity);
        Platform.Canvas.Clear(Color.Transparent);
        Platform.Canvas.End();
        return _unfiltered!;
    }

    private void ShowThrough(Material effect, Texture picture)
    {
        Platform.Canvas.Begin(null, Window, Matrix4x4.Identity);
        Platform.Canvas.Quad(picture, effect, [Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1)]);
        Platform.Canvas.End();

        static Vertex Corner(float u, float v) => new(new Vector3(u * 2 - 1, 1 - v * 2, 0), new Vector2(u, v), Color32.White);
    }

    /// <summary>
    /// A camera that glides over something moves it by whole pixels: letters keep to those, and would tremble on pictures
    /// that don't.
    /// </summary>
    private static void PutOnPixels(SceneObject root, Rect viewport, ref Matrix4x4 toClip)
    {
        var half = new Vector2(viewport.Width, viewport.Height) / 2;
        var at = half + Vector3.Transform(root.WorldMatrix.Translation, toClip).AsVector2() * half;
        toClip.M41 += (MathF.Round(at.X) - at.X) / half.X;
        toClip.M42 += (MathF.Round(at.Y) - at.Y) / half.Y;
    }

    /// <summary>Gathers what the camera sees of a branch, each thing with its place in the order.</summary>
    private void Collect(SceneObject at, in Visit visit, int panel, DrawOrder.Group group)
    {
        if ((at.LayersBelow & visit.LayerMask) == 0 || !IsInView(at, visit) || at.Alpha <= 0)
            return;
        var isOnLayer = (visit.LayerMask & 1u << at.Layer) != 0;
        foreach (var component in at.Components)
        {
            if (component is Panel { IsRunning: true } own)
            {
                // A window within a window shows what lies in both.
                var clip = _clips[panel];
                if (own.Clips)
                {
                    var window = PixelsOf(own.ClipIn(visit.ToClip), visit.Viewport);
                    clip = new Clip(
                        clip.Window?.Intersect(window) ?? window, own.ClipSoftness == default ? clip.Edge : own.WorldSoftEdge);
                }
                _clips.Add(clip);
                panel = _clips.Count - 1;
                group = group.Enter(own, panel, visit.Axis);
            }
            else if (isOnLayer && component is Drawable { IsRunning: true } drawable)
            {
                Add(drawable, panel, group.Of(at, drawable.Depth, _count));
            }
        }
        foreach (var child in at.Children)
            if (child.ActiveInHierarchy && child.IsAlive)
                Collect(child, visit, panel, group);
    }

    private void Add(Drawable drawable, int panel, DrawOrder key)
    {
        if (_count == _entries.Length)
        {
            Array.Resize(ref _entries, _count * 2);
            Array.Resize(ref _keys, _count * 2);
        }
        if (_count > 0 && key.CompareTo(_keys[_count - 1]) < 0)
            _sorted = false;
        _entries[_count] = new Entry(drawable, panel);
        _keys[_count++] = key;
    }

    private static bool IsInView(SceneObject at, in Visit visit)
    {
        ref readonly var bounds = ref at.Bounds;
        if (visit.IsPerspective || bounds.IsEmpty)
            return true;
        var box = bounds.Transform(at.WorldMatrix * visit.ToClip);
        return box.Min.X <= 1 && box.Max.X >= -1 && box.Min.Y <= 1 && box.Max.Y >= -1 && box.Min.X < box.Max.X;
    }

    private Rect PixelsOf(Camera camera)
    {
        var rect = camera.ScreenRect;
        if (camera.Target is { } target)
            return new Rect(rect.X, target.Texture.Height - rect.Bottom, rect.Width, rect.Height);
        var corner = Screen.ToWindow(new Vector2(rect.X, rect.Bottom));
        return new Rect(corner.X, corner.Y, rect.Width * Screen.Scale, rect.Height * Screen.Scale);
    }

    /// <summary>A box from -1 to 1 across the viewport, in pixels.</summary>
    private static Rect PixelsOf(in Box box, Rect viewport) => new(
        viewport.X + (box.Min.X + 1) / 2 * viewport.Width, viewport.Y + (1 - box.Max.Y) / 2 * viewport.Height,
        (box.Max.X - box.Min.X) / 2 * viewport.Width, (box.Max.Y - box.Min.Y) / 2 * viewport.Height);

    private float PixelScaleOf(Camera camera, Rect viewport) =>
        camera.IsPerspective ? Screen.Scale : viewport.Height / (camera.OrthographicSize * 2);

    private readonly record struct Clip(Rect? Window, SoftEdge Edge);

    private readonly record struct Entry(Drawable Drawable, int Panel);

    private readonly record struct Visit(uint LayerMask, Matrix4x4 ToClip, bool IsPerspective, Rect Viewport, Vector3 Axis);
}
