using TabType = K7.Game.ActingUtil.TabType;

namespace K7.Game;

/// <summary>The list of programs: a window for each tab, of which one is shown.</summary>
public sealed class ActingActSelect : CommonAnimatorObject
{
    [Part] private ActingActSelectWindow[] m_window = [];

    /// <summary>The tab to which the way back from a program leads.</summary>
    public TabType CurrentTab { get; set; }

    /// <summary>The program that is in the middle.</summary>
    public SceneObject? LargeEntry => Array.Find(m_window, window => window.Object.ActiveSelf)?.LargeEntry;

    /// <param name="onScaling">Told the program that has come into the middle.</param>
    public void OnAwake(Action<int> onScaling, Action<int> onClickItem)
    {
        SetActive(false);
        foreach (var window in m_window)
        {
            window.SetActive(false);
            window.OnAwake(onScaling, onClickItem);
        }
    }

    public void CreateItem(TabType tab)
    {
        WindowOf(tab).CreateItem();
        if (tab == TabType.Week)
            WindowOf(tab).SetPageWeek();
    }

    public void SwitchWindow(TabType tab)
    {
        foreach (var window in m_window)
            window.SetActive(window.Tab == tab);
    }

    public void In(TabType tab, Action? finishDel)
    {
        SwitchWindow(tab);
        In(finishDel);
    }

    public List<int> OnFilter(List<Enum> enumList) => WindowOf(TabType.Main).OnFilter(enumList);

    public void DisableScrollView() => Array.ForEach(m_window, window => window.DisabledDraggableCamera());

    /// <summary>Brings a program into the middle of its window.</summary>
    public void ResetPos(int program_id)
    {
        if (SysMaster.GetProgramObject(program_id) is not { } program)
            return;
        var window = WindowOf(ActingUtil.GetTabType(program.program_type));
        window.Refresh(window.Tab == TabType.Main ? window.GetPageNum(program_id) : ActingUtil.GetPageNum(program_id));
    }

    public void Reverse(TabType tab) => WindowOf(tab).Reverse();

    private ActingActSelectWindow WindowOf(TabType tab) => m_window.First(window => window.Tab == tab);
}
