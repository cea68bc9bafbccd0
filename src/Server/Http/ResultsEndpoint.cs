using System.Text;
using K7.Server.Events;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>The page of a vote's results: the standing as the asking player sees it, above the page's own words.</summary>
internal sealed class ResultsEndpoint(ServerContext server)
{
    public const string Address = "pages/cheer-result";

    public async Task Serve(HttpContext http)
    {
        await server.Loading;
        var file = Path.Combine(server.Settings.ContentFolder, "server", $"{Address}.html");
        var words = File.Exists(file) ? await File.ReadAllTextAsync(file) : "";
        http.Response.ContentType = "text/html; charset=utf-8";
        var page = Encoding.UTF8.GetBytes(Standing(http.Request) + words);
        http.Response.ContentLength = page.Length;
        await http.Response.Body.WriteAsync(page);
    }

    private string Standing(HttpRequest request) =>
        int.TryParse(request.Query["event_id"], out var eventId) && Reader.Of(server, request) is { } reader
            ? VoteResults.Write(reader, eventId) : "";
}
