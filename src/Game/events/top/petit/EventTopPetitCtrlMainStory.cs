namespace K7.Game;

/// <summary>The way to the main story: to the first episode that is unread or still to come, if there is one.</summary>
public sealed class EventTopPetitCtrlMainStory : MonoAutoHierarchy
{
    [Part("Ctrl_PopInfo")] private CommonLabelObject m_popInfo = null!;
    [Part("Btn_EvStory")] private EventTopPetitButtonMainStory m_btn = null!;

    public void Init()
    {
        var own = SysUser.Instance.u_story_episode ?? [];
        var unread = Array.Find(own, row => row.read_flag == 0);
        var coming = SysMaster.Instance.m_story_episode?.ElementAtOrDefault(own.Length);
        m_popInfo.SetActive(unread is not null || coming is not null);
        if (unread is not null)
            m_btn.SetMoveToEpisode(unread.act_id, unread.episode_id);
        else if (coming is not null)
            m_btn.SetMoveToEpisode(coming.act_id, coming.episode_id);
        else
            m_btn.SetMoveToTop();
    }
}
