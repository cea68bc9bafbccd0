using K7.Engine.Input;

namespace K7.Game;

/// <summary>The window of a camp's result, which takes the tap that cuts it short.</summary>
public sealed class DigestMainCampResultCtrlResult : DigestMainAnimator
{
    [Authored] private DigestMainCampResultCtrlMode m_ctrlMode = null!;
    [Authored] private BoxCollider m_collider = null!;

    public void Init(DigestMainManager.CampResultType campResultType_, Action inFinishDel_) =>
        m_ctrlMode.Init(campResultType_, inFinishDel_);

    public void StartStaging() => Run(m_ctrlMode.Stage(m_collider));
}
