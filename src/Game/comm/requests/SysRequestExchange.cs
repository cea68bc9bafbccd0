/*
 * Sends which exchange is wanted and how many times; both numbers go out as the caller gives them.
 */
namespace K7.Game;

/// <summary>The exchange shop.</summary>
public static class SysRequestExchange
{
    public static void Exchange(int exchangeId, int count, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ExchangeChange, responseDel, new Api.Exchange.Change.Request.Main
        {
            exchange_id = exchangeId,
            count = count,
        });
}
