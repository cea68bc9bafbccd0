/*
 * Keeps two states apart: whether the button is there at all, which the tabs decide, and whether
 * it can be pressed, which Update takes from the filter's count.
 */
namespace K7.Game;

/// <summary>The button that takes all presents that the filter shows.</summary>
public sealed class PresentMainBtn : CommonAnimatorObject
{
    [Authored] private CommonButton m_all = null!;

    private PresentMainFilter m_filter = null!;

    public bool isActive => m_all.IsActive;

    public void SetUp(PresentMainFilter filter, Action click)
    {
        m_filter = filter;
        m_all.SetDelegate(_ => click());
    }

    public void Update()
    {
        // On the history tab the count is that of the history's filter.
        if (!isActive)
            return;
        if (m_filter.Count < 1)
            m_all.Disable();
        else
            m_all.Enable();
    }

    public void Enable() => m_all.SetActive(true);

    public void Disable() => m_all.SetActive(false);
}
