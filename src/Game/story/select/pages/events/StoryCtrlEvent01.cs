/*
 * Lists the events with a story as picture rows and hides those outside the chosen year. OnAwake
 * stores the bar and the filter that CreatePanels needs, so it has to run first. CreatePanels
 * makes missing rows, reuses the others and runs again after each choice in the filter, while
 * RefreshPop only renews the unread badges.
 */
namespace K7.Game;

/// <summary>The page with the events that have a story, the newest first.</summary>
public sealed class StoryCtrlEvent01 : StoryPanel01Base
{
    private const int FewestToDrag = 4;

    private readonly Dictionary<int, StoryEvent01ItemMain> m_eventScrollViewItemList = [];
    private StorySelectMain.SetEvent02Delegate m_setEvent02 = null!;
    private StoryCtrlSortBtnEvent01 m_storyCtrlSortBtnEvent01 = null!;
    private StoryYearFilter m_years = null!;

    public void OnAwake(StoryCtrlSortBtnEvent01 bar, StoryCtrlSortBtnEvent03 counter,
        StorySelectMain.SetEvent02Delegate setEvent02)
    {
        (m_storyCtrlSortBtnEvent01, m_setEvent02, m_years) = (bar, setEvent02, new(onFilter));
        counter.SetTicketLabelAndSprite(0);
        bar.main.SetDelegate(m_years.In);
    }

    public void CreatePanels()
    {
        m_storyCtrlSortBtnEvent01.main.SetLabel(getFilterButtonLabel(m_years.Chosen));
        var shown = 0;
        foreach (var (i, eventId) in Scene.mEventStorInfoList.Keys.OrderDescending().Index())
        {
            // Rows are kept by event id, so a later call only makes those for new events.
            if (!m_eventScrollViewItemList.TryGetValue(eventId, out var item))
            {
                item = CreateItem<StoryEvent01ItemMain>(SysPath.Prefab.UI.Story.Path_Story_Event01_Item, $"Event{eventId}");
                item.SetEventItem01(m_setEvent02, eventId);
                m_eventScrollViewItemList[eventId] = item;
            }
            // The date of the event's first story decides, so each list in mEventStorInfoList
            // needs at least one entry.
            var isHidden = m_years.Hides(Scene.mEventStorInfoList[eventId][0].opDate);
            Place(item, i, isHidden);
            shown += isHidden ? 0 : 1;
        }
        // With nothing shown, the drag setting and the layout stay as the last call left them.
        if (shown == 0)
            return;
        // One to three rows stay fixed; from four on the list can be dragged.
        if (shown < FewestToDrag)
            ScrollViewCamera.DisabledDraggableCamera();
        else
            ScrollViewCamera.EnabledDraggableCamera();
        LayOut();
    }

    public void RefreshPop()
    {
        foreach (var item in m_eventScrollViewItemList.Values)
            item.RefreshPop();
    }

    public void onFilter(List<Enum> selection)
    {
        m_years.Selection = selection;
        CreatePanels();
    }

    public string getFilterButtonLabel(Sys.Filter.Year year) => StoryYearFilter.LabelOf(year);
}
