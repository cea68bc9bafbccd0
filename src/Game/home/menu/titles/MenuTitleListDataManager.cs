using System.Collections;

namespace K7.Game;

/// <summary>The titles of each kind, for one visit of the list.</summary>
public sealed class MenuTitleListDataManager : MonoSingleton<MenuTitleListDataManager>
{
    private readonly Dictionary<Sys.TitleType, List<MenuTitleListData>> m_searchs = [];
    private readonly DownloadManager m_download = new();

    public void Create(Sys.TitleType type) => m_searchs[type] = MenuTitleListData.Create(type);

    /// <summary>Looks again at what the player has earned, taken and put on.</summary>
    public void ReCreate()
    {
        foreach (var title in m_searchs.Values.SelectMany(titles => titles))
            title.ReCreate();
    }

    public List<MenuTitleListData>? GetList(Sys.TitleType type) => m_searchs.GetValueOrDefault(type);

    public MenuTitleListData? GetData(Sys.TitleType type, int titleId) => GetList(type)?.Find(title => title.titleId == titleId);

    public int Count(Sys.TitleType type) => GetList(type)?.Count ?? 0;

    /// <summary>Fetches the plates of the earned titles of a kind. It finishes even if some don't come.</summary>
    public IEnumerator DownloadSearch(Sys.TitleType type, Action finish)
    {
        if (GetList(type) is not { } titles)
            yield break;
        foreach (var title in titles.Where(title => title.state.open))
            m_download.Add(title.Download());
        yield return m_download.Start(finish);
        m_download.Clear();
    }

    public sealed class DownloadManager : DownloadWait
    {
        public bool isError => HasFailed;
    }
}
