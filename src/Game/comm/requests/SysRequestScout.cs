/*
 * Sends the draws and the questions around them. The callbacks get only a status, so a caller that
 * wants the drawn cards, the list or the history has to read the stored reply after an OK.
 */
namespace K7.Game;

/// <summary>Drawing cards.</summary>
public static class SysRequestScout
{
    /// <summary>
    /// The type is sent as consume_type; it isn't the kind of draw, which Dudiduv takes as a number
    /// of its own.
    /// </summary>
    public static void Play(int scoutId, int type, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ScoutPlay, responseDel, new Api.Scout.Play.Request.Main
        {
            scout_id = scoutId,
            consume_type = type,
        });

    /// <summary>
    /// Three ints in a row: the order is scout, card, item.
    /// </summary>
    public static void Change(int scoutId, int cardId, int itemId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ScoutChange, responseDel, new Api.Scout.Change.Request.Main
        {
            scout_id = scoutId,
            card_id = cardId,
            item_id = itemId,
        });

    /// <summary>
    /// Needs only the scout id, whereas Change also names a card and an item.
    /// </summary>
    public static void ChangeList(int scoutId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ScoutChangelist, responseDel, new Api.Scout.Changelist.Request.Main { scout_id = scoutId });

    public static void History(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ScoutHistory, responseDel);

    /// <summary>Draws from the box of an event.</summary>
    public static void Dudiduv(int eventId, int dudiduvType, int consumeType, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ScoutDudiduv, responseDel, new Api.Scout.Dudiduv.Request.Main
        {
            event_id = eventId,
            dudiduv_type = dudiduvType,
            consume_type = consumeType,
        });
}
