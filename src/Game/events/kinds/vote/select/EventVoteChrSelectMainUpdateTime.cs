namespace K7.Game;

/// <summary>When the votes were last counted, while the vote runs. Before the first count there is nothing to say.</summary>
public sealed class EventVoteChrSelectMainUpdateTime : EventVoteChrSelectMainBase
{
    [Authored] private SceneObject m_parent = null!;
    [Authored] private Label m_time = null!;

    public override void SetUp(EventVoteChrSelectData data)
    {
        m_parent.SetActive(data.Section != Sys.VoteSection.End && data.UpDateTime != "");
        m_time.Text = SysString.Format(Sys.GetFixedString(m_time) ?? m_time.Text, data.UpDateTime);
    }
}
