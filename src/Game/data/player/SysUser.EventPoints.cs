namespace K7.Game;

/// <summary>The player's points in events, 0 where there are none.</summary>
public static partial class SysUser
{
    public static long GetEventPoint(int event_id) => EventRow(event_id)?.event_point ?? 0;

    /// <summary>The points still to spend.</summary>
    public static long GetRemainingEventPoint(int event_id) => EventRow(event_id)?.remaining_event_point ?? 0;

    /// <summary>The points of the event that lessons count for.</summary>
    public static long GetPetitEventPoint() =>
        SysMaster.GetPetitEventObject() is { } petit ? GetEventObject(petit.event_id)?.event_point ?? 0 : 0;

    public static long GetVoteEventPoint(int event_id) =>
        Rows.FindInOrder(ref Instance.u_cheer_point, event_id, row => row.event_id)?.cheer_point ?? 0;

    public static long GetTrackEventPoint(int event_id) =>
        Rows.FindInOrder(ref Instance.u_track_point, event_id, row => row.event_id)?.track_point ?? 0;

    /// <summary>How many steps a stage of the anniversary rises with so many more points.</summary>
    public static int GetStepUpCount(Anniv2ndStepPtDataSet stepPtAsset, long currentCharaTrackPoint, long cunsumeTrackPoint) =>
        (int)(stepPtAsset.SearchStep(currentCharaTrackPoint + cunsumeTrackPoint)?.step ?? 0)
        - (int)(stepPtAsset.SearchStep(currentCharaTrackPoint)?.step ?? 0);

    /// <summary>Whom the player has cheered for most in a vote; of equals the first one.</summary>
    public static MEventCheerPlaceObject? GetEventVoteFavorite(int eventId_)
    {
        UEventCheerPlaceObject? favorite = null;
        foreach (var row in Instance.u_event_cheer_place ?? [])
            if (row.event_id == eventId_ && (favorite is null || IsAhead(row, favorite)))
                favorite = row;
        return favorite is null ? null : SysMaster.GetEventVoteChara(eventId_, favorite.chara_id);

        static bool IsAhead(UEventCheerPlaceObject row, UEventCheerPlaceObject than) => row.cheer_point != than.cheer_point
            ? row.cheer_point > than.cheer_point
            : SysRequest.StringToDate(row.up_date) <= SysRequest.StringToDate(than.up_date);
    }

    private static UEventObject? EventRow(int event_id) => Rows.FindInOrder(ref Instance.u_event, event_id, row => row.event_id);
}
