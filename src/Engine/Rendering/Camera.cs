using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Rendering;

/// <summary>
/// A look at the scene from its object's place, towards negative z. It shows what lies on its layers, in its part of the
/// screen or in a picture of its own. Points on the screen are in units from the bottom left corner.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>How far into the view <see cref="Fading"/> reaches.</summary>
    public const float FadeWidth = 18;

    [Authored] private string[] _layers = [];
    [Authored] private int _depth;
    [Authored] private bool _perspective;
    [Authored] private float _size = 320;
    [Authored] private float _fieldOfView = 40; // in perspective, from top to bottom
    [Authored] private float _near = 1;
    [Authored] private float _far = 4000;
    [Authored] private bool _takesInput = true;
    [Authored] private Color? _background;

    /// <summary>When given, the camera makes itself a picture of so many pixels and draws into that.</summary>
    [Authored] private Vector2 _targetSize;

    /// <summary>The layer whose camera it sees as, in place of its own place and angle.</summary>
    [Authored] private string _looksAs = "";

    private RenderTarget? _ownTarget;

    /// <summary>One bit for each layer that the camera shows.</summary>
    public uint LayerMask { get; set; }

    /// <summary>Cameras with a larger depth draw later, and are touched first.</summary>
    public int Depth
    {
        get => _depth;
        set => _depth = value;
    }

    /// <summary>Far things are smaller, or all things keep their size.</summary>
    public bool IsPerspective
    {
        get => Model._perspective;
        set => _perspective = value;
    }

    /// <summary>Without perspective: half the height, in units of the world, that the camera sees.</summary>
    public float OrthographicSize
    {
        get => _size;
        set => _size = value;
    }

    /// <summary>Whether touches go through this camera.</summary>
    public bool TakesInput
    {
        get => _takesInput;
        set => _takesInput = value;
    }

    /// <summary>Filled in before drawing; none leaves what other cameras drew.</summary>
    public Color? Background
    {
        get => _background;
        set => _background = value;
    }

    /// <summary>The part of the screen that the camera fills, each side from 0 to 1, from the bottom left corner.</summary>
    public Rect View { get; set; } = new(0, 0, 1, 1);

    /// <summary>When set, the camera shows nothing but this object and what is below it.</summary>
    public SceneObject? Only { get; set; }

    /// <summary>The picture that the camera draws into, in place of the screen.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>What the camera's whole picture goes through on its way to the screen.</summary>
    public Material? Effect { get; set; }

    /// <summary>How far things have faded out at the bottom and at the top of a flat view, each from 0 to 1.</summary>
    public (float Bottom, float Top) Fading { get; set; }

    /// <summary>A side that fades less lies further out.</summary>
    internal SoftEdge WorldSoftEdge
    {
        get
        {
            if (Fading == default)
                return default;
            var (middle, unit) = (Object.WorldPosition.Y, Object.WorldScale.Y);
            return new SoftEdge(
                new Vector2(0, middle - (_size + FadeWidth * (1 - Fading.Bottom)) * unit),
                new Vector2(0, middle + (_size + FadeWidth * (1 - Fading.Top)) * unit), new Vector2(0, FadeWidth * unit));
        }
    }

    protected override void Wake()
    {
        foreach (var layer in _layers)
            LayerMask |= 1u << Layers.Find(layer);
        if (_targetSize == default)
            return;
        Target = _ownTarget = RenderTarget.Create(Stage.Current.Platform, (int)_targetSize.X, (int)_targetSize.Y);
        _background ??= Color.Transparent;
    }

    protected override void Destroyed() => _ownTarget?.Dispose();

    protected override void Shown() => Stage.Current.Add(this);

    protected override void Hidden() => Stage.CurrentOrNone?.Remove(this);

    /// <summary>The camera's part of the screen, in units.</summary>
    public Rect ScreenRect
    {
        get
        {
            float width, height;
            if (Target is { } target)
                (width, height) = (target.Texture.Width, target.Texture.Height);
            else
                (width, height) = (Stage.Current.Screen.Width, Stage.Current.Screen.Height);
            return new Rect(View.X * width, View.Y * height, View.Width * width, View.Height * height);
        }
    }

    /// <summary>From the world to -1..1 in the camera's part of the screen.</summary>
    public Matrix4x4 ViewProjection
    {
        get
        {
            if (Model is var model && model != this)
                return model.ViewProjection;
            var rect = ScreenRect;
            var aspect = rect.Height > 0 ? rect.Width / rect.Height : 1;
            var viewpoint = Viewpoint;
            var fieldOfView = viewpoint is { FieldOfView: > 0 } ? viewpoint.FieldOfView : _fieldOfView;
            Matrix4x4.Invert((viewpoint?.Object ?? Object).WorldMatrix, out var view);
            return view * (_perspective
                ? Matrix4x4.CreatePerspectiveFieldOfView(fieldOfView * (MathF.PI / 180), aspect, _near, _far)
                : Matrix4x4.CreateOrthographic(_size * 2 * aspect, _size * 2, -_far, _far));
        }
    }

    /// <summary>The point on the screen, and its distance from the camera in z.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var rect = ScreenRect;
        var at = WorldToViewport(point);
        return new Vector3(rect.X + at.X * rect.Width, rect.Y + at.Y * rect.Height, at.Z);
    }

    public Vector3 ScreenToWorld(Vector3 point)
    {
        var rect = ScreenRect;
        return ViewportToWorld(new Vector3((point.X - rect.X) / rect.Width, (point.Y - rect.Y) / rect.Height, point.Z));
    }

    /// <summary>The same with 0 to 1 across the camera's part of the screen.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var clip = Vector4.Transform(point, ViewProjection);
        return new Vector3((clip.X / clip.W + 1) / 2, (clip.Y / clip.W + 1) / 2, Distance(point));
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        Matrix4x4.Invert(ViewProjection, out var inverse);
        var near = Unproject(point, 0, inverse);
        var far = Unproject(point, 1, inverse);
        float from = Distance(near), to = Distance(far);
        return Vector3.Lerp(near, far, to == from ? 0 : (point.Z - from) / (to - from));
    }

    /// <summary>
    /// The axis of the world that points most nearly at the camera. Flat things that stand side by side keep their order
    /// along it when the camera turns a little, which they would not by their true distance.
    /// </summary>
    internal Vector3 Axis
    {
        get
        {
            ref readonly var eye = ref Eye.WorldMatrix;
            return Math.Abs(eye.M31) > Math.Abs(eye.M33)
                ? new Vector3(eye.M31 < 0 ? -1 : 1, 0, 0)
                : new Vector3(0, 0, eye.M33 < 0 ? -1 : 1);
        }
    }

    private Camera Model => _looksAs == "" ? this : Stage.Current.CameraOf(Layers.Find(_looksAs)) ?? this;

    private SceneObject Eye => Model.Viewpoint?.Object ?? Model.Object;

    private Viewpoint? Viewpoint
    {
        get
        {
            if (!_perspective || Stage.CurrentOrNone?.Viewpoints is not { } shown)
                return null;
            for (var i = shown.Count - 1; i >= 0; i--)
                if ((LayerMask & 1u << shown[i].Object.Layer) != 0)
                    return shown[i];
            return null;
        }
    }

    private float Distance(Vector3 point) => -Eye.ToLocal(point).Z;

    private static Vector3 Unproject(Vector3 point, float depth, in Matrix4x4 inverse)
    {
        var at = Vector4.Transform(new Vector4(point.X * 2 - 1, point.Y * 2 - 1, depth, 1), inverse);
        return new Vector3(at.X, at.Y, at.Z) / at.W;
    }
}
