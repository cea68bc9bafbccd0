/*
 * Asks for one page of an event's ranking; the caller picks the page, and its number is sent as
 * given.
 */
namespace K7.Game;

/// <summary>The ranking of an event.</summary>
public static class SysRequestEventRanking
{
    public static void EventRanking(int eventId, uint pageNo, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.MypageEventranking, responseDel, new Api.Mypage.Eventranking.Request.Main
        {
            event_id = eventId,
            page_no = pageNo,
        });
}
