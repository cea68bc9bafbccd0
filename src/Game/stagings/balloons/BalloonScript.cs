namespace K7.Game;

/// <summary>A line over a figure's head. Its states are In, On, Off and Out.</summary>
public sealed class BalloonScript : MonoAutoHierarchy
{
    /// <summary>The body: it is placed, turned and mirrored.</summary>
    [Part("Ctrl_Pos")] public SceneObject? ctrlPosObj;

    [Part("Ctrl_Balloon")] public SceneObject? ctrlBalloonObj;
    [Part("Ctrl_Label")] public SceneObject? ctrlBalloonLabelObj;
    [Part("Base")] public SceneObject? ctrlBalloonBaseObj;
    [Part("Ctrl_Balloon")] public Animator? ctrlBalloonAnimator;
    [Part] public Label? ctrlBalloonUILabel;
    [Part("Base")] public Sprite? ctrlBalloonBaseUISprite;

    /// <summary>
    /// The base is so many times as large as the line, and the margin more. Without it the base keeps its size.
    /// </summary>
    [Authored] private Vector2 m_grow;

    [Authored] private Vector2 m_margin;

    /// <summary>Makes the balloon as large as its line needs. It grows upwards, away from the head.</summary>
    public void Fit()
    {
        if (m_grow == default || ctrlBalloonUILabel is not { } line || ctrlBalloonBaseUISprite is not { } shape)
            return;
        shape.Size = Vector2.Max(line.PrintedSize, new Vector2(48, 30)) * m_grow + m_margin;
        if (ctrlBalloonLabelObj is { } text)
            text.LocalPosition = shape.Object.LocalPosition + new Vector3(shape.Middle, 0);
    }
}
