/*
 * Turns the four ways of paging into one request with a page number. A good reply first sets the
 * current page and then goes to the data manager, which runs success once the rows are ready.
 */
namespace K7.Game;

/// <summary>Knows which page of the ranking is shown, and asks the server for another.</summary>
public sealed class EventRankingManager : MonoSingleton<EventRankingManager>
{
    /// <summary>Asks for the page on which the player stands.</summary>
    public const uint MyPageNo = 0;

    public const uint FirstPageNo = 1;

    private int m_eventId;
    private uint m_pageNo = FirstPageNo;

    public void SetEvent(int eventId) => (m_eventId, m_pageNo) = (eventId, FirstPageNo);

    public void ConnectRankingTop(Action? success, Action? error) => Connect(FirstPageNo, success, error);

    public void ConnectRankingNext(Action? success, Action? error) => Connect(m_pageNo + 1, success, error);

    /// <summary>
    /// On the first page this asks for the first page again, so the unsigned number can't fall
    /// below 1.
    /// </summary>
    public void ConnectRankingPrev(Action? success, Action? error) =>
        Connect(m_pageNo > FirstPageNo ? m_pageNo - 1 : FirstPageNo, success, error);

    public void ConnectRankingMine(Action? success, Action? error) => Connect(MyPageNo, success, error);

    private void Connect(uint pageNo, Action? success, Action? error) =>
        SysRequestEventRanking.EventRanking(m_eventId, pageNo, status =>
        {
            // A failed request leaves the page number and the rows as they were.
            if (status != enStatusCode.OK)
            {
                error?.Invoke();
                DialogNetworkError.OpenTop(status);
                return;
            }
            var data = EventRankingDataManager.Instance!;
            // The reply decides, because a search with MyPageNo doesn't know its page beforehand:
            // if it answers 7, Next asks for 8.
            m_pageNo = data.RankingData?.page_no ?? m_pageNo;
            data.ResponseInfoSearch(success);
        });
}
