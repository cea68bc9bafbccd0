using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Covers the screen but for a circle around an object, which grows or shrinks for so many frames. The picture beside it is
/// the cover: as large as the screen, in the colour of the dark. It rests until it is played.
/// </summary>
public abstract class PostEffect_Circle : Component
{
    public const string ShaderPath = "Shader/CircleWipe.shader";

    private const float SCREEN_CENTER_POS = 0.5f;

    [Authored] public int Frame = 30;
    [Authored] public SceneObject? CircleCenter;
    [Authored] public Camera? TargetCamera;
    private Material? m_material;
    private Texture? m_plain;
    private float m_deltaPerFrame;
    private float m_radius;
    private int m_frameCnt;
    private Vector2 m_circleCenter;

    /// <summary>Whether the circle grows from nothing, or shrinks to nothing.</summary>
    protected abstract bool Opens { get; }

    public void PlayBack()
    {
        Enabled = true;
        Init();
    }

    /// <summary>Works out how far the circle has to reach. All lengths are shares of the screen's shorter side.</summary>
    public void Init()
    {
        m_frameCnt = 0;
        var screen = Stage.Current.Screen;
        var sides = new Vector2(screen.Width, screen.Height) / Math.Min(screen.Width, screen.Height);
        var camera = TargetCamera ?? Stage.Current.CameraOf(Object.Layer);
        var point = camera?.WorldToViewport((CircleCenter ?? Object).WorldPosition).AsVector2() ?? new Vector2(SCREEN_CENTER_POS);
        var center = (point - new Vector2(SCREEN_CENTER_POS)) * sides;
        var farthest = (Vector2.Abs(center) + sides / 2).LengthSquared();

        m_circleCenter = center + new Vector2(SCREEN_CENTER_POS);
        Frame = Math.Max(Frame, 1);
        m_deltaPerFrame = farthest / Frame;
        m_radius = Opens ? 0 : farthest;
        m_material?.SetVector("_Sides", new Vector4(sides, 0, 0));
        Show();
    }

    protected override void Wake()
    {
        m_material = new Material(AppResourceManager.Load<Shader>(ShaderPath, AppTag.GetParentTagName(Object)));
        if (GetComponent<Picture>() is { } cover)
        {
            cover.Material = m_material;
            cover.Texture ??= m_plain = Texture.FromPixels(Stage.Current.Platform, 1, 1, [255, 255, 255, 255]);
        }
        Init();
        Enabled = false;
    }

    protected override void Destroyed() => m_plain?.Dispose();

    protected override void Tick()
    {
        m_radius = Math.Max(0, m_radius + (Opens ? m_deltaPerFrame : -m_deltaPerFrame));
        Show();
        if (++m_frameCnt >= Frame)
            Enabled = false;
    }

    private void Show()
    {
        if (m_material is null)
            return;
        // The running value is a squared distance already; the shader takes the root of its square.
        m_material.SetFloat("_Radius", m_radius * m_radius);
        m_material.SetFloat("_CenterPosX", m_circleCenter.X);
        m_material.SetFloat("_CenterPosY", m_circleCenter.Y);
    }
}
