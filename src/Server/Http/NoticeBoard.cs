using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>
/// The news, which has another page on each of a player's days. The pages "news-2" and so on go along with the calendar of events,
/// and come round again with it; the first day's, "news", is for beginners, and stands in for any that isn't written.
/// </summary>
internal static class NoticeBoard
{
    public const string Address = "pages/news";

    private const string Beginners = "news";

    /// <summary>The page that the reader finds there today.</summary>
    public static async Task<string> PageFor(ServerContext server, HttpRequest request)
    {
        await server.Loading;
        if (Reader.Of(server, request) is not { Player.User.in_date: not null, Events: { Day: > 0 } calendar })
            return Beginners;
        var today = $"{Beginners}-{(calendar.Day - 1) % (calendar.Rules.slots * calendar.Rules.slot_days) + 2}";
        return File.Exists(Path.Combine(server.Settings.ContentFolder, "server", "pages", $"{today}.html")) ? today : Beginners;
    }
}
