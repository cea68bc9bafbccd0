namespace K7.Game;

/// <summary>After a job its place rests until a date that the server has set.</summary>
public static class CoolDown
{
    /// <summary>Without a date the place is free now.</summary>
    public static DateTime EndOf(UWorkspotObject? spot) =>
        spot?.limited_date is { Length: > 1 } date ? SysRequest.StringToDate(date) : AppUser.Date;

    public static TimeSpan Until(DateTime end) => end - AppUser.Date is { Ticks: > 0 } rest ? rest : TimeSpan.Zero;
}
