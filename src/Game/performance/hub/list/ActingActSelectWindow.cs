using Templates = K7.Game.SysPath.Prefab.UI.Acting;

namespace K7.Game;

/// <summary>The programs of one tab, from the bottom up. The one in the middle is large.</summary>
public sealed class ActingActSelectWindow : MonoAutoHierarchy
{
    [Part] private UIScrollViewScaling m_scrollView = null!;
    [Part("Link_Item")] private SceneObject m_linkItem = null!;
    [Part("*Blank*")] private CommonLabelObject m_blankText = null!;
    [Authored] private ActingUtil.TabType m_tabType;

    private Action<int>? onScaling;
    private Action<int>? onClickItem;

    public ActingUtil.TabType Tab => m_tabType;

    public SceneObject? LargeEntry => m_scrollView.Large?.Object;

    public bool IsCreate { get; private set; }

    /// <summary>In the order in which they stand, the hidden ones too.</summary>
    private List<ProgramEntry> Entries => [.. m_linkItem.Children.Select(child => child.GetComponent<ProgramEntry>()!)];

    public void OnAwake(Action<int> onScaling, Action<int> onClickItem)
    {
        (this.onScaling, this.onClickItem) = (onScaling, onClickItem);
        m_scrollView.OnScaling += onScalingItem;
        m_blankText.SetLabel(SysString.GetActing(FixedStringAppStringActing.ID.Ac_BlankText02));
    }

    public new void SetActive(bool enable)
    {
        base.SetActive(enable);
        if (enable && m_blankText.Object.ActiveSelf)
            onScaling?.Invoke(0);
    }

    public void CreateItem() => createItemCheck();

    public void Refresh(int pageNum) => m_scrollView.Refresh(pageNum);

    public void DisabledDraggableCamera() => m_scrollView.DisabledDraggableCamera();

    /// <summary>Hides what doesn't pass, and tells what is left.</summary>
    public List<int> OnFilter(List<Enum> enumList)
    {
        var passing = ActingUtil.GetProgramIdList(enumList);
        foreach (var entry in Entries)
            entry.Place.Hide = !passing.Contains(entry.ProgramID);
        ShowFromStart();
        List<int> shown = [.. Entries.Where(entry => !entry.Place.Hide).Select(entry => entry.ProgramID)];
        m_blankText.SetActive(shown.Count == 0);
        if (shown.Count == 0)
            onScaling?.Invoke(0);
        return shown;
    }

    /// <summary>A program's place among the shown entries, from 1; the last place if it isn't among them.</summary>
    public int GetPageNum(int program_id)
    {
        var shown = Entries.FindAll(entry => !entry.Place.Hide);
        return shown.FindIndex(entry => entry.ProgramID == program_id) is >= 0 and var index ? index + 1 : shown.Count;
    }

    public void Reverse()
    {
        foreach (var entry in Entries)
            entry.Object.SiblingIndex = 0;
        ShowFromStart();
    }

    /// <summary>Brings the first program that is held today into the middle.</summary>
    public void SetPageWeek()
    {
        if (Entries.FindIndex(entry => entry is ActingActSelectItem { IsFilter: false }) is >= 0 and var index)
            Refresh(index + 1);
    }

    public void hideItem(int program_id) => Entries.Find(entry => entry.ProgramID == program_id)?.SetActive(false);

    private void createItemCheck()
    {
        if (IsCreate)
            return;
        IsCreate = true;
        foreach (var program in ActingUtil.ShownIn(m_tabType))
            createItem(program);
        m_blankText.SetActive(Entries.Count == 0);
        m_scrollView.Reposition();
    }

    private void createItem(MProgramObject mProgram)
    {
        var hasDayLessons = mProgram.Traits.Company == LessonCompany.TwoTeachers;
        var entry = AppUIManager.CreateInstance(
            hasDayLessons ? Templates.Path_Acting_ActSel_Item2 : Templates.Path_Acting_ActSel_Item,
            m_linkItem, AppSceneActing.TagName);
        entry.Name = $"program_id = {mProgram.program_id}";
        entry.SetLayerChildren(AppUIManager.GetLayer(App.UI.MainScrollView), true);
        var program = entry.GetComponent<ProgramEntry>()!;
        program.Init(mProgram.program_id, onClickItem);
        if (!hasDayLessons) // those lead on from either look
            program.Place.OnSmallTap(() => m_scrollView.BringToMiddle(program.Place));
    }

    private void ShowFromStart()
    {
        m_scrollView.Reposition();
        Refresh(1);
    }

    private void onScalingItem(UIScrollViewItem item)
    {
        if (!item.Hide)
            onScaling?.Invoke(item.GetComponent<ProgramEntry>()!.ProgramID);
    }
}
