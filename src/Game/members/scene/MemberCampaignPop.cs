namespace K7.Game;

/// <summary>A balloon that names the campaigns for the troupe, one after the other. Without any it isn't there.</summary>
public sealed class MemberCampaignPop : MonoAutoHierarchy
{
    [Part] private Label m_labelInfo = null!;
    private List<string> m_popString = [];
    private int m_count;

    public MemberCampaignPop() => IsResting = true;

    /// <summary>All that the server lists are on.</summary>
    public static IEnumerable<MCampaignObject> Campaigns =>
        (SysMaster.Instance.m_campaign ?? []).Where(row => row.campaign_target == (int)Sys.CampaignTarget.Member);

    public void popInit()
    {
        m_popString = [.. Campaigns.Select(row => row.campaign_name_id).OfType<int>().Select(SysString.GetCommon)];
        popStringSet();
    }

    private void popStringSet()
    {
        SetActive(m_popString.Count > 0);
        if (m_popString.Count == 0)
            return;
        m_labelInfo.Object.GetOrAddComponent<AnimationEventHelper>().Event = popStringLoop;
        m_labelInfo.GetComponent<Animator>()!.Play(m_popString.Count > 1 ? "Loop" : "On");
        m_labelInfo.Text = m_popString[0];
    }

    private void popStringLoop(int _)
    {
        if (++m_count >= m_popString.Count)
            m_count = 0;
        m_labelInfo.TakeTurn(m_popString[m_count]);
    }
}
