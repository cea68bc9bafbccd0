namespace K7.Game;

/// <summary>What an act has done for the card of a camp: its level has risen, that of its skill, or both.</summary>
public sealed class DigestMainCampResult : Component
{
    [Authored] private DigestMainCampResultCtrlResult m_ctrlResult = null!;

    /// <param name="inFinishDel_">Runs when all has been shown.</param>
    public void Init(DigestMainManager.CampResultType campResultType_, Action inFinishDel_) =>
        m_ctrlResult.Init(campResultType_, inFinishDel_);

    public void In() => m_ctrlResult.In(_ => m_ctrlResult.StartStaging());

    public void Out(Action finishDel_) => m_ctrlResult.Out(_ => finishDel_());
}
