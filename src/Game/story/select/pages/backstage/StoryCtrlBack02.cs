/*
 * Lists the backstage episodes of the chosen member or team, filtered by rarity and read state and
 * sorted by date. OnAwake has to come first, since it stores the bar and starts the list; SetList
 * then picks whose episodes to show. SetList and the three buttons end in Rebuild, which stores
 * the filter state, redraws the bar and refills the list. makeItem later fills single rows from
 * m_scrollViewItemList.
 */
using BackStageEpisodeInfo = K7.Game.AppSceneStory.BackStageEpisodeInfo;

namespace K7.Game;

/// <summary>The page with the backstage episodes of a member, or of one of the ensemble's teams.</summary>
public sealed class StoryCtrlBack02 : StoryEpisodePage<BackStageEpisodeInfo>
{
    private const StoryUtil.StoryFilterType Rarities = StoryUtil.StoryFilterType.Back;

    private StoryCtrlSortBtnBack02 m_storyCtrlSortBtnBack02 = null!;
    private int m_filterBtn6Value;
    private bool m_order; // descending
    private bool m_filterFlag; // unread ones only
    private int m_groupId;
    private int m_chrId;

    public void OnAwake(StoryCtrlSortBtnBack02 bar)
    {
        m_storyCtrlSortBtnBack02 = bar;
        m_filterBtn6Value = Scene.storyUtil.GetDefaultBtnStoryFilter(Rarities);
        // The lambdas read the fields at the moment of the tap. SetDelegate adds handlers, so a
        // second OnAwake on the same bar would make one tap toggle twice, back to where it was.
        bar.disp.SetDelegate(() => Rebuild(m_filterBtn6Value, m_order, !m_filterFlag));
        bar.sub.SetDelegate(() => Rebuild(m_filterBtn6Value, !m_order, m_filterFlag));
        bar.main.SetDelegate(() =>
            Scene.storyUtil.InDialogSortBack(m_filterBtn6Value, rarity => Rebuild(rarity, m_order, m_filterFlag)));
        StartList(ScrollViewCamera, SysPath.Prefab.UI.Story.Path_Story_Back02_Item);
    }

    /// <param name="chrId">A member, or in the ensemble a team.</param>
    public void SetList(int groupId, int chrId)
    {
        (m_groupId, m_chrId) = (groupId, chrId);
        SetTexture(Scene.storyUtil.PortraitOf(groupId, chrId));
        Rebuild(Scene.storyUtil.GetDefaultBtnStoryFilter(Rarities), false, false);
    }

    public override void makeItem(int index, SceneObject item)
    {
        var episode = m_scrollViewItemList[index];
        Named<StoryBack02ItemMain>(item, $"Back{episode.backstageId}_{episode.backstageEpisodeId}").setBackItem02(episode);
    }

    /// <summary>
    /// Equal dates fall back to the two ids. Ids 3 and 5 on one date compare as -1, and m_order
    /// turns that into 1, which puts 5 first.
    /// </summary>
    public int compareSort(BackStageEpisodeInfo x, BackStageEpisodeInfo y) => (m_order ? -1 : 1)
        * (x.opDate, x.backstageId, x.backstageEpisodeId).CompareTo((y.opDate, y.backstageId, y.backstageEpisodeId));

    private void Rebuild(int rarity, bool descends, bool unreadOnly)
    {
        (m_filterBtn6Value, m_order, m_filterFlag) = (rarity, descends, unreadOnly);
        var (bar, util) = (m_storyCtrlSortBtnBack02, Scene.storyUtil);
        bar.main.SetLabel(util.FilterBtn6Back[rarity].btnLabel);
        bar.disp.SetSprite(GetFilterSpriteName(unreadOnly));
        bar.sub.SetSprite(GetSortSpriteName(descends));

        var episodes = Scene.MembersOf(m_groupId, m_chrId)
            .SelectMany(member => Scene.mBackStageEpisodeInfo.GetValueOrDefault(member) ?? []).ToList();
        // m_order must be set by now, as compareSort reads it. ToList made a new list, so sorting
        // leaves the scene's own order alone.
        episodes.Sort(compareSort);
        Fill(episodes,
            episode => unreadOnly && !episode.IsNew
                || util.CheckHideStory(Rarities, rarity, SysMaster.GetCardObject(episode.cardId)?.rarity ?? 0),
            episode => Scene.WasReadLast(AppSceneStory.StoryPageType.Back02, episode.backstageId, episode.backstageEpisodeId));
        Show(ScrollViewCamera, true);
    }
}
