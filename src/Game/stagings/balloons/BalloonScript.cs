namespace K7.Game;

/// <summary>A line over a figure's head. Its states are In, On, Off and Out.</summary>
public sealed class BalloonScript : MonoAutoHierarchy
{
    /// <summary>So far from the tail the shape goes on to both sides.</summary>
    private const float TailRoom = 44;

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
        PutText();
    }

    /// <summary>
    /// Moves the shape below the buttons and off the edges. Its tail stays with the speaker, and where they have left the room,
    /// the balloon has too.
    /// </summary>
    public void KeepWithin(Widget room)
    {
        if (ctrlBalloonObj is not { Parent: { } head } || ctrlBalloonBaseUISprite is not { } shape)
            return;
        var foot = room.Object.ToLocal(head.ToWorld(default));
        var unit = room.Object.ToLocal(head.ToWorld(Vector3.One)) - foot;
        if (unit.X <= 0 || unit.Y <= 0)
            return; // it hangs below the speaker

        var (left, top) = (room.Corner.X, room.Corner.Y + room.Height);
        var half = shape.Width / 2 * unit.X;
        var reach = Math.Max(0, half - TailRoom * unit.X);
        var aside = Math.Clamp(foot.X, left + half, Math.Max(left + half, left + room.Width - half)) - foot.X;
        var tall = (shape.Object.LocalPosition.Y + shape.Height) * unit.Y;
        shape.Object.LocalPosition = shape.Object.LocalPosition with { X = Math.Clamp(aside, -reach, reach) / unit.X };
        ctrlBalloonObj.LocalPosition = new Vector3(0, Math.Min(0, top - foot.Y - tall) / unit.Y, 0);
        PutText();
    }

    private void PutText()
    {
        if (ctrlBalloonLabelObj is { } text && ctrlBalloonBaseUISprite is { } shape)
            text.LocalPosition = shape.Object.LocalPosition + new Vector3(shape.Middle, 0);
    }
}
