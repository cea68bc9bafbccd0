/*
 * Shows crossings and camp stories in a single list, sorted and filtered by year, kind and read
 * state. OnAwake binds the bar, sets the filter to everything, builds an item for each row of
 * Scene.Data.OtherStoriesData and then calls updateScrollView. The two toggles and the filter
 * dialog change their state and call updateScrollView again, which sorts that shared list in place
 * and moves or hides the items. Rows find their items by the key from getListIndex, so a row whose
 * key itemCreate never saw makes the lookup throw.
 */
using System.Collections;
using static K7.Game.StorySelectUtil;
using Choice = K7.Game.UIDialogFilterScroll.State.Item.Button;
using Kind = K7.Game.Sys.Filter.kBackStageStoryType;
using Paths = K7.Game.SysPath.Prefab.UI.Story;
using Row = K7.Game.StoryData.OtherStories;
using RowType = K7.Game.StoryData.EnumLinkItemType;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>The page of crossings and camp. Its rows are made once, and then only sorted and hidden.</summary>
public sealed class StoryCtrlCross : StoryPanel02Base
{
    private const int RowsPerFrame = 4;

    private Dictionary<(Kind, RowType, int), StoryCrossItemMain> m_scrollViewItemList = [];
    private StoryCtrlSortBtnCross m_storyCtrlSortBtnCross = null!;
    private StoryYearFilter m_filter = null!;
    private bool m_order; // descending
    private bool m_isReadFilter; // unread ones only

    /// <summary>The row at which the list opens, counted from 1 among the shown ones.</summary>
    private int m_pageNum;

    private Kind ChosenKind => GetFilterBackStageList(m_filter.Selection).FirstOrDefault();

    /// <summary>
    /// Headings and placeholders have story id 0, and a crossing and a camp story may share an id,
    /// so the id needs kind and row type beside it.
    /// </summary>
    public static (Kind, RowType, int) getListIndex(Kind kind, RowType rowType, int storyId) => (kind, rowType, storyId);

    public static UIDialogFilterScroll.State getFilterDialogState() => new(
        StoryYearFilter.Years(emptyPlaces: 0),
        new(typeof(Kind), Say(Text.St_Heading01), 1, IsMultiPress: false, IsDoublePress: true,
            new Choice(Kind.Camp, Say(Text.St_Title06)), new Choice(Kind.Cross, Say(Text.St_Title03)), null,
            new Choice(Kind.All, SysString.All, IsAll: true)));

    public IEnumerator OnAwake(StoryCtrlSortBtnCross bar)
    {
        (m_storyCtrlSortBtnCross, m_order, m_isReadFilter) = (bar, false, false);
        m_filter = new(UIDialog.Window.Large, getFilterDialogState, onFilter) { Selection = [Sys.Filter.Year.All, Kind.All] };
        bar.disp.SetDelegate(() => Toggle(ref m_isReadFilter));
        bar.sub.SetDelegate(() => Toggle(ref m_order));
        bar.main.SetDelegate(() => inFilterDialog(m_filter.Selection));
        // The items have to exist before updateScrollView looks them up, so this step must finish
        // first.
        yield return itemCreate();
        updateScrollView();
        yield return true;
    }

    public IEnumerator itemCreate()
    {
        m_scrollViewItemList = [];
        foreach (var (i, row) in Scene.Data.OtherStoriesData.Index())
        {
            m_scrollViewItemList[KeyOf(row)] = Create(row);
            // Pauses after rows 0, 4, 8 and so on: the first step makes one row, the later ones
            // four.
            if (i % RowsPerFrame == 0)
                yield return false;
        }
        SetLayerChildren();
        yield return true;
    }

    /// <summary>Whether the filter leaves this kind out.</summary>
    public bool linkItemFilter(Kind kind) => ChosenKind != Kind.All && kind != ChosenKind;

    public void updateScrollView()
    {
        var bar = m_storyCtrlSortBtnCross;
        var isFiltered = m_filter.Chosen != Sys.Filter.Year.All || ChosenKind != Kind.All;
        bar.main.SetLabel(isFiltered ? SysString.GetCommon(FixedStringAppStringCmn.ID.Mix) : SysString.All);
        bar.disp.SetSprite(GetFilterSpriteName(m_isReadFilter));
        bar.sub.SetSprite(GetSortSpriteName(m_order));

        var rows = Scene.Data.OtherStoriesData;
        rows.Sort(compareSort);
        var shown = new List<Row>();
        foreach (var (i, row) in rows.Index())
        {
            // A placeholder is hidden when the last row shown before it is a story. If the unread
            // filter hides each crossing, that last row is their heading, and the placeholder
            // stays.
            var isHidden = linkItemFilter(row.storyType) || row.linkItemType switch
            {
                RowType.Item => m_isReadFilter && !row.IsNew || m_filter.Hides(row.opDate),
                RowType.Blank => shown is [.., { linkItemType: RowType.Item }],
                _ => false,
            };
            Place(m_scrollViewItemList[KeyOf(row)], i, isHidden);
            if (!isHidden)
                shown.Add(row);
        }
        // FindIndex gives -1 when no shown row was read last, and the list opens at row 1; a match
        // at index 4 gives 5.
        m_pageNum = Math.Max(0, shown.FindIndex(WasReadLast)) + 1;
        Reposition();
        Refresh(m_pageNum);
    }

    /// <summary>In either order a kind begins with its heading and ends with its placeholder.</summary>
    public int compareSort(Row x, Row y)
    {
        // Only kind and id are swapped. In descending order stories 3 and 8 compare as 8 to 3, so
        // 8 comes first, while the row type still compares x to y.
        var (a, b) = m_order ? (y, x) : (x, y);
        return (a.storyType, x.linkItemType, a.storyId).CompareTo((b.storyType, y.linkItemType, b.storyId));
    }

    public override void Refresh() => Refresh(m_pageNum);

    public void inFilterDialog(List<Enum> selection)
    {
        m_filter.Selection = selection;
        m_filter.In();
    }

    public void onFilter(List<Enum> selection)
    {
        m_filter.Selection = selection;
        updateScrollView();
    }

    private static (Kind, RowType, int) KeyOf(Row row) => getListIndex(row.storyType, row.linkItemType, row.storyId);

    /// <summary>
    /// The story's id is matched against the global episode id, and the page type tells a crossing
    /// from a camp story with the same number.
    /// </summary>
    private static bool WasReadLast(Row row) => row.linkItemType == RowType.Item && Scene.GlobalStoryEpisodeId == row.storyId
        && Scene.GlobalStoryPageType
            == (int)(row.storyType == Kind.Camp ? AppSceneStory.StoryPageType.Camp : AppSceneStory.StoryPageType.Cross);

    /// <summary>
    /// Takes the field by reference, so that updateScrollView already sees the new value.
    /// </summary>
    private void Toggle(ref bool flag)
    {
        flag = !flag;
        updateScrollView();
    }

    private StoryCrossItemMain Create(Row row)
    {
        var (path, suffix) = row.linkItemType switch
        {
            RowType.Title => (Paths.Path_Story_Cross_Item_Title, "_title"),
            RowType.Blank => (Paths.Path_Story_Cross_Item_Blank, "_blank"),
            _ => (Paths.Path_Story_Cross_Item, ""),
        };
        var item = CreateItem<StoryCrossItemMain>(path, $"{row.storyType}{row.storyId}{suffix}");
        if (row.storyType == Kind.Camp)
        {
            item.CtrlTitle?.InitCamp();
            item.CtrlItem?.InitCtrlCamp(row);
        }
        else
        {
            item.CtrlTitle?.InitCross();
            item.CtrlItem?.InitCtrlCross(row);
        }
        return item;
    }
}
