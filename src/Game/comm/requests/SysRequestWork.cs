/*
 * Sends the steps of a part-time job, naming the pair, starting at a spot and ending with what was
 * earned, as separate requests; nothing is kept here between them.
 */
namespace K7.Game;

/// <summary>Part-time jobs, which two members take together.</summary>
public static class SysRequestWork
{
    /// <summary>
    /// A missing place becomes 0, not null, because the elements are long: [7] sends 7 and 0.
    /// Further elements are ignored, and a null array throws.
    /// </summary>
    public static void Deck(long[] cardNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.WorkDeck, responseDel, new Api.Work.Deck.Request.Main
        {
            card_no_1 = cardNoList.ElementAtOrDefault(0),
            card_no_2 = cardNoList.ElementAtOrDefault(1),
        });

    public static void Start(int areaId, int spotId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.WorkStart, responseDel, new Api.Work.Start.Request.Main
        {
            workarea_id = areaId,
            workspot_id = spotId,
        });

    /// <summary>
    /// Start keeps neither area nor spot, so the caller has to bring both again.
    /// </summary>
    public static void End(string hash, int areaId, int spotId, int coin, int itemCount, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.WorkEnd, responseDel, new Api.Work.End.Request.Main
        {
            hash = hash,
            workarea_id = areaId,
            workspot_id = spotId,
            get_coin = coin,
            get_item_count = itemCount,
        });
}
