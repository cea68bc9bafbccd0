namespace K7.Game;

/// <summary>
/// Which signs icons need under a filter. Where all cards are of one class, or of one kind of acting, saying so on each is idle.
/// </summary>
internal readonly struct CardSigns(SortFilterCommon.FilterDataBase? filter)
{
    public bool IsClass { get; } = filter is null || HasClasses(filter.filterTypeCharaList);

    public bool IsType { get; } = filter is null || HasTypes(filter.filterTypeAttrList);

    public void Show(UICardIcon icon, MCardObject m_card, MCharaObject m_chara)
    {
        icon.SetGroup((Sys.AttrType)m_card.attr_type);
        icon.EnableGroup(IsType);
        icon.SetClass((Sys.TeamType)m_chara.team_type);
        icon.EnableClass(IsClass);
    }

    /// <summary>An ensemble doesn't count for a class of its own.</summary>
    private static bool HasClasses(List<int> characters)
    {
        var first = 0;
        foreach (var chara_id in characters)
        {
            if (SysMaster.GetCharaObject(chara_id)?.team_type
                is not (>= (int)Sys.TeamType.Spring and <= (int)Sys.TeamType.Others and var team))
                continue;
            if (first != 0 && first != team)
                return true;
            first = team;
        }
        return false;
    }

    private static bool HasTypes(List<SortFilterCommon.FilterTypeAttr> types) =>
        types.Contains(SortFilterCommon.FilterTypeAttr.All)
        || types.FindAll(type => type is >= SortFilterCommon.FilterTypeAttr.Co and <= SortFilterCommon.FilterTypeAttr.Sr)
            .Distinct().Count() != 1;
}
