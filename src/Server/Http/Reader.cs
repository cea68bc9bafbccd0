using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>Who reads a web page within the game.</summary>
internal static class Reader
{
    /// <summary>The player; nothing for other browsers and before the registration.</summary>
    public static Call? Of(ServerContext server, HttpRequest request) =>
        RequestHeaders.DeviceOf(request.Headers) is { } device && server.Store.FindDevice(device, -1, []) is { PlayerId: var playerId }
            ? new(server, new(device, 0, playerId, "", "", ""), server.Clock.Now, server.Store.LoadPlayer(playerId))
            : null;
}
