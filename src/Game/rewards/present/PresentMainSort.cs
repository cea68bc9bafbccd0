namespace K7.Game;

/// <summary>The button that turns a list round. Each list keeps its direction for the visit.</summary>
public sealed class PresentMainSort : CommonAnimatorObject
{
    [Authored] private CommonButton m_btn = null!;

    private readonly Manager m_box = new();
    private readonly Manager m_history = new();
    private Manager m_current = new();
    private Action? m_btnEvent;

    public enum SortType
    {
        Ascending,
        Descending,
    }

    /// <param name="btnEvent">Hears that the list has to be turned round.</param>
    public void SetUp(Action? btnEvent)
    {
        m_btnEvent = btnEvent;
        this.btnEvent();
    }

    /// <summary>Binds the button.</summary>
    public void btnEvent() => m_btn.SetDelegate(_ =>
    {
        m_current.ChangeSort();
        change(m_current);
        m_btnEvent?.Invoke();
    });

    public void ChangeBox() => change(m_box);

    public void ChangeHistory() => change(m_history);

    public List<int> GetSort(List<int> positions) => m_current.GetSort(positions);

    private void change(Manager manager)
    {
        m_current = manager;
        m_btn.SetSprite(manager.IsAscending ? "SortBtn_Up" : "SortBtn_Dw");
    }

    /// <summary>Descending is the server's own order.</summary>
    public sealed class Manager
    {
        public SortType Type { get; set; } = SortType.Descending;
        public bool IsAscending => Type == SortType.Ascending;
        public bool IsDescending => Type == SortType.Descending;

        public void ChangeSort() => Type = IsAscending ? SortType.Descending : SortType.Ascending;

        public List<int> GetSort(List<int> positions) => [.. IsAscending ? Enumerable.Reverse(positions) : positions];
    }
}
