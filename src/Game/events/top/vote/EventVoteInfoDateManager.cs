namespace K7.Game;

/// <summary>The overlay that tells when a vote ends.</summary>
public sealed class EventVoteInfoDateManager : MonoAutoHierarchy
{
    [Part] private Animator m_anim = null!;
    [Part] private CommonLabelObject m_label = null!;

    public enum AnimState
    {
        Off,
        On,
        In,
        Out,
    }

    public void AnimCtrl(AnimState animState, Action? finishDel) =>
        AnimatorHelper.Get(m_anim)!.PlayInstead(animState.ToString(), _ => finishDel?.Invoke());

    /// <summary>Shows a date, or a text in its place.</summary>
    public void Set<T>(T value)
    {
        if ((value is DateTime date ? Comm.Utils.ToLocalString(date, "M/d H:mm") : value as string) is { } text)
            m_label.SetFixedString(text);
    }
}
