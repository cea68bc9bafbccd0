namespace K7.Game;

/// <summary>The hand that points, with the fence that lets taps through only where it points.</summary>
public sealed class TutorialCursor : TutorialAnimator
{
    /// <summary>
    /// How far inside the target's edge the fingertip rests. Further out, a tap on it misses; further in, it lies on words.
    /// </summary>
    private const float Inset = 12;

    [Authored] private Animator m_animeCursor = null!;
    [Authored] private SceneObject m_base = null!;
    [Authored] private TutorialHole m_ctrlCol = null!;

    /// <summary>Opens the fence over a target. The hand goes to the side of it from which the state lets it point.</summary>
    /// <param name="at">The target's middle, from the cursor's anchor.</param>
    public void Aim(Vector2 at, Vector2 size, string stateName)
    {
        Vector2 side = stateName switch
        {
            "FromAbove" => new(0, 1),
            "FromLeft" => new(-1, 0),
            "FromRight" => new(1, 0),
            _ => new(0, -1),
        };
        m_base.LocalPosition = new(at + side * (size / 2 - new Vector2(Inset)), 0);
        m_ctrlCol.Open(at, size);
    }

    public void Play(string stateName) => m_animeCursor.Play(stateName);

    public void EnableCol(bool enable) => m_ctrlCol.Object.SetActive(enable);

    /// <summary>Without the hand, the fence has no opening.</summary>
    public void EnableCursor(bool enable)
    {
        if (enable)
        {
            On();
            return;
        }
        m_ctrlCol.Close();
        Off();
    }
}
