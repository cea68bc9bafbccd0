using System.Globalization;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>What the headers of a request say. Who knows the device id is that device, so it goes no further than here.</summary>
/// <param name="Device">A hash of the device id.</param>
internal sealed record RequestHeaders(
    byte[] Device, long RequestId, uint PlayerId, string LowRevision, string EventRevision, string ManifestRevision)
{
    /// <summary>Of the game that asks.</summary>
    public string Version { get; init; } = "";

    /// <summary>Whether the server was asked for by a name of this machine, and nobody says to have passed the request on.</summary>
    public bool IsNear { get; init; }

    public static RequestHeaders Read(IHeaderDictionary headers)
    {
        var uuid = Text("X-Uuid");
        var device = DeviceOf(headers) ?? throw new Refusal(enStatusCode.Forbidden, "The device has no usable id.");
        if (!long.TryParse(Text("X-Request-Id"), NumberStyles.None, CultureInfo.InvariantCulture, out var requestId)
            || Text("X-Cnonce") != RequestNonce.Of(uuid, requestId).ToString(CultureInfo.InvariantCulture))
            throw new Refusal(enStatusCode.InvalidSignature, "The request is not signed.");
        if (!uint.TryParse(Text("X-Player-Id"), NumberStyles.None, CultureInfo.InvariantCulture, out var playerId))
            throw new Refusal(enStatusCode.BadRequest, "The player id is no number.");
        return new RequestHeaders(device, requestId, playerId,
            Text("X-Revision-Low"), Text("X-Revision-Event"), Text("X-Revision-Manifest"))
        {
            Version = Text("X-App-Version"),
            IsNear = Text("X-Forwarded-For") + Text("Forwarded") == ""
                && Uri.TryCreate($"http://{Text("Host")}", UriKind.Absolute, out var server) && server.IsLoopback,
        };

        string Text(string name) => headers[name].ToString();
    }

    /// <summary>Who asks; requests for pages tell no more than that. Null without a usable id.</summary>
    public static byte[]? DeviceOf(IHeaderDictionary headers) =>
        Guid.TryParseExact(headers["X-Uuid"].ToString(), "D", out var device) && device != Guid.Empty
            ? SHA256.HashData(device.ToByteArray()) : null;
}
