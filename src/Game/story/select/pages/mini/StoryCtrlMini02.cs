/*
 * Lists one member's short stories, filtered by year and sorted by date. OnAwake wires the order
 * and year buttons, and SetList picks the member. Changes of order, filter or member all end in
 * Rebuild, which gathers, sorts and filters the episodes that makeItem then reads by index.
 */
using LessonEpisodeInfo = K7.Game.AppSceneStory.LessonEpisodeInfo;

namespace K7.Game;

/// <summary>The page with a member's short stories.</summary>
public sealed class StoryCtrlMini02 : StoryEpisodePage<LessonEpisodeInfo>
{
    private StoryCtrlSortBtnMini02 m_storyCtrlSortBtnMini02 = null!;
    private StoryYearFilter m_years = null!;
    private bool m_order; // descending
    private int m_groupId;
    private int m_chrId;

    public void OnAwake(StoryCtrlSortBtnMini02 bar, StoryCtrlSortBtnEvent03 counter)
    {
        (m_storyCtrlSortBtnMini02, m_years) = (bar, new(onFilter));
        bar.sub.SetDelegate(() =>
        {
            m_order = !m_order;
            Rebuild();
        });
        bar.main.SetDelegate(m_years.In);
        counter.SetTicketLabelAndSprite(0);
        StartList(ScrollViewCamera, SysPath.Prefab.UI.Story.Path_Story_Mini02_Item);
    }

    /// <summary>
    /// A new member starts in ascending order with all years shown. onFilter rebuilds the list
    /// itself, so the ids and the order have to be set before it is called.
    /// </summary>
    public void SetList(int groupId, int chrId)
    {
        (m_groupId, m_chrId, m_order) = (groupId, chrId, false);
        SetTexture(Scene.storyUtil.PortraitOf(groupId, chrId));
        onFilter([Sys.Filter.Year.All]);
    }

    public void onFilter(List<Enum> selection)
    {
        m_years.Selection = selection;
        Rebuild();
    }

    public override void makeItem(int index, SceneObject item)
    {
        var episode = m_scrollViewItemList[index];
        Named<StoryMini02ItemMain>(item, $"Mini{episode.programId}_{episode.lessonId}_{episode.lessonEpisodeId}")
            .SetMiniItem02(episode);
    }

    /// <summary>
    /// Program, lesson and episode ids break ties between equal dates. The factor turns the whole
    /// comparison round, ties included: with the same date and program, lesson 2 comes before
    /// lesson 3 in ascending order and after it in descending order.
    /// </summary>
    public int compareSort(LessonEpisodeInfo x, LessonEpisodeInfo y) => (m_order ? -1 : 1)
        * (x.opDate, x.programId, x.lessonId, x.lessonEpisodeId)
            .CompareTo((y.opDate, y.programId, y.lessonId, y.lessonEpisodeId));

    private void Rebuild()
    {
        m_storyCtrlSortBtnMini02.main.SetLabel(StoryYearFilter.LabelOf(m_years.Chosen));
        m_storyCtrlSortBtnMini02.sub.SetSprite(GetSortSpriteName(m_order));
        // MembersOf can yield several keys, whose stories are merged into one list; a key without
        // stories adds nothing.
        var episodes = Scene.MembersOf(m_groupId, m_chrId)
            .SelectMany(member => Scene.mLessonEpisodeInfo.GetValueOrDefault(member) ?? []).ToList();
        episodes.Sort(compareSort);
        // WasReadLast is given only lesson and episode ids, so the program is compared separately.
        Fill(episodes, episode => m_years.Hides(episode.opDate), episode => episode.programId == Scene.GlobalStoryProgramId
            && Scene.WasReadLast(AppSceneStory.StoryPageType.Mini02, episode.lessonId, episode.lessonEpisodeId));
        Show(ScrollViewCamera, true);
    }
}
