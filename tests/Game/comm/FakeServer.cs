using System.IO.Compression;
using System.Net;
using K7.Api;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Hosting;

namespace K7.Game.Tests.comm;

/// <summary>Speaks the game server's language on loopback and answers what the test tells it to.</summary>
public sealed class FakeServer : IDisposable
{
    private readonly WebApplication _web;
    private readonly Dictionary<enApiType, Reply> _replies = [];

    public FakeServer()
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseUrls("http://127.0.0.1:0");
        _web = builder.Build();
        ((IApplicationBuilder)_web).Run(Serve);
        _web.Start();
        Url = new Uri(_web.Urls.Single());
    }

    public Uri Url { get; }

    /// <summary>Every request so far.</summary>
    public List<Call> Calls { get; } = [];

    /// <summary>Answers the next request in another way than with a reply.</summary>
    public Func<HttpResponse, Task>? Once { get; set; }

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

    public void Dispose() => ((IDisposable)_web).Dispose();

    private async Task Serve(HttpContext context)
    {
        var operation = ApiOperations.Find(context.Request.Path.Value![1..^".msgpack".Length])!;
        var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body);
        var headers = new WebHeaderCollection();
        foreach (var (name, value) in context.Request.Headers)
            headers.Add(name, value);
        lock (Calls)
            Calls.Add(new Call(operation.Type, headers, body.ToArray()));
        var once = Once;
        Once = null;
        await (once is not null ? once(context.Response) : Send(context.Response, operation));
    }

    private Task Send(HttpResponse response, ApiOperation operation)
    {
        byte[] bytes;
        lock (_replies)
        {
            if (!_replies.ContainsKey(operation.Type))
                Answer(operation.Type);
            bytes = operation.Reply.Pack(_replies[operation.Type]);
        }
        if (operation.Gzip)
            response.Headers.ContentEncoding = "gzip";
        return Send(response, operation.Gzip ? Compress(bytes) : bytes);
    }

    public static async Task Send(HttpResponse response, byte[] bytes)
    {
        response.ContentLength = bytes.Length;
        await response.Body.WriteAsync(bytes);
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
