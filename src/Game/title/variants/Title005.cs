/*
 * Moves a wrapping carousel on by one season whenever it has gone unpressed for
 * m_scroll_per_seconds. OnAwake orders the items, centres the saved season and sets the clock
 * going; OnScreen saves the season reached. After OnAwake, m_currentTeamType changes only in
 * onCenter, so it follows the item that was centred, not the turn that was asked for.
 */
namespace K7.Game;

/// <summary>The title that turns through the four seasons, and begins with the one at which the player last left it.</summary>
public sealed class Title005 : Title000Base
{
    private const string KeyTeamType = "Key_Title000Base_TeamType";
    private const string PrefabName = "Ctrl_Bg0{0}";

    /// <summary>
    /// Seconds between two turns, not a speed: a higher value turns more slowly.
    /// </summary>
    [Authored] private float m_scroll_per_seconds = 5;
    [Part] private UIWrapContent m_wrap = null!;
    [Part] private UICenterOnChild m_center = null!;
    [Part] private ScrollView m_scrollView = null!;
    [Part] private Title005Item[] m_items = [];
    private Sys.TeamType m_currentTeamType;
    private float m_second;

    public override void OnAwake()
    {
        m_procedure.Func = countTime;
        m_center.onCenter = onCenter;
        m_currentTeamType = (Sys.TeamType)AppSaveDataManager.GetInt(KeyTeamType, (int)Sys.TeamType.Spring);
        // Seasons before the saved one are numbered behind the last, so that sorting by name puts
        // the saved one first: with four items and 2 saved, 1 becomes 5. Names sort as text, so
        // the numbers must stay at one digit.
        foreach (var item in m_items)
            item.Object.Name = SysString.Format(
                PrefabName, (int)item.m_teamType + (item.m_teamType < m_currentTeamType ? m_items.Length : 0));
        m_wrap.SortAlphabetically();
        Turn(m_currentTeamType, immediate: true);
    }

    public override void OnScreen()
    {
        AppSaveDataManager.SetInt(KeyTeamType, (int)m_currentTeamType);
        AppSaveDataManager.Save();
    }

    private void countTime()
    {
        m_second = m_scrollView.IsPressed ? 0 : m_second + AppTime.deltaTime;
        if (m_second < m_scroll_per_seconds)
            return;
        m_second = 0;
        Turn(m_currentTeamType >= Sys.TeamType.Winter ? Sys.TeamType.Spring : m_currentTeamType + 1, immediate: false);
    }

    private void Turn(Sys.TeamType season, bool immediate)
    {
        foreach (var item in m_items)
            if (item.m_teamType == season)
                m_center.CenterOn(item.Object, immediate);
    }

    private void onCenter(SceneObject item) => m_currentTeamType = item.GetComponent<Title005Item>()!.m_teamType;
}
