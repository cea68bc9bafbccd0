using System.Net;
using K7.Server.Store;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace K7.Server.Http;

/// <summary>
/// Shows every request to where it is served. Those that come before the server has read its world wait, and those that ask for
/// a machine of another name go away again: a web page could reach this one by a name of its own.
/// </summary>
internal sealed class FrontDoor(ServerSettings settings, Task<ServerContext> server, OpenLines lines)
    : IHttpApplication<HttpContext>
{
    private readonly Task<ApiEndpoint> _api = Open(server);
    private readonly Task<StandInEndpoint> _standIns = OpenStandIns(server);
    private readonly FileEndpoint _assets = new(Path.Combine(settings.ContentFolder, "assets"), settings.Switches);
    private readonly FileEndpoint _pages = new(Path.Combine(settings.ContentFolder, "server", "pages"), settings.Switches);
    private readonly FileEndpoint _images = new(Path.Combine(settings.ContentFolder, "server", "images"), settings.Switches);

    public HttpContext CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

    public void DisposeContext(HttpContext context, Exception? exception)
    {
    }

    public async Task ProcessRequestAsync(HttpContext http)
    {
        lines.Hear(http.Connection.Id);
        if (!IsMeant(http.Request.Host.Host))
        {
            http.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
            return;
        }
        var path = (http.Request.Path.Value ?? "").TrimStart('/');
        var post = HttpMethods.IsPost(http.Request.Method);
        var get = HttpMethods.IsGet(http.Request.Method) || HttpMethods.IsHead(http.Request.Method);
        if (post && path.EndsWith(".msgpack") && ApiOperations.Find(path[..^".msgpack".Length]) is { } operation)
            await Serve(http, operation);
        else if (post && path.StartsWith("stand-in/"))
            await (await _standIns).Serve(http, path["stand-in/".Length..]);
        else if (get && path.StartsWith("assets/"))
            await _assets.Serve(http, path["assets/".Length..]);
        else if (get && path == ResultsEndpoint.Address)
            await new ResultsEndpoint(await server).Serve(http);
        else if (get && path == NoticeBoard.Address)
            await _pages.Serve(http, await NoticeBoard.PageFor(await server, http.Request));
        else if (get && path.StartsWith("pages/"))
            await _pages.Serve(http, path["pages/".Length..]);
        else if (get && path.StartsWith("images/"))
            await _images.Serve(http, path["images/".Length..]);
        else
            http.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    private bool IsMeant(string host) => host == "localhost" || host == settings.PublicAddress?.Host
        || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);

    private async Task Serve(HttpContext http, ApiOperation operation)
    {
        try
        {
            await (await _api).Serve(http, operation);
        }
        catch (StorageFault fault)
        {
            await http.Response.Body.WriteAsync(ApiEndpoint.Closed(operation, fault));
        }
    }

    private static async Task<ApiEndpoint> Open(Task<ServerContext> server) => new(await server, Handlers.All());

    private static async Task<StandInEndpoint> OpenStandIns(Task<ServerContext> server) => new(await server);
}
