namespace K7.Game;

/// <summary>One reason why an overlay is shown: who wants it, what they were about, and since when.</summary>
/// <param name="outlastsHiding">Whether it ends with its owner only, and not as soon as that one is hidden.</param>
/// <param name="isPlain">Whether it was taken without naming anybody, and any <c>Off</c> gives it back.</param>
public sealed class OverlayLevel(object owner, string from, bool outlastsHiding = false, bool isPlain = false)
{
    private readonly float m_since = AppTime.unscaledTime;

    /// <summary>A component, something to wait for, or whoever else says when it is over.</summary>
    public object Owner => owner;

    public bool IsPlain => isPlain;

    public float Age => AppTime.unscaledTime - m_since;

    public bool IsOver => owner switch
    {
        IWait wait => wait.IsDone,
        Component component => !component.IsAlive || !component.IsRunning && !outlastsHiding,
        _ => false,
    };

    public override string ToString() => FormattableString.Invariant($"{owner} ({from}) for {Age:0.0} s");
}
