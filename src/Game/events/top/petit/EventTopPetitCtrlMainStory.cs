namespace K7.Game;

/// <summary>The way to the main story: to the first episode that is unread or still to come, if there is one.</summary>
public sealed class EventTopPetitCtrlMainStory : MonoAutoHierarchy
{
    [Authored] private CommonLabelObject m_popInfo = null!;
    [Authored] private EventTopPetitButtonMainStory m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_popInfo!, "Ctrl_PopInfo", true);
        setHierarchy(ref m_btn!, "Btn_EvStory", true);
    }

    public void Init()
    {
        var own = SysUser.Instance.u_story_episode ?? [];
        (int Act, int Episode)? next = Array.Find(own, row => row.read_flag == 0) is { } unread ? (unread.act_id, unread.episode_id)
            : SysMaster.Instance.m_story_episode?.ElementAtOrDefault(own.Length) is { } coming ? (coming.act_id, coming.episode_id)
            : null;
        m_popInfo.SetActive(next is not null);
        if (next is var (act, episode))
            m_btn.SetMoveToEpisode(act, episode);
        else
            m_btn.SetMoveToTop();
    }
}
