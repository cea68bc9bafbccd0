using Period = K7.Game.Sys.kScoutlimitedPeriodType;

namespace K7.Game;

/// <summary>Which of the draws that can be had only so often the player has used up.</summary>
internal static class ScoutLimits
{
    /// <param name="scoutId">Nothing for those of all scouts.</param>
    public static List<UScoutLimitedObject> Used(int? scoutId, Period period) =>
    [
        .. (SysUser.Instance.u_scout_limited ?? [])
            .Where(row => row.limited_period_type == (int)period && (scoutId is null || row.scout_id == scoutId)),
    ];

    public static bool IsUsed(int? scoutId, Period period) => Used(scoutId, period).Count > 0;
}
