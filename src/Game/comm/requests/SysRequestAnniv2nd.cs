/*
 * Sends two operations of the anniversary event, one that gives track points to a character and
 * one that asks for the event's screen.
 */
namespace K7.Game;

/// <summary>The anniversary event: track points for the characters' stages.</summary>
public static class SysRequestAnniv2nd
{
    /// <summary>
    /// The record holds the points as a signed int, so trackPoint keeps its value up to 2147483647.
    /// </summary>
    public static void Stage(int eventId, int charaId, uint trackPoint, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.Anniv2ndStage, responseDel, new Api.Anniv2nd.Stage.Request.Main
        {
            event_id = eventId,
            chara_id = charaId,
            track_point = (int)trackPoint,
        });

    public static void Mypageanniv2nd(int eventId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.MypageEventanniv2nd, responseDel, new Api.Mypage.Eventanniv2nd.Request.Main
        {
            event_id = eventId,
        });
}
