namespace K7.Game;

/// <summary>Base of the lists of the ranking's bands, each as high as its rewards need.</summary>
public abstract class UIDialogRewardListWindowRankingScrollMainBase : MonoAutoHierarchy
{
    /// <summary>From the end of one band to the start of the next, in percent.</summary>
    private const float Step = 0.1f;

    [Part] private UIScrollViewCamera m_scrollviewCam = null!;
    private int m_eventId;
    private int? m_unitNameId;
    private string m_tagName = "";

    public void Init(int eventId, string tagName) =>
        (m_eventId, m_tagName, m_unitNameId) = (eventId, tagName, SysMaster.GetEventObjectPassEventId(eventId)?.unit_name_id);

    /// <param name="borders">In the order of the bands.</param>
    public void setRankingReward(RankingBorderInfoObject[] borders)
    {
        var from = Step;
        foreach (var (index, band) in (SysMaster.GetEventRankingRewardObjectList(m_eventId) ?? []).Index())
        {
            var count = band.reward?.item_event_info?.Length ?? 0;
            if (!UIDialogRewardListItemRanking.Paths.TryGetValue(count + count % 2, out var path))
                break;
            AppUIManager.CreateInstance(path, m_scrollviewCam.LinkItem, m_tagName).GetComponent<UIDialogRewardListItemRanking>()!
                .Init(band, from, borders.ElementAtOrDefault(index), m_unitNameId, m_tagName);
            from = band.max_event_ranking + Step;
        }
    }

    public void OnWindow() => m_scrollviewCam.Refresh(true);
}
