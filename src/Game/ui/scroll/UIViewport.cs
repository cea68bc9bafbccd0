namespace K7.Game;

/// <summary>
/// Lets the camera on its object draw into the window between two corners that another camera shows, at the same scale.
/// The window may move, grow and shrink, as it does with its dialog.
/// </summary>
public sealed class UIViewport : Component
{
    /// <summary>The camera that shows the corners; that of the layer Main unless one is set.</summary>
    [Authored] public Camera? sourceCamera;

    [Authored] public SceneObject? topLeft;
    [Authored] public SceneObject? bottomRight;

    /// <summary>How much the camera sees, as a share of what the other one sees there.</summary>
    [Authored] public float fullSize = 1;

    private Camera? mCam;

    /// <summary>Fits the camera to the corners within the call.</summary>
    public void Init()
    {
        if (Alive(topLeft) && Alive(bottomRight))
            Fit(topLeft.WorldPosition, bottomRight.WorldPosition);
    }

    /// <summary>The same with two places of the world in place of the corners.</summary>
    public void Init(float topLeftX, float topLeftY, float bottomRightX, float bottomRightY) =>
        Fit(new Vector3(topLeftX, topLeftY, 0), new Vector3(bottomRightX, bottomRightY, 0));

    protected override void LateTick() => Init();

    private void Fit(Vector3 from, Vector3 to)
    {
        sourceCamera = sourceCamera.OrNone() ?? AppUIManager.GetCamera(App.UI.Main);
        mCam ??= GetComponent<Camera>();
        if (sourceCamera is null || mCam is null)
            return;
        var screen = Stage.Current.Screen;
        // On whole pixels of the real screen, or letters would blur.
        var (left, top) = Whole(sourceCamera.WorldToScreen(from));
        var (right, bottom) = Whole(sourceCamera.WorldToScreen(to));
        // What is hidden, faded out or folded up shows nothing, and must not catch touches either.
        mCam.Enabled = right > left && top > bottom && topLeft is not { ActiveInHierarchy: false } and not { WorldAlpha: <= 0 };
        if (!mCam.Enabled)
            return;
        mCam.View =
            new(left / screen.Width, bottom / screen.Height, (right - left) / screen.Width, (top - bottom) / screen.Height);
        mCam.OrthographicSize = fullSize * sourceCamera.OrthographicSize * mCam.View.Height / Object.WorldScale.Y;

        (float X, float Y) Whole(Vector3 point)
        {
            var pixel = screen.ToWindow(new Vector2(point.X, point.Y));
            var whole = screen.FromWindow(new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)));
            return (whole.X, whole.Y);
        }
    }
}
