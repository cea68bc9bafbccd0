namespace K7.Game;

/// <summary>The tabs of the box and its history.</summary>
public sealed class PresentMainTab : CommonTab
{
    private Tab m_current;

    public enum Tab
    {
        Box,
        History,
    }

    public CommonTabButton Box => Button[(int)Tab.Box];
    public CommonTabButton History => Button[(int)Tab.History];

    /// <summary>A press on the tab that is on does nothing.</summary>
    public void SetUp(Action clickBox, Action clickHistory)
    {
        Box.SetDelegate(_ => press(Tab.Box, clickBox));
        History.SetDelegate(_ => press(Tab.History, clickHistory));
    }

    public void TabBox() => select(Tab.Box);

    public void TabHistory() => select(Tab.History);

    private void select(Tab tab) => SelectOneButton((int)(m_current = tab));

    private void press(Tab tab, Action click)
    {
        if (m_current == tab)
            return;
        select(tab);
        click();
    }
}
