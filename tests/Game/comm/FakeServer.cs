using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using K7.Api;

namespace K7.Game.Tests.comm;

/// <summary>Speaks the game server's language on loopback and answers what the test tells it to.</summary>
public sealed class FakeServer : IDisposable
{
    private readonly HttpListener _listener = new();
    private readonly Dictionary<enApiType, Reply> _replies = [];

    public FakeServer()
    {
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        // Under this name, Windows lets anybody listen.
        Url = new Uri($"http://localhost:{((IPEndPoint)free.LocalEndpoint).Port}/");
        free.Stop();
        _listener.Prefixes.Add(Url.ToString());
        _listener.Start();
        Task.Run(Serve);
    }

    public Uri Url { get; }

    /// <summary>Every request so far.</summary>
    public List<Call> Calls { get; } = [];

    /// <summary>Answers the next request in another way than with a reply.</summary>
    public Action<HttpListenerResponse>? Once { get; set; }

    /// <summary>
    /// From now on the operation is answered like this; without a reply of its own, with an empty one.
    /// </summary>
    public void Answer(enApiType type, Reply? reply = null, int status = 200, string date = "2020-01-31 09:00:00")
    {
        reply ??= (Reply)Activator.CreateInstance(ApiOperations.Get(type).Reply.RecordType)!;
        reply.status_code = status;
        reply.execute_date = date;
        lock (_replies)
            _replies[type] = reply;
    }

    public void Dispose() => _listener.Close();

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await _listener.GetContextAsync();
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            var operation = ApiOperations.Find(context.Request.Url!.AbsolutePath[1..^".msgpack".Length])!;
            var body = new MemoryStream();
            await context.Request.InputStream.CopyToAsync(body);
            lock (Calls)
                Calls.Add(new Call(operation.Type, new WebHeaderCollection { context.Request.Headers }, body.ToArray()));
            var once = Once;
            Once = null;
            if (once is not null)
                once(context.Response);
            else
                Send(context.Response, operation);
        }
    }

    private void Send(HttpListenerResponse response, ApiOperation operation)
    {
        byte[] bytes;
        lock (_replies)
        {
            if (!_replies.ContainsKey(operation.Type))
                Answer(operation.Type);
            bytes = operation.Reply.Pack(_replies[operation.Type]);
        }
        if (operation.Gzip)
            response.AddHeader("Content-Encoding", "gzip");
        response.Close(operation.Gzip ? Compress(bytes) : bytes, willBlock: false);
    }

    public static byte[] Compress(byte[] bytes)
    {
        var compressed = new MemoryStream();
        using (var gzip = new GZipStream(compressed, CompressionLevel.Fastest))
            gzip.Write(bytes);
        return compressed.ToArray();
    }

    public sealed record Call(enApiType Type, WebHeaderCollection Headers, byte[] Body)
    {
        public object? Record => ApiOperations.Get(Type).Request?.Unpack(Body);
    }
}
