/*
 * Lists the episodes of one event, either in a plain scroll view or, when its stories belong to
 * seasons, in a second one with tabs. OnAwake binds the bar, the tabs and both lists; Init then
 * chooses the event, its bookmark, picture and starting tab. Init, the unread button and the tabs
 * all lead to RefreshList, which shows one of the two views and fills it from the shared fields.
 * Rows are drawn through makeItem, which reads the episodes in m_scrollViewItemList.
 */
using EventStoryEpisodeInfo = K7.Game.AppSceneStory.EventStoryEpisodeInfo;
using Tab = K7.Game.Sys.kEventStoryTabType;

namespace K7.Game;

/// <summary>
/// The page with an event's episodes: one plain list, or a tab for each season between a shared beginning and end.
/// </summary>
public sealed class StoryCtrlEvent02 : StoryEpisodePage<EventStoryEpisodeInfo>
{
    private const AppSceneStory.StoryPageType Page = AppSceneStory.StoryPageType.Event02;

    [Authored] private CommonTab m_tab = null!;
    [Authored] private CommonCamScrollView m_scrollViewCameraTab = null!;
    private StoryCtrlSortBtnEvent02 m_storyCtrlSortBtnEvent02 = null!;
    private StoryCtrlSortBtnEvent03 m_storyCtrlSortBtnEvent03 = null!;
    private bool m_isRemoveRead;
    private int m_eventId;

    /// <summary>The story whose tab is chosen.</summary>
    private int m_eventStoryId;

    /// <summary>Only the first list opens at the episode that was read last.</summary>
    private bool m_inited;

    /// <summary>The bookmark that this event's episodes take.</summary>
    public int currentHeaderItemId { get; private set; }

    public void OnAwake(StoryCtrlSortBtnEvent02 bar, StoryCtrlSortBtnEvent03 counter)
    {
        (m_storyCtrlSortBtnEvent02, m_storyCtrlSortBtnEvent03) = (bar, counter);
        bar.disp.SetDelegate(onPressFitler);
        bar.summary.SetDelegate(onPressEventInfo);
        counter.SetTicketLabelAndSprite(0);
        foreach (var list in new[] { m_scrollViewCamera, m_scrollViewCameraTab })
        {
            // Both lists are started here, and RefreshList later hides the one that the event does
            // not use.
            StartList(list.scrollViewCamera!, SysPath.Prefab.UI.Story.Path_Story_Event02_Item);
            list.SetActive(true);
        }
        m_tab.SetDelegate(0, onPressSpringTab);
        m_tab.SetDelegate(1, onPressSummerTab);
        m_tab.SetDelegate(2, onPressAutumnTab);
        m_tab.SetDelegate(3, onPressWinterTab);
    }

    public void Init(int eventId)
    {
        (m_isRemoveRead, m_eventId) = (false, eventId);
        // If this page was the last one read from, the first call takes its tab from the story
        // read then; otherwise 0 leaves the choice to OfChosenTab.
        m_eventStoryId = !m_inited && Scene.GlobalStoryPageType == (int)Page ? Scene.GlobalStoryId : 0;
        currentHeaderItemId = getHeaderItemId(eventId);
        m_storyCtrlSortBtnEvent03.SetTicketLabelAndSprite(currentHeaderItemId);
        SetTexture(Scene.storyUtil.PanelOfEvent(eventId));
        RefreshList(true);
        // Set after RefreshList, because that first call still has to look for the episode read
        // last.
        m_inited = true;
    }

    public void RefreshList(bool resetPos)
    {
        // The event's first story decides for the whole event: a tabType there means tabs, while
        // an empty or missing list means the plain view.
        var isTabbed = Scene.mEventStorInfoList.GetValueOrDefault(m_eventId) is [{ tabType: not null }, ..];
        m_scrollViewCamera.SetActive(!isTabbed);
        m_scrollViewCameraTab.SetActive(isTabbed);
        m_storyCtrlSortBtnEvent02.disp.SetSprite(GetFilterSpriteName(m_isRemoveRead));

        var episodes = Scene.mEventStoryEpisodeInfo.GetValueOrDefault(m_eventId) ?? [];
        Fill(isTabbed ? OfChosenTab(episodes) : UpToFirstLocked(episodes), episode => m_isRemoveRead && !episode.IsNew,
            episode => !m_inited && Scene.WasReadLast(Page, episode.eventStoryId, episode.eventEpisodeId));
        Show(isTabbed ? m_scrollViewCameraTab.scrollViewCamera! : ScrollViewCamera, resetPos);
    }

    public void onPressFitler()
    {
        m_isRemoveRead = !m_isRemoveRead;
        RefreshList(true);
    }

    public void onPressEventInfo() => StorySelectDialogManager.InSummary(m_eventId);

    public void onPressSpringTab(CommonTabButton.State state) => Choose(Tab.Spring);

    public void onPressSummerTab(CommonTabButton.State state) => Choose(Tab.Summer);

    public void onPressAutumnTab(CommonTabButton.State state) => Choose(Tab.Autumn);

    public void onPressWinterTab(CommonTabButton.State state) => Choose(Tab.Winter);

    public override void makeItem(int index, SceneObject item) => insideCallBack(index, item);

    public void insideCallBack(int index, SceneObject item)
    {
        // The list that is hidden may still hold rows of a longer one.
        if (m_scrollViewItemList.ElementAtOrDefault(index) is { } episode)
            Named<StoryEvent02ItemMain>(item, $"Event{episode.eventStoryId}_{episode.eventEpisodeId}").Init(episode);
    }

    /// <summary>
    /// The bookmark comes from the event's first episode, or for an anniversary from the first of
    /// the spring story. The result is 0, shown as the usual bookmark, when the event or its list
    /// is not found.
    /// </summary>
    public int getHeaderItemId(int eventId) => SysMaster.GetEventObjectPassEventId(eventId) switch
    {
        null => 0,
        { Kind: EventKind.Anniversary } =>
            SysMaster.GetStoryEventEpisodeObjectList(Scene.GetEventStoryId(eventId, Tab.Spring))?.FirstOrDefault()
                ?.bookmark_item_id ?? 0,
        _ => Scene.mEventStoryEpisodeInfo.GetValueOrDefault(eventId)?[0].bookmarkItemId ?? 0,
    };

    private void Choose(Tab tab)
    {
        m_eventStoryId = Scene.GetEventStoryId(m_eventId, tab);
        RefreshList(true);
    }

    /// <summary>The prologue, the season's episodes, the epilogue.</summary>
    private List<EventStoryEpisodeInfo> OfChosenTab(List<EventStoryEpisodeInfo> episodes)
    {
        // Without a chosen story, or with one from the shared part, the spring tab is taken. The
        // tab's number less 1 is then the index of its button.
        var tab = Scene.GetEventStoryInfo(m_eventStoryId)?.tabType is { } own and not (int)Tab.Common ? own : (int)Tab.Spring;
        m_tab.SelectOneButton(tab - 1);
        var common = episodes.FindAll(episode => episode.tabType == (int)Tab.Common);
        // The last shared episode is taken as the epilogue. Shared P, Q, E with spring S, T become
        // P, Q, S, T, E; a single shared episode would come last.
        return [.. common.SkipLast(1), .. episodes.Where(episode => episode.tabType == tab), .. common.TakeLast(1)];
    }
}
