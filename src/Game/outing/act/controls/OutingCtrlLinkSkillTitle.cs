/*
 * Passes each motion of the title straight to its animator object, with the optional callback, and
 * keeps no state, so the order of calls is the caller's concern.
 */
namespace K7.Game;

/// <summary>The title over the link skills of an outing's act.</summary>
public sealed class OutingCtrlLinkSkillTitle : Component
{
    [Authored] private OutingMainAnimatorObject m_linkSkillTitle = null!;

    public void In(Action? finishDel = null) => m_linkSkillTitle.In(finishDel);

    public void On(Action? finishDel = null) => m_linkSkillTitle.On(finishDel);

    public void Off(Action? finishDel = null) => m_linkSkillTitle.Off(finishDel);

    public void Out(Action? finishDel = null) => m_linkSkillTitle.Out(finishDel);
}
