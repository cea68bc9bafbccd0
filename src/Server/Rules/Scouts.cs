namespace K7.Server.Rules;

/// <summary>Which limited draws a player has used up.</summary>
internal static class Scouts
{
    /// <summary>How a scout can be limited.</summary>
    public const int PurchaseSingle = 1, PurchaseContinuous = 2, Trade = 3, RevivalTrade = 5, Free = 6;

    private const int FreeMedal = 9; // scout type

    /// <summary>Draws that come back every day are dropped from the player's list; the others stay used.</summary>
    public static UScoutLimitedObject[] KeepOverNight(Call call) => [.. (call.User.u_scout_limited ?? []).Where(row =>
        row.limited_period_type is Trade or RevivalTrade
        || row.limited_period_type == PurchaseContinuous
            && Array.Find(call.Master.m_scout ?? [], scout => scout.scout_id == row.scout_id) is { scout_type: FreeMedal })];
}
