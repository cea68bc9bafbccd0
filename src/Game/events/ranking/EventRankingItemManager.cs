namespace K7.Game;

/// <summary>Starts the ranking's list, and fills the rows that come into view.</summary>
public sealed class EventRankingItemManager : MonoSingleton<EventRankingItemManager>
{
    private static IReadOnlyList<EventRankingData> Rows => EventRankingDataManager.Instance?.Searchs ?? [];

    /// <summary>An empty list is started, too: a later page may have rows.</summary>
    public void CreateItemList(int eventId, string path, UIScrollViewCamera camera, string tagName)
    {
        EventRankingItemMain.SetEventName(eventId);
        camera.OnStart(path, GetListCount(), tagName,
            (index, row) => row.GetComponent<EventRankingItemMain>()!.Set(Rows[index], tagName), null);
    }

    public int GetListCount() => Rows.Count;
}
