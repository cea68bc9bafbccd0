/*
 * Starts an etude or gives it up. Both requests name it by program id and etude id together, and
 * SysRequest reports the outcome.
 */
namespace K7.Game;

/// <summary>Etudes.</summary>
public static class SysRequestEtude
{
    /// <summary>
    /// Two values go out under other names: satisfyPoint as get_gauge_point, and
    /// supportFriendCardId as card_id, which is the supporting friend's card and not the player's
    /// deck.
    /// </summary>
    public static void Start(
        int programId,
        int etudeId,
        int useSp,
        long satisfyPoint,
        int usedDeckNo,
        UDeckPerformanceObject[] uDeckPerformance,
        uint supportFriendId,
        int supportFriendCardId,
        Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.EtudeStart, responseDel, new Api.Etude.Start.Request.Main
        {
            program_id = programId,
            etude_id = etudeId,
            use_sp = useSp,
            get_gauge_point = satisfyPoint,
            used_deck_no = usedDeckNo,
            u_deck_performance = uDeckPerformance,
            support_friend_id = supportFriendId,
            card_id = supportFriendCardId,
        });

    public static void Retire(int programId, int etudeId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.EtudeRetire, responseDel, new Api.Etude.Retire.Request.Main
        {
            program_id = programId,
            etude_id = etudeId,
        });
}
