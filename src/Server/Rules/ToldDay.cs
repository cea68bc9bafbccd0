using K7.Server.Players;

namespace K7.Server.Rules;

/// <summary>
/// A client reads the day's tables when it starts. On the next day its first request sends it back there, to the new day's gifts
/// and lists. What is under way comes to its end before, as on the day on which it began; so do purchases and all that a client
/// asks on its way to the tables.
/// </summary>
internal static class ToldDay
{
    /// <summary>The moment at which a player's request is served.</summary>
    public static DateTime Serve(ApiOperation operation, PlayerState player, DateTime now)
    {
        var told = player.Hidden.told_day;
        if (told == 0 || told == Call.DayNumber(now) || operation.Type == enApiType.InfoBasic)
            return now;
        if (!IsServed(operation) && player.User.main_tutorial_clear_flag == 1)
            throw new Refusal(enStatusCode.DateChanged);
        var lastVisit = new DateTime(player.Hidden.status_time * TimeSpan.TicksPerSecond);
        var end = new DateTime(told / 10_000, told / 100 % 100, told % 100).AddDays(1).AddSeconds(-1);
        // The day lies ahead when the machine's clock did.
        return end < now ? end : lastVisit;
    }

    private static bool IsServed(ApiOperation operation) => operation.Path.Split('/')[1..] switch
    {
        ["info", "friend"] or ["lesson", "start"] or ["story", "eventopen" or "lessonopen"] => false,
        ["info" or "player" or "transfer" or "report" or "lesson" or "story" or "tutorial" or "deck", _] => true,
        ["performance" or "etude" or "outing" or "theater", "start"] or ["tipping", "change"] or ["work", "end"] => true,
        [.., "androidverify" or "iosverify" or "applovin"] => true,
        _ => false,
    };
}
