/*
 * Sends the choice of cards to change as one integer, which goes into the request just as the
 * caller built it.
 */
namespace K7.Game;

/// <summary>The chance cards before an etude.</summary>
public static class SysRequestTipping
{
    public static void Change(int eventId, int changeCardBit, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TippingChange, responseDel, new Api.Tipping.Change.Request.Main
        {
            event_id = eventId,
            change_card_bit = changeCardBit,
        });
}
