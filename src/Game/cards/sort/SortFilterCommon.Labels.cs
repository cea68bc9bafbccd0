using Text = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

public abstract partial class SortFilterCommon
{
    /// <summary>What a list's button says that is sorted by a key and passes one test.</summary>
    public static string SortFilterLabel(SortType sortType, FilterType filterType)
    {
        if (sortType == SortType.None && filterType == FilterType.None)
            return SysString.GetCommon(Text.All);
        var sort = sortType switch
        {
            SortType.None => SysString.GetCommon(Text.All),
            SortType.CharaId or SortType.StarSkillLevel => "",
            _ => NameOf(sortType),
        };
        return $"{sort}/{NameOf(filterType)}";
    }

    /// <summary>What the button of a list with a whole filter says: how it is sorted, and whether anything is left out.</summary>
    public static string SortFilterLabel(SortType sortType, FilterDataBase filter)
    {
        var isMixed = filter.filterTypeBoost != FilterTypeBoost.All
            || filter.filterTypePartList.Count != Sys.GetMaxAct()
            || !filter.filterTypeAttrList.Contains(FilterTypeAttr.All)
            || !filter.filterTypeRarityList.Contains(FilterTypeRarity.All)
            || filter.filterTypeIntimacy != FilterTypeIntimacy.All
            || filter.filterTypeCharaList.Count != SysMaster.GetCharactorIdList_ExceptMaterial()?.Count;
        return $"{NameOf(sortType)}/{SysString.GetCommon(isMixed ? Text.Mix : Text.All)}";
    }

    /// <summary>The name of a key; empty for those that no list offers.</summary>
    public static string NameOf(SortType sortType) => Name(sortType switch
    {
        SortType.CharaId => Text.Character,
        SortType.Rarity => Text.Rarity,
        SortType.CardIntimacy => Text.Closeness,
        SortType.CardLevel => Text.Level,
        SortType.GetDate => Text.Join,
        SortType.BloomCount => Text.Blooming,
        SortType.SpecialTrainingLevel => Text.TrainingCount,
        SortType.Comedy => Text.Co,
        SortType.Action => Text.Ac,
        SortType.Serious => Text.Sr,
        SortType.Total => Text.TotalActing,
        SortType.StarSkillLevel => Text.Skill,
        _ => null,
    });

    /// <summary>The name of a test; empty for those that no list offers.</summary>
    public static string NameOf(FilterType filterType) => Name(filterType switch
    {
        FilterType.None => Text.All,
        FilterType.Comedy => Text.Category_Co,
        FilterType.Action => Text.Category_Ac,
        FilterType.Serious => Text.Category_Sr,
        FilterType.Spring => Text.ClassSpring,
        FilterType.Summer => Text.ClassSummer,
        FilterType.Autumn => Text.ClassAutumn,
        FilterType.Winter => Text.ClassWinter,
        FilterType.TeamTypeOthers => Text.Other,
        _ => null,
    });

    private static string Name(Text? text) => text is { } id ? SysString.GetCommon(id) : "";
}
