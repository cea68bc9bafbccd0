using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// Zooms a card's picture from its place in a dialog to the middle of the screen, so that it fills it: turned on its side, or
/// upright, as large as it fits. A touch on it begins the way.
/// </summary>
public sealed class UITransformTransition : Component
{
    private const float StepPerFrame = 0.1f;
    private const float Quarter = 90;

    [Authored] private Picture? m_texture;
    [Authored] private bool m_isUpright;

    /// <summary>The progress, from 0 in the dialog to 1 over the screen. Motions may change it.</summary>
    [Authored] public float moveRange;

    private Vector3 m_currentPosition;
    private Vector3 m_currentScale;
    private float m_currentRotation;
    private float m_magnification;
    private float m_rearMoveRange;
    private int m_clicks;
    private bool m_isInit;

    public float MoveRange
    {
        get => moveRange;
        set
        {
            moveRange = value;
            Apply();
        }
    }

    /// <summary>Takes the picture's place as the one that the way begins at. May be called for every picture anew.</summary>
    public void OnInit()
    {
        if (!m_isInit)
            Object.GetOrAddComponent<TouchListener>().Clicked += _ => m_clicks++;
        m_isInit = true;
        m_clicks = 0;
        (m_currentPosition, m_currentScale, m_currentRotation) = (Object.LocalPosition, Object.LocalScale, Object.LocalAngle);
        m_rearMoveRange = moveRange;
        if (m_texture is null)
            return;
        // When the picture turns, its height meets the screen's width.
        var screen = AppView.IsAspectOver
            ? new Vector2(AppView.DefaultScreenY / AppView.heightFull * AppView.widthFull, AppView.DefaultScreenY)
            : new Vector2(AppView.DefaultScreenX, AppView.DefaultScreenX / AppView.widthFull * AppView.heightFull);
        var size = m_texture.Size * m_texture.Object.LocalScale.AsVector2();
        if (!m_isUpright)
            size = new Vector2(size.Y, size.X);
        m_magnification = Math.Min(screen.X / size.X, screen.Y / size.Y) - 1;
    }

    protected override void Tick()
    {
        if (m_clicks > 0)
            moveRange = Math.Min(1, moveRange + StepPerFrame * m_clicks);
        Apply();
    }

    private void Apply()
    {
        if (!m_isInit || moveRange == m_rearMoveRange)
            return;
        m_rearMoveRange = moveRange;
        var growth = m_magnification * moveRange;
        Object.LocalPosition = m_currentPosition * (1 - moveRange);
        Object.LocalScale = new Vector3(m_currentScale.X + growth, m_currentScale.Y + growth, 1);
        if (!m_isUpright)
            Object.LocalAngle = m_currentRotation + Quarter * moveRange;
    }
}
