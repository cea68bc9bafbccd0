using System.Globalization;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using K7.Api;

namespace K7.Server.Tests;

/// <summary>A game client as the server sees it: one device, requests in a row, the shared codec.</summary>
internal sealed class Client(Uri address) : IDisposable
{
    private const int LargeBody = 100_000;

    private readonly HttpClient _http = new(new SocketsHttpHandler
    {
        AutomaticDecompression = System.Net.DecompressionMethods.GZip,
        Expect100ContinueTimeout = Timeout.InfiniteTimeSpan,
    });

    private long _requestId;

    public string Uuid { get; set; } = Guid.NewGuid().ToString();

    public uint PlayerId { get; set; }

    public Uri Address { get; set; } = address;

    public string LowRevision { get; set; } = "1";

    /// <summary>More headers, which go with every request.</summary>
    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>Sends an operation that has to succeed, and gives its answer.</summary>
    public async Task<TBody> Do<TBody>(object? request = null) where TBody : class
    {
        var operation = ApiOperations.All.Single(row => row.Reply.RecordType.IsAssignableTo(typeof(Reply<TBody>)));
        var reply = await Send(operation, request, _requestId++);
        return reply.status_code == 200 ? ((Reply<TBody>)reply).body!
            : throw new InvalidOperationException($"{operation.Path} answered {reply.status_code}, {reply.reason_phrase}.");
    }

    /// <summary>Sends an operation and gives the status of its answer.</summary>
    public async Task<int> Status(object request) =>
        (await Send(ApiOperations.All.Single(row => row.Request?.RecordType == request.GetType()), request,
            _requestId++)).status_code;

    /// <summary>Sends an operation that has no body, and gives the whole reply.</summary>
    public Task<TRoot> Send<TRoot>() where TRoot : Reply => Send<TRoot>(_requestId++);

    /// <summary>Sends an operation under a certain request id, and gives the whole reply.</summary>
    public async Task<TRoot> Send<TRoot>(long requestId, object? request = null) where TRoot : Reply =>
        (TRoot)await Send(ApiOperations.All.Single(row => row.Reply.RecordType == typeof(TRoot)), request, requestId);

    private async Task<Reply> Send(ApiOperation operation, object? request, long requestId)
    {
        using var answer = await Post(operation.Path, operation.Request?.Pack(request) ?? [], requestId);
        answer.EnsureSuccessStatusCode();
        return (Reply)operation.Reply.Unpack(await answer.Content.ReadAsByteArrayAsync())!;
    }

    public Task<HttpResponseMessage> Post(string path, byte[] body, long requestId)
    {
        var content = new ByteArrayContent(body);
        content.Headers.ContentType = new MediaTypeHeaderValue("application/x-msgpack");
        return Post(path + ".msgpack", content, requestId);
    }

    /// <summary>Asks one of the stand-ins for outside services.</summary>
    public async Task<Dictionary<string, string>> StandIn(string service, params (string, string)[] form)
    {
        using var answer = await Post($"stand-in/{service}",
            new FormUrlEncodedContent(form.Select(field => KeyValuePair.Create(field.Item1, field.Item2))), _requestId++);
        return (await answer.EnsureSuccessStatusCode().Content.ReadFromJsonAsync<Dictionary<string, string>>())!;
    }

    public async Task<HttpResponseMessage> Post(string path, HttpContent content, long requestId)
    {
        _requestId = Math.Max(_requestId, requestId + 1);
        using var message = new HttpRequestMessage(HttpMethod.Post, new Uri(Address, path)) { Content = content };
        foreach ((var name, var value) in new[]
        {
            ("X-Uuid", Uuid), ("X-Request-Id", Text(requestId)), ("X-Cnonce", Text(RequestNonce.Of(Uuid, requestId))),
            ("X-Player-Id", Text(PlayerId)), ("X-Revision-Low", LowRevision), ("X-Revision-Event", "1"),
            ("X-Revision-Manifest", "1"),
        })
        {
            message.Headers.Add(name, value);
        }
        foreach (var (name, value) in Headers)
            message.Headers.Add(name, value);
        // A server that refuses a body hangs up. Whoever is still sending it then sees a broken line, not the refusal.
        message.Headers.ExpectContinue = content.Headers.ContentLength > LargeBody;
        return await _http.SendAsync(message);

        static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
    }

    public void Dispose() => _http.Dispose();
}
