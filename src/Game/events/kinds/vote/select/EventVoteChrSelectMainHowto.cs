namespace K7.Game;

/// <summary>The button that shows the screen's help once more, while the vote runs.</summary>
public sealed class EventVoteChrSelectMainHowto : EventVoteChrSelectMainBase
{
    [Authored] private CommonButton m_btn = null!;

    public override void SetUp(EventVoteChrSelectData data)
    {
        m_btn.SetActive(data.Section != Sys.VoteSection.End);
        m_btn.SetDelegate(_ => AppSceneEventVoteChrSelect.Instance?.TutorialSub.In(null, false));
        m_btn.Enable();
    }
}
