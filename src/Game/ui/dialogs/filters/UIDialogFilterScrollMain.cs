/*
 * Turns the groups of a filter state into sets of buttons and reads the choice back from them.
 * Init sets the groups up and collects them in m_itemList; SetEnumList and GetEnumList then work
 * through that list, so the result follows the order of the groups in the state.
 */
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// Groups of filter buttons below each other. The small dialog has one group of its own, the others make theirs from
/// templates.
/// </summary>
public sealed class UIDialogFilterScrollMain : MonoAutoHierarchy
{
    private const int LongRow = 6;

    private readonly List<CommonFilterButtons> m_itemList = [];
    [Part] private Table? m_table;
    [Part("Link_Item")] private SceneObject? m_linkItem;
    [Part] private CommonFilterButtons? m_filterButtons;
    [Part] private UIScrollViewCamera? m_camera;

    public void Init(Window size, UIDialogFilterScroll.State state, string? tagName)
    {
        foreach (var group in state.GetItems)
        {
            // Other sizes get an instance for each group under m_linkItem. Middle has only the
            // built-in m_filterButtons, so once that is in the list, further groups are passed
            // over.
            if (size != Window.Middle)
                Setup(AppUIManager.CreateInstance(PathOf(size, group), m_linkItem!, tagName)
                    .GetComponent<CommonFilterButtons>(), group);
            else if (m_itemList.Count == 0)
                Setup(m_filterButtons, group);
        }
        // Waits for the loop, so that the table measures all groups at once.
        m_table?.LayOut();
        m_camera?.Refresh(true);
    }

    public void SetEnumList(IReadOnlyCollection<Enum> list)
    {
        foreach (var group in m_itemList)
            group.SetEnumList(list);
    }

    public List<Enum> GetEnumList() => [.. m_itemList.SelectMany(group => group.GetEnumList())];

    private static string PathOf(Window size, UIDialogFilterScroll.State.Item group)
    {
        const string folder = UIDialogManagerBase.UI_DIALOG_PREFAB_PATH;
        var letter = size == Window.Large ? 'L' : 'W';
        // Two rows count before the number of buttons: 8 buttons in two rows take Item02. In one
        // row, 6 or more take Item01_6, which is the W template even in a Large window, and 5 take
        // Item01.
        return group.GetRowLength == 2 ? $"{folder}DialogCont{letter}_Filter_Item02.prefab"
            : group.GetButtons.Length >= LongRow ? folder + "DialogContW_Filter_Item01_6.prefab"
            : $"{folder}DialogCont{letter}_Filter_Item01.prefab";
    }

    private void Setup(CommonFilterButtons? buttons, UIDialogFilterScroll.State.Item group)
    {
        if (buttons is null)
            return;
        m_itemList.Add(buttons);
        buttons.SetTitle(group.GetTitleString);
        buttons.SetMultiPress(group.IsMultiPress);
        buttons.SetDoublePress(group.IsDoublePress);
        // Runs over the places of the template, not the buttons of the group. With 4 places, a
        // group of 3 hides the last one, and a group of 5 loses its fifth button. A null in
        // between hides just its own place.
        for (var i = 0; i < buttons.Button.Length; i++)
        {
            var button = i < group.GetButtons.Length ? group.GetButtons[i] : null;
            buttons.SetActive(i, button is not null);
            if (button is null)
                continue;
            buttons.SetButtonLabel(i, button.GetButtonString);
            buttons.SetEnum(i, button.GetEnumType);
            if (button.IsAll)
                buttons.SetAllFlag(i);
            if (button.IsSelectAll)
                buttons.SetSelectAllFlag(i);
        }
        // The table below measures the group right away.
        buttons.LayOut();
    }
}
