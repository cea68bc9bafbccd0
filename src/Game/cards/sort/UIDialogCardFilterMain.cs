using static K7.Game.UIDialogCardFilterCharaMain;

namespace K7.Game;

using Choice = (Enum Value, string Label);
using Text = FixedStringAppStringCmn.ID;

/// <summary>
/// The filters of a list of cards, as groups of buttons in a list. The world says how many there are: each part of the story has
/// a button, and each character, in the group of the team. The groups are made once, after the one in the template.
/// </summary>
public sealed class UIDialogCardFilterMain : MonoAutoHierarchy
{
    private static readonly Sys.TeamType[] Teams =
        [Sys.TeamType.Spring, Sys.TeamType.Summer, Sys.TeamType.Autumn, Sys.TeamType.Winter, Sys.TeamType.Others];

    private readonly List<UIDialogCardFilterCharaChildMain> m_childMain = [];
    [Part] private UIScrollViewCamera? m_camera;
    [Part] private CommonFilterButtons? m_template;
    private CommonFilterButtons m_boostMain = null!;
    private CommonFilterButtons m_rarityMain = null!;
    private CommonFilterButtons m_closenessMain = null!;
    private CommonFilterButtons m_attrMain = null!;
    private CommonFilterButtons m_partMain = null!;
    private CommonFilterButtons m_teamMain = null!;

    /// <summary>To be called while the page is shown, for only then its buttons take orders.</summary>
    public void Setup()
    {
        m_rarityMain = Make(Text.Rarity, SortFilterCommon.FilterTypeRarity.All, Enum.GetValues<Sys.Rarity>()
            .Select(rarity => ((Enum)(SortFilterCommon.FilterTypeRarity)rarity, SysString.GetRarityName((int)rarity))));
        m_attrMain = Make(Text.Attribute, SortFilterCommon.FilterTypeAttr.All,
        [
            (SortFilterCommon.FilterTypeAttr.Co, SysString.GetCommon(Text.Category_Co)),
            (SortFilterCommon.FilterTypeAttr.Ac, SysString.GetCommon(Text.Category_Ac)),
            (SortFilterCommon.FilterTypeAttr.Sr, SysString.GetCommon(Text.Category_Sr)),
        ]);
        m_closenessMain = Make(Text.Closeness, SortFilterCommon.FilterTypeIntimacy.All,
        [
            (SortFilterCommon.FilterTypeIntimacy.Max, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_BondMax)),
            (SortFilterCommon.FilterTypeIntimacy.Unachieved,
                SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_BondYet)),
        ]);
        m_boostMain = Make(Text.EventInfo, SortFilterCommon.FilterTypeBoost.All,
        [
            (SortFilterCommon.FilterTypeBoost.Boost, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_Boost)),
            (SortFilterCommon.FilterTypeBoost.NonBoost,
                SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Sort_NonBoost)),
        ]);
        m_partMain = Make(Text.Act, default(Sys.Filter.Act), Sys.GetActList()
            .Select(act => ((Enum)(Sys.Filter.Act)act, SysString.Format("{0} {1}", SysString.GetCommon(Text.Act), act))));
        m_teamMain = Make(Text.Class, default(Sys.TeamType), Teams.Select(team => ((Enum)team, NameOf(team))));
        foreach (var team in Teams)
            m_childMain.Add(new(team, Make(null, default(Sys.CharaID), CharactersOf(team)
                .Select(chara_id => ((Enum)(Sys.CharaID)chara_id, SysString.GetCharaFirstName(chara_id))), NameOf(team))));
        foreach (var button in m_teamMain.Button)
            button.AddDelegate(_ => ShowTeams(resetPos: false));
    }

    /// <summary>Lights what the filter lets through.</summary>
    public void Write(SortFilterCommon.FilterData filter)
    {
        Light(m_boostMain, [filter.filterTypeBoost]);
        Light(m_rarityMain, filter.filterTypeRarityList.Cast<Enum>());
        Light(m_closenessMain, [filter.filterTypeIntimacy]);
        Light(m_attrMain, filter.filterTypeAttrList.Cast<Enum>());
        Light(m_partMain, filter.filterTypePartList.Select(act => (Enum)(Sys.Filter.Act)act));
        var characters = filter.filterTypeCharaList.Select(chara_id => (Enum)(Sys.CharaID)chara_id).ToList();
        Light(m_teamMain, Teams.Where(team => getList(team, filter.filterTypeCharaList).Count > 0).Cast<Enum>());
        ShowTeams(resetPos: true);
        foreach (var child in m_childMain)
            Light(child.Buttons, characters);
    }

    /// <summary>What is lit, as a filter of its own.</summary>
    public SortFilterCommon.FilterData Read() => new()
    {
        filterTypeBoost = ChosenOf<SortFilterCommon.FilterTypeBoost>(m_boostMain)[0],
        filterTypeRarityList = ChosenOf<SortFilterCommon.FilterTypeRarity>(m_rarityMain),
        filterTypeIntimacy = ChosenOf<SortFilterCommon.FilterTypeIntimacy>(m_closenessMain)[0],
        filterTypeAttrList = ChosenOf<SortFilterCommon.FilterTypeAttr>(m_attrMain),
        filterTypePartList = IsAll(m_partMain)
            ? Sys.GetActList()
            : ChosenOf<Sys.Filter.Act>(m_partMain).ConvertAll(act => (int)act),
        filterTypeCharaList =
        [
            .. m_childMain.Where(child => IsShown(child.TeamType)).SelectMany(child => IsAll(child.Buttons)
                ? CharactersOf(child.TeamType)
                : ChosenOf<Sys.CharaID>(child.Buttons).ConvertAll(chara => (int)chara)),
        ],
    };

    /// <summary>Places the groups that are shown.</summary>
    /// <param name="reset">Whether the list goes back to its start.</param>
    public void Refresh(bool reset)
    {
        // Laying the table out refreshes the list, too.
        m_camera!.ResetPos = reset;
        m_camera.LinkItem.GetComponent<Table>()?.LayOut();
        m_camera.Refresh(reset);
    }

    private static string NameOf(Sys.TeamType team) =>
        team == Sys.TeamType.Others ? SysString.GetCommon(Text.Other) : SysString.GetClassString(team);

    // Groups ---------------------------------------------------------------------------------------------------------

    private CommonFilterButtons Make(Text? title, Enum all, IEnumerable<Choice> choices, string titleText = "")
    {
        var copy = m_template!.Object.Copy(m_camera!.LinkItem, active: false);
        var group = copy.GetComponent<CommonFilterButtons>()!;
        List<Choice> buttons = [(all, SysString.GetCommon(Text.All)), .. choices];
        var first = group.Button[0].Object;
        for (var i = 1; i < buttons.Count; i++)
            first.Copy(first.Parent!);
        group.Reset();
        copy.SetActive(true);
        group.SetTitle(title is { } id ? SysString.GetCommon(id) : titleText);
        group.SetMultiPress(true);
        group.SetAllFlag(0);
        for (var i = 0; i < buttons.Count; i++)
        {
            group.SetEnum(i, buttons[i].Value);
            group.SetButtonLabel(i, buttons[i].Label);
        }
        group.LayOut();
        return group;
    }

    /// <summary>Lights the choices. None and all of them are the same to a filter, and have a button of their own.</summary>
    private static void Light(CommonFilterButtons group, IEnumerable<Enum> chosen)
    {
        var all = group.AllButton!.EnumType!;
        var lit = chosen.Where(value => Array.Exists(group.Button, button => value.Equals(button.EnumType))).ToList();
        group.SetEnumList(lit.Count == 0 || lit.Contains(all) || lit.Count == group.Button.Length - 1 ? [all] : lit);
    }

    private static List<T> ChosenOf<T>(CommonFilterButtons group) where T : struct, Enum => [.. group.GetEnumList().Cast<T>()];

    private static bool IsAll(CommonFilterButtons group) => group.AllButton!.IsOn;

    private bool IsShown(Sys.TeamType team) => IsAll(m_teamMain) || m_teamMain.GetEnumList().Contains(team);

    /// <summary>
    /// Shows the characters of the teams that are lit. Those of the others are all chosen when their team comes back.
    /// </summary>
    private void ShowTeams(bool resetPos)
    {
        foreach (var child in m_childMain)
        {
            SetShown(child.Buttons, IsShown(child.TeamType));
            if (!IsShown(child.TeamType))
                child.On_AllButtonOnly();
        }
        Refresh(resetPos);
    }

    private static void SetShown(CommonFilterButtons group, bool isShown) =>
        group.Object.GetOrAddComponent<UIScrollViewItem>().Hide = !isShown;
}
