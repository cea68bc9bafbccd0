/*
 * Picks the ranking list for an outing or for any other event, hides the other lists and has the
 * bands made. Init must come before SetupPrefab, which reads the stored event.
 */
namespace K7.Game;

/// <summary>The window of the rewards for the ranking. Its list is chosen and filled once.</summary>
public sealed class UIDialogRewardListWindowRankingMain : MonoAutoHierarchy
{
    [Part] private UIDialogRewardListWindowRankingScrollMainBase[] m_scrollViewMains = [];
    private UIDialogRewardListWindowRankingScrollMainBase? m_cureentScrollViewMain;
    private int m_eventId;
    private string m_tagName = "";

    public void Init(int eventId, string tagName) => (m_eventId, m_tagName) = (eventId, tagName);

    public void SetupPrefab(RankingBorderInfoObject[]? borders)
    {
        // Filling creates new band objects, so a second pass would show each band twice.
        if (m_cureentScrollViewMain is not null)
            return;
        var isOuting = SysMaster.GetEventObjectPassEventId(m_eventId) is { Traits.HasMap: true };
        // The type test binds before the comparison: an outing takes the outing list, any other
        // event the first that is not one.
        m_cureentScrollViewMain =
            m_scrollViewMains.First(list => list is UIDialogRewardListWindowRankingScrollMainOuting == isOuting);
        foreach (var list in m_scrollViewMains)
            list.SetActive(list == m_cureentScrollViewMain);
        m_cureentScrollViewMain.Init(m_eventId, m_tagName);
        if (borders is not null)
            m_cureentScrollViewMain.setRankingReward(borders);
    }

    public void OnWindow() => m_cureentScrollViewMain?.OnWindow();
}
