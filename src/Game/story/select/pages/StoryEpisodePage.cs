namespace K7.Game;

/// <summary>Base of the four pages with the episodes of one group, in a list that uses its few rows again and again.</summary>
public abstract class StoryEpisodePage<T> : StoryPanel02Base where T : AppSceneStory.Episode
{
    /// <summary>What is listed, from the top.</summary>
    protected List<T> m_scrollViewItemList = [];

    /// <summary>The row at which the list opens, counted from 0.</summary>
    protected int m_pageNum;

    public abstract void makeItem(int index, SceneObject item);

    protected void StartList(UIScrollViewCamera list, string itemPath) =>
        list.OnStart(itemPath, 0, AppSceneStory.TagName, makeItem, null);

    /// <summary>Lists the episodes that aren't hidden, and finds the one to open at.</summary>
    protected void Fill(IEnumerable<T> episodes, Func<T, bool> isHidden, Predicate<T> wasReadLast)
    {
        m_scrollViewItemList = [.. episodes.Where(episode => !(episode.hideFlag = isHidden(episode)))];
        m_pageNum = Math.Max(0, m_scrollViewItemList.FindIndex(wasReadLast));
    }

    protected void Show(UIScrollViewCamera list, bool resetPos)
    {
        list.OnSetPos(m_pageNum);
        list.OnFilter(m_scrollViewItemList.Count, resetPos);
        SetActiveBlankText(m_scrollViewItemList.Count == 0);
    }

    /// <summary>A story that is read in order shows one locked episode and keeps the rest to itself.</summary>
    protected static IEnumerable<T> UpToFirstLocked(List<T> episodes) =>
        episodes.FindIndex(episode => !episode.openFlag) is >= 0 and var locked ? episodes.Take(locked + 1) : episodes;

    protected static TItem Named<TItem>(SceneObject item, string name) where TItem : Component
    {
        item.Name = name;
        return item.GetComponent<TItem>()!;
    }
}
