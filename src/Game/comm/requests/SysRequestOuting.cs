/*
 * Sends the start, the retirement and the opening of outings, each as one request whose status
 * goes straight to the callback. Start also hands over the performance decks and the chosen
 * helper, whose card travels as card_id. The helpers themselves are asked for through
 * SysRequestPerformance, so a change there reaches outings as well.
 */
namespace K7.Game;

/// <summary>Outings.</summary>
public static class SysRequestOuting
{
    /// <param name="linkSpecialList">As a performance takes it; the server has no use for it here.</param>
    public static void Start(
        int programId,
        int outingId,
        int spotId,
        int useSp,
        long satisfyPoint,
        int usedDeckNo,
        UDeckPerformanceObject[] uDeckPerformance,
        uint supportFriendId,
        int supportFriendCardId,
        long?[]? linkSpecialList,
        Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OutingStart, responseDel, new Api.Outing.Start.Request.Main
        {
            program_id = programId,
            outing_id = outingId,
            spot_id = spotId,
            use_sp = useSp,
            satisfy_point = satisfyPoint,
            used_deck_no = usedDeckNo,
            u_deck_performance = uDeckPerformance,
            support_friend_id = supportFriendId,
            card_id = supportFriendCardId,
        });

    /// <summary>
    /// Takes the same program, outing and spot ids as Start; they aren't remembered here, so the
    /// caller must still have them.
    /// </summary>
    public static void Retire(int programId, int outingId, int spotId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OutingRetire, responseDel, new Api.Outing.Retire.Request.Main
        {
            program_id = programId,
            outing_id = outingId,
            spot_id = spotId,
        });

    /// <summary>
    /// Names the spot by its event, not by program and outing as Start and Retire do.
    /// </summary>
    public static void Open(int eventId, int spotId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OutingOpen, responseDel, new Api.Outing.Open.Request.Main
        {
            event_id = eventId,
            spot_id = spotId,
        });

    /// <summary>Outings have the helpers of performances.</summary>
    public static void Support(Action<enStatusCode>? responseDel) => SysRequestPerformance.Support(responseDel);
}
