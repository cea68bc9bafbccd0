/*
 * Picks one of several scroll lists for an event's point rewards, hides the others and passes the
 * work on to it. Init just stores the event and tag, so it must come before a setup, which makes
 * the choice.
 */
namespace K7.Game;

/// <summary>The window of the rewards for points. It chooses the list that suits the event, once.</summary>
public sealed class UIDialogRewardListWindowPointMain : MonoAutoHierarchy
{
    [Part] private UIDialogRewardListWindowPointScrollMainBase[] m_scrollViewMains = [];
    private UIDialogRewardListWindowPointScrollMainBase? m_scrollViewMainCurrent;
    private int m_eventId;
    private string m_tagName = "";

    public void Init(int eventId, string tagName) => (m_eventId, m_tagName) = (eventId, tagName);

    public void SetupPrefab() => setScrollViewPrefab(isOutingMap: false).Setup();

    public void SetupOutingMap(Sys.OutingSpot spot) => setScrollViewPrefab(isOutingMap: true).SetupSpot(spot);

    public void OnWindow() => m_scrollViewMainCurrent?.onWindow();

    private UIDialogRewardListWindowPointScrollMainBase setScrollViewPrefab(bool isOutingMap)
    {
        var shown = SysMaster.GetEventObjectPassEventId(m_eventId);
        // Needs a map, a request for the whole event and a fourth spot with clear_flag 1; with no
        // record of that spot it is false.
        var isOutingDone = shown is { Traits.HasMap: true } && !isOutingMap
            && SysUser.GetEventOutingSpotObject(m_eventId, (int)Sys.OutingSpot.Fourth) is { clear_flag: 1 };
        // The tests go from special to usual, so a finished outing comes before a revival. Later
        // calls keep the first choice, and First throws if no list of the type is there.
        m_scrollViewMainCurrent ??= m_scrollViewMains.First(list =>
            isOutingDone ? list is UIDialogRewardListWindowPointScrollMainOuting
            : shown is { Traits.IsRevival: true } ? list is UIDialogRewardListWindowPointScrollMainRevival
            : list is UIDialogRewardListWindowPointScrollMainDefault);
        foreach (var list in m_scrollViewMains)
            list.SetActive(list == m_scrollViewMainCurrent);
        // Repeated on each setup, so that the kept list learns the current event before it is
        // filled.
        m_scrollViewMainCurrent.Init(m_eventId, m_tagName);
        return m_scrollViewMainCurrent;
    }
}
