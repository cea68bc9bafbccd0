/*
 * Passes the automatic card lock setting on as one whole number; nothing is merged with earlier
 * bits here.
 */
namespace K7.Game;

/// <summary>The options that the server keeps.</summary>
public static class SysRequestOption
{
    public static void Update(int autoCardLockBit, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OptionUpdate, responseDel, new Api.Option.Update.Request.Main
        {
            auto_card_lock_bit = autoCardLockBit,
        });
}
