/*
 * Ties the tabs of the dialog to its two windows. Init names the point tab and passes the event
 * on, after which Setup or SetupOutingMap sets the tabs and has the windows filled. From then on a
 * press on a tab goes straight to the window's Show, without filling the lists again.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The content of the list of rewards: its tabs, and the windows that they switch between.</summary>
public sealed class UIDialogRewardListMain : MonoAutoHierarchy
{
    [Part] private CommonDialogTab m_tab = null!;
    [Part] private UIDialogRewardListWindowMain m_windowMain = null!;

    /// <summary>Stands in the place of the tabs when there are none.</summary>
    [Part("Label_Heading")] private Label m_heading = null!;

    private bool m_hasTabActions;

    public enum kTabType
    {
        Point,
        Ranking,
    }

    public void Init(int eventId, string tagName)
    {
        // Init runs again when the dialog turns to another event, but the actions hold nothing of
        // the event and are set just once.
        if (!m_hasTabActions)
            foreach (var tab in Enum.GetValues<kTabType>())
                m_tab.SetDelegate((int)tab, state =>
                {
                    // Any state but Off leaves the shown window as it is.
                    if (state == CommonDialogTabButton.State.Off)
                        m_windowMain.Show(tab);
                });
        m_hasTabActions = true;
        var hasUnit = SysMaster.GetEventObjectPassEventId(eventId)?.unit_name_id is not null;
        m_tab.SetLabel((int)kTabType.Point, EventWords.Text(Ev_Reward02, EventWords.Text(hasUnit ? Ev_GetNum : Ev_Point)));
        m_windowMain.Init(eventId, tagName);
    }

    public void Setup(kTabType tabType, RankingBorderInfoObject[]? borders)
    {
        // Null borders hide the tabs and show the heading; an empty array still keeps the tabs.
        SetTabs(tabType, areShown: borders is not null);
        m_windowMain.Setup(tabType, borders);
    }

    public void SetupOutingMap(Sys.OutingSpot spot)
    {
        SetTabs(kTabType.Point, areShown: false);
        m_windowMain.SetupOutingMap(spot);
    }

    private void SetTabs(kTabType chosen, bool areShown)
    {
        m_tab.Object.SetActive(areShown);
        m_heading.Object.SetActive(!areShown);
        m_tab.SelectOneButton((int)chosen);
    }
}
