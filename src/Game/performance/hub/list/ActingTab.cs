using TabType = K7.Game.ActingUtil.TabType;

namespace K7.Game;

/// <summary>The three tabs over the list of programs. That of the events is grey while none has a program.</summary>
public sealed class ActingTab : CommonTab
{
    /// <param name="onTabClick">Told of a tap on a tab that isn't on, and how that tab looked.</param>
    public void OnAwake(Action<TabType, CommonTabButton.State> onTabClick)
    {
        if (ActingUtil.IsEventClosed)
            SetGreyedOut((int)TabType.Event, true);
        foreach (var tab in Enum.GetValues<TabType>())
            SetDelegate((int)tab, state =>
            {
                if (state != CommonTabButton.State.On)
                    onTabClick(tab, state);
            });
        Reposition();
    }

    public void In(TabType tab, Action? finishDel)
    {
        SelectOneButton((int)tab);
        In(finishDel);
    }
}
