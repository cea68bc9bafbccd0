/*
 * Fills the window of points and that of the ranking, and switches between them. Init comes first,
 * then one of the setups, each of which ends in Show; a tab later calls Show alone.
 */
namespace K7.Game;

/// <summary>The two windows of the list of rewards, of which one is shown.</summary>
public sealed class UIDialogRewardListWindowMain : MonoAutoHierarchy
{
    [Part] private UIDialogRewardListWindowPointMain m_pointMain = null!;
    [Part] private UIDialogRewardListWindowRankingMain m_rankingMain = null!;

    public void Init(int eventId, string tagName)
    {
        m_pointMain.Init(eventId, tagName);
        m_rankingMain.Init(eventId, tagName);
    }

    public void Setup(UIDialogRewardListMain.kTabType tabType, RankingBorderInfoObject[]? borders)
    {
        // Both windows are on while their lists are filled; Show at the end turns one off again.
        m_pointMain.SetActive(true);
        m_pointMain.SetupPrefab();
        m_rankingMain.SetActive(true);
        m_rankingMain.SetupPrefab(borders);
        Show(tabType);
    }

    public void SetupOutingMap(Sys.OutingSpot spot)
    {
        m_pointMain.SetActive(true);
        m_pointMain.SetupOutingMap(spot);
        // The ranking is not filled for a single spot, and Show hides its window.
        Show(UIDialogRewardListMain.kTabType.Point);
    }

    /// <summary>Shows the window from its start.</summary>
    public void Show(UIDialogRewardListMain.kTabType tabType)
    {
        var isPoint = tabType == UIDialogRewardListMain.kTabType.Point;
        m_pointMain.SetActive(isPoint);
        m_rankingMain.SetActive(!isPoint);
        // Comes after the switch, so that a list is refreshed while its window is active.
        if (isPoint)
            m_pointMain.OnWindow();
        else
            m_rankingMain.OnWindow();
    }
}
