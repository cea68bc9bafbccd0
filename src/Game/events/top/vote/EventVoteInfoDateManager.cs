namespace K7.Game;

/// <summary>The overlay that tells when a vote ends.</summary>
public sealed class EventVoteInfoDateManager : MonoAutoHierarchy
{
    [Authored] private Animator m_anim = null!;
    [Authored] private CommonLabelObject m_label = null!;

    public enum AnimState
    {
        Off,
        On,
        In,
        Out,
    }

    public override void Reset()
    {
        setHierarchy(ref m_anim!);
        setHierarchy(ref m_label!);
    }

    public void AnimCtrl(AnimState animState, Action? finishDel) =>
        AnimatorHelper.Get(m_anim)!.PlayInstead(animState.ToString(), _ => finishDel?.Invoke());

    /// <summary>Shows a date, or a text in its place.</summary>
    public void Set<T>(T value)
    {
        if ((value is DateTime date ? EventWords.Date(date) : value as string) is { } text)
            m_label.SetFixedString(text);
    }
}
