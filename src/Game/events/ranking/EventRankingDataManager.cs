using System.Collections;

namespace K7.Game;

/// <summary>Makes rows of the ranking's last reply, and fetches their pictures.</summary>
public sealed class EventRankingDataManager : MonoSingleton<EventRankingDataManager>
{
    private int m_eventId;
    private MyRankData m_myRank = new(0, 0, null);
    private UpdateTimeData m_updateTime = new(default);

    public IReadOnlyList<EventRankingData> Searchs { get; private set; } = [];

    public MyRankData MyRank => m_myRank;

    public UpdateTimeData UpdateTime => m_updateTime;

    public Api.Mypage.Eventranking.Response.Main? RankingData => SysRequest.Store.MypageEventranking?.body;

    public void SetEvent(int eventId) => m_eventId = eventId;

    /// <param name="finish">Runs when the pictures have come, or are known not to.</param>
    public void ResponseInfoSearch(Action? finish)
    {
        var reply = RankingData;
        var points = Array.Find(SysUser.Instance.u_event ?? [], row => row.event_id == m_eventId)?.event_point ?? MyRank.point;
        m_myRank = new(reply?.self_ranking ?? 0, points, reply?.participants);
        m_updateTime = new(AppUser.Date);
        Run(Show([.. (reply?.ranking_list ?? []).Select((row, i) => new EventRankingData(i, row, reply!.participants))], finish));
    }

    /// <summary>Where on the page the player stands, or -1.</summary>
    public int GetMyRankIdx() => Searchs.FirstOrDefault(row => row.myself)?.index ?? -1;

    protected override void onAwake() => Object.AddComponent<LoadingRequestObject>();

    /// <summary>The list counts the old rows until it is told of the new ones, so they change only then.</summary>
    private IEnumerator Show(EventRankingData[] rows, Action? finish)
    {
        var pictures = new DownloadWait().Add(
            rows.SelectMany(row => new[] { row.PathIcon, row.PathTitleMain, row.PathTitleSub }).Where(path => path != ""),
            AppSceneEventRanking.TagName);
        AppUICollider.On(this);
        yield return pictures;
        AppUICollider.Off(this);
        Searchs = rows;
        finish?.Invoke();
    }

    /// <param name="ranking">0 while the player has no place.</param>
    public sealed record MyRankData(uint ranking, long point, uint? maxparticipants);

    public sealed record UpdateTimeData(DateTime time);
}
