namespace K7.Game;

/// <summary>Lets every loop on its object and below run in step under one manager.</summary>
public sealed class LoopAnimationItem : Component
{
    private LoopAnimationManager? m_manager;

    public void Init(LoopAnimationManager? manager = null)
    {
        m_manager = manager ?? m_manager;
        if (m_manager is null)
            return;
        foreach (var animator in Object.GetComponentsInChildren<Animator>(includeInactive: true))
            animator.Object.GetOrAddComponent<LoopAnimation>().Init(m_manager);
    }
}
