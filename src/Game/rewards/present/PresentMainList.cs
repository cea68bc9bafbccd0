namespace K7.Game;

/// <summary>
/// The two lists, of which one is shown, and how many rows it has. Each keeps the place that it was scrolled to.
/// </summary>
public sealed class PresentMainList : CommonAnimatorObject
{
    private const int limit = 500;

    [Authored] private ScrollView m_box = null!;
    [Authored] private ScrollView m_history = null!;
    [Authored] private Label m_count = null!;

    private PresentData m_data = null!;
    private PresentMainFilter m_filter = null!;
    private PresentMainSort m_sort = null!;
    private ScrollView m_list = null!;
    private Action<long>? m_getEvent;

    /// <summary>The rows of the list that is shown, from the top.</summary>
    private List<PresentData.ItemData> m_rows = [];

    public void SetUp(PresentData data, PresentMainFilter filter, PresentMainSort sort)
    {
        (m_data, m_filter, m_sort) = (data, filter, sort);
        m_box.blank.Write(PresentString.Get(FixedStringAppStringPresent.ID.Pr_BlankText01));
        m_history.blank.Write(PresentString.Get(FixedStringAppStringPresent.ID.Pr_BlankText02));
    }

    public void GetItemEvent(Action<long> getEvent) => m_getEvent = getEvent;

    /// <inheritdoc cref="Update"/>
    public void UpdateBox(bool refresh) => change(m_box, refresh);

    /// <inheritdoc cref="Update"/>
    public void UpdateHistory(bool refresh) => change(m_history, refresh);

    /// <param name="refresh">Whether the list goes back to its start.</param>
    public void Update(bool refresh)
    {
        var (rows, ids) = m_list == m_box ? (m_data.Box, m_data.BoxIdList) : (m_data.History, m_data.HistoryIdList);
        m_rows = m_sort.GetSort(m_filter.GetIdxList() ?? []).ConvertAll(place => rows[ids[place]]);
        m_list.blank.Object.SetActive(m_rows.Count == 0);
        m_count.Text = $"{m_rows.Count}/{limit}";
        if (m_list.camera.IsRecycle)
            m_list.camera.OnFilter(m_rows.Count, refresh);
        else if (m_rows.Count > 0)
            m_list.camera.OnStart(PresentData.PathItem, m_rows.Count, m_data.TagName, setItem, null);
    }

    public void RemoveBox(List<long> ids)
    {
        if (ids.Count == 0)
            return;
        m_data.RemoveBox(ids);
        m_filter.Execute();
        Update(false);
    }

    /// <summary>The box's first presents as they are shown.</summary>
    public long[] GetBoxAll(int length) => m_list == m_box ? [.. m_rows.Take(length).Select(row => row.presentId)] : [];

    private void change(ScrollView list, bool refresh)
    {
        m_list = list;
        m_box.parent.SetActive(list == m_box);
        m_history.parent.SetActive(list == m_history);
        Update(refresh);
    }

    private void setItem(int index, SceneObject row)
    {
        if (index >= m_rows.Count)
            return;
        var item = row.GetComponent<PresentItemMain>()!;
        item.BtnEvent(m_getEvent);
        item.Change(m_rows[index]);
    }

    [Authored]
    public sealed class ScrollView
    {
        public SceneObject parent = null!;
        public UIScrollViewCamera camera = null!;
        public Label blank = null!;
    }
}
