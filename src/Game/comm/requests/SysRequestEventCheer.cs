/*
 * Asks for the vote event's screen by event id; the vote itself goes through SysRequestCheer.
 */
namespace K7.Game;

/// <summary>The vote event's screen.</summary>
public static class SysRequestEventCheer
{
    public static void EventCheer(int eventId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.MypageEventcheer, responseDel, new Api.Mypage.Eventcheer.Request.Main
        {
            event_id = eventId,
        });
}
