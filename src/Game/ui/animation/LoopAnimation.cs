namespace K7.Game;

/// <summary>Keeps the looping motion of its object in step with all others of the same length under one manager.</summary>
public sealed class LoopAnimation : Component
{
    private LoopAnimationManager? m_manager;
    private Animator? m_anime;

    public void Init(LoopAnimationManager manager) => m_manager = manager;

    /// <summary>Puts the loop where the others are.</summary>
    /// <param name="stateName">The motion, or nothing for the one that plays.</param>
    public void Synchronism(string? stateName = null)
    {
        if (!Alive(m_manager) || !Object.ActiveInHierarchy)
            return;
        m_anime ??= GetComponent<Animator>();
        if (m_anime is not { Loops: true, Length: var length })
            return;
        var phase = m_manager.GetCurrentTime(length) / length;
        var ahead = Math.Abs(m_anime.NormalizedTime - Math.Floor(m_anime.NormalizedTime) - phase);
        // Once in step a loop stays there by itself, but for rounding; the end of a round is as good as its start.
        if (stateName is null && Math.Min(ahead, 1 - ahead) * length <= LoopAnimationManager.ErrorRange)
            return;
        m_anime.Play(stateName ?? m_anime.CurrentName, phase);
    }

    protected override void LateTick() => Synchronism();
}
