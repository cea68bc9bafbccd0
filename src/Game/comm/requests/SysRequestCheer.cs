/*
 * Sends a vote as event, character and points; cheerPoint goes into the record without a cast,
 * unlike the anniversary's track points.
 */
namespace K7.Game;

/// <summary>The vote event.</summary>
public static class SysRequestCheer
{
    public static void Vote(int eventId, int charaId, uint cheerPoint, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CheerVote, responseDel, new Api.Cheer.Vote.Request.Main
        {
            event_id = eventId,
            chara_id = charaId,
            cheer_point = cheerPoint,
        });
}
