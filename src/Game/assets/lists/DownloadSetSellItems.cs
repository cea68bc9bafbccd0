namespace K7.Game;

/// <summary>The pictures of all that the shop may show: items, what its sets contain, and what always stands there.</summary>
public static class DownloadSetSellItems
{
    private const int FirstPracticeCard = 364;
    private const int LastPracticeCard = 381;

    /// <summary>Each path once, in the order in which the shop shows them.</summary>
    public static List<string> SetSellItems()
    {
        var seen = new HashSet<string>();
        var paths = new List<string>();
        foreach (var item in SysMaster.Instance.m_item ?? [])
            Add(SysPath.GetItem(item.item_id));
        // What can be bought now comes before the rest.
        foreach (var product in (SysRequestShopSet.Instance?.products ?? []).OrderBy(product => product.enable != 1))
            foreach (var part in product.item_data ?? [])
                Add(SysPath.GetIcon(part.type, part.option_id));
        foreach (var type in (ReadOnlySpan<Sys.ItemType>)[Sys.ItemType.FreeDiamond, Sys.ItemType.Coin, Sys.ItemType.FriendPoint])
            Add(SysPath.GetIcon((int)type, 0));
        for (var card = FirstPracticeCard; card <= LastPracticeCard; card++)
            Add(SysPath.GetCardIcon(card));
        for (var variation = 1; variation <= 9; variation++)
            Add(SysPath.GetCardIcon(50, variation));
        for (var set = 1; set <= 16; set++)
            Add(SysPath.GetItem($"set{set:00}"));
        return paths;

        void Add(string path)
        {
            if (path != "" && seen.Add(path))
                paths.Add(path);
        }
    }
}
