namespace K7.Server.Rules;

/// <summary>
/// Mends the dates of a player who was here while the machine's clock ran ahead. What they waited for then is as far away now as
/// it was; and today is the day after their last, so that they miss no event and meet none twice.
/// </summary>
internal static class TurnedClock
{
    /// <summary>The longest time that anything is kept for a player.</summary>
    private static readonly TimeSpan Month = TimeSpan.FromDays(31);

    public static void Mend(Call call)
    {
        (var user, var hidden) = (call.User, call.Hidden);
        var lastVisit = new DateTime(hidden.status_time * TimeSpan.TicksPerSecond);
        var back = lastVisit - call.Now;
        if (back <= TimeSpan.Zero)
            return;

        if (lastVisit.Date > call.Now.Date && ServerClock.Parse(user.in_date) is { } registered)
            user.in_date = ServerClock.Text(registered - (lastVisit.Date - call.Now.Date) - TimeSpan.FromDays(1));
        foreach (var spot in user.u_workspot ?? [])
            Move(ref spot.limited_date);
        foreach (var act in user.u_program_performance ?? [])
            Move(ref act.performance_limited_date);
        foreach (var act in user.u_program_etude ?? [])
            Move(ref act.etude_limited_date);
        foreach (var act in user.u_program_outing ?? [])
            Move(ref act.outing_limited_date);
        foreach (var item in user.u_item ?? [])
            Move(ref item.consume_date, Month);
        foreach (var present in user.u_box ?? [])
            Move(ref present.limit_date, Month);
        var seconds = (long)back.TotalSeconds;
        foreach (var view in hidden.video_views ?? [])
            view.end -= seconds;

        void Move(ref string? until, TimeSpan usual = default)
        {
            if (ServerClock.Parse(until) is { } date && date > call.Now + usual)
                until = ServerClock.Text(date - back);
        }
    }
}
