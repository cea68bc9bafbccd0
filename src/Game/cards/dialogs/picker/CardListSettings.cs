namespace K7.Game;

/// <summary>
/// How the player has sorted and filtered a list of cards. A list with a name keeps it for the rest of the run.
/// </summary>
internal sealed class CardListSettings
{
    private readonly string? m_name;

    /// <summary>The settings as they were left, or the usual ones.</summary>
    /// <param name="name">What they are kept under; nothing for a list that starts afresh each time.</param>
    public CardListSettings(string? name, SortFilterCommon.SortType sortType, SortFilterCommon.OrderType orderType)
    {
        m_name = name;
        (SortType, OrderType) = (sortType, orderType);
        if (name is null)
            return;
        SortType = (SortFilterCommon.SortType)AppGlobalManager.GetInt(SortKey, (int)sortType);
        OrderType = (SortFilterCommon.OrderType)AppGlobalManager.GetInt(OrderKey, (int)orderType);
        Filter = AppGlobalManager.GetObject(FilterKey(name), null) as SortFilterCommon.FilterData ?? Filter;
    }

    public SortFilterCommon.SortType SortType { get; set; }

    public SortFilterCommon.OrderType OrderType { get; private set; }

    public SortFilterCommon.FilterData Filter { get; set; } = new();

    public bool IsDescending => OrderType == SortFilterCommon.OrderType.Descending;

    private string SortKey => $"{m_name}_sort";

    private string OrderKey => $"{m_name}_order";

    /// <summary>Filters name the characters that pass. When there are others by now, the kept ones are forgotten.</summary>
    /// <param name="countKey">Where the number of characters is kept.</param>
    public static void ForgetOutdatedFilters(string countKey, params ReadOnlySpan<string> names)
    {
        var count = SysMaster.Instance.m_chara?.Length ?? 0;
        if (AppGlobalManager.GetInt(countKey, count) != count)
            foreach (var name in names)
                AppGlobalManager.DeleteObject(FilterKey(name));
        AppGlobalManager.SetInt(countKey, count);
    }

    public void TurnOrder() =>
        OrderType = IsDescending ? SortFilterCommon.OrderType.Ascending : SortFilterCommon.OrderType.Descending;

    public void Save()
    {
        if (m_name is null)
            return;
        AppGlobalManager.SetInt(SortKey, (int)SortType);
        AppGlobalManager.SetInt(OrderKey, (int)OrderType);
        AppGlobalManager.SetObject(FilterKey(m_name), Filter);
    }

    private static string FilterKey(string name) => $"{name}_filter";
}
