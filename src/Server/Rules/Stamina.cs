namespace K7.Server.Rules;

/// <summary>LP and SP, which grow by themselves up to a maximum. What a player has above it stays.</summary>
internal static class Stamina
{
    public const int SpMax = 5;

    private const int LpInterval = 180, SpInterval = 1200;

    public static int LpMax(Call call) => call.World.Rank(call.Status.player_rank)?.lp_max ?? 0;

    /// <summary>Brings both to what they are now.</summary>
    public static void Recover(Call call)
    {
        var now = call.Now.Ticks / TimeSpan.TicksPerSecond;
        var passed = Math.Max(0, now - call.Hidden.status_time);
        call.Hidden.status_time = now;
        var status = call.Status;
        Recover(ref status.lp, ref status.lp_next_recovery_time, LpMax(call), LpInterval, passed);
        Recover(ref status.sp, ref status.sp_next_recovery_time, SpMax, SpInterval, passed);
    }

    /// <summary>Changes LP, which must not sink below 0.</summary>
    public static void AddLp(Call call, int points) =>
        Add(ref call.Status.lp, ref call.Status.lp_next_recovery_time, LpMax(call), LpInterval, points);

    public static void AddSp(Call call, int points) =>
        Add(ref call.Status.sp, ref call.Status.sp_next_recovery_time, SpMax, SpInterval, points);

    private static void Recover(ref int points, ref int wait, int max, int interval, long passed)
    {
        if (points < max && passed >= wait)
        {
            passed -= wait;
            points = (int)Math.Min(max, points + 1 + passed / interval);
            wait = interval;
            passed %= interval;
        }
        wait = points < max ? wait - (int)passed : 0;
    }

    private static void Add(ref int points, ref int wait, int max, int interval, int change)
    {
        if (points + change < 0)
            throw new Refusal(enStatusCode.NotEnoughItem);
        if (points >= max)
            wait = interval;
        points += change;
        if (points >= max)
            wait = 0;
    }
}
