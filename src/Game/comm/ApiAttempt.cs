using System.IO.Compression;
using System.Net;
using System.Net.NetworkInformation;

namespace K7.Game;

/// <summary>
/// One try to send a request: it posts, reads and decodes on other threads, while the main thread looks in once a
/// frame. It never throws; whatever goes wrong is a status.
/// </summary>
internal sealed class ApiAttempt : IDisposable
{
    // All the master data together stays far below this. What would inflate beyond it is no reply of ours.
    private const int MaxReplySize = 64 << 20;

    private readonly ApiPost _post;
    private readonly CancellationTokenSource _abort = new();
    private readonly Task<enStatusCode> _work;
    private volatile bool _hasArrived;

    public ApiAttempt(ApiPost post, TimeSpan limit)
    {
        _post = post;
        _work = Background.Run(() => Run(limit));
    }

    /// <summary>Whether the attempt is over, with a reply or without.</summary>
    public bool finishedParsing => _work.IsCompleted;

    /// <summary>Whether the reply is here, so that only its decoding is left.</summary>
    public bool HasArrived => _hasArrived;

    /// <summary>The reply, once the attempt is over; nothing when there was none, or none that can be read.</summary>
    public Reply? Reply { get; private set; }

    /// <summary>The status of the reply, or why there is none.</summary>
    public enStatusCode statusCodeParsingResult => _work.Result;

    public void Abort() => _abort.Cancel();

    public void Dispose() => _abort.Cancel();

    private async Task<enStatusCode> Run(TimeSpan limit)
    {
        try
        {
            if (!_post.Url.IsLoopback && !NetworkInterface.GetIsNetworkAvailable())
                return _post.NoNetwork;
            using var limited = CancellationTokenSource.CreateLinkedTokenSource(_abort.Token);
            limited.CancelAfter(limit);
            using var message = _post.ToMessage();
            using var response = await Http.Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, limited.Token);
            if (response.StatusCode != HttpStatusCode.OK)
                return response.IsSuccessStatusCode || response.StatusCode == HttpStatusCode.NotModified
                    ? enStatusCode.PhysicalError
                    : enStatusCode.PhysicalError_RequestProcessingSuccessButError;
            var bytes = await Read(response.Content, limited.Token);
            _hasArrived = true;
            Reply = ReplyDecoder.Decode(_post.Type, bytes.Span);
            return (enStatusCode?)Reply?.status_code ?? enStatusCode.ClientParseError;
        }
        catch (OperationCanceledException) when (_abort.IsCancellationRequested)
        {
            return enStatusCode.PhysicalError_RequestAbortedForced;
        }
        catch (OperationCanceledException failure)
        {
            return failure.InnerException is TimeoutException
                ? enStatusCode.PhysicalError_ConnectionTimedOut
                : enStatusCode.PhysicalError_RequestProcessingTimedOut;
        }
        catch (HttpRequestException failure) when (failure.HttpRequestError == HttpRequestError.NameResolutionError)
        {
            return _post.NoNetwork;
        }
        catch (InvalidDataException failure)
        {
            App.LogError($"{_post.Url.AbsolutePath}: the reply can't be read: {failure.Message}");
            return enStatusCode.ClientParseError;
        }
        catch (Exception failure)
        {
            // Nobody is there, or the line broke while they spoke.
            App.LogError($"{_post.Url.AbsolutePath}: {failure.Message}");
            return enStatusCode.PhysicalError_UnexpectedError;
        }
    }

    private static async Task<ReadOnlyMemory<byte>> Read(HttpContent content, CancellationToken cancel)
    {
        var stream = await content.ReadAsStreamAsync(cancel);
        if (content.Headers.ContentEncoding.Contains("gzip"))
            stream = new GZipStream(stream, CompressionMode.Decompress);
        // One byte more than announced, so that the end is seen without growing.
        var buffer = new byte[Math.Clamp((content.Headers.ContentLength ?? 0) + 1, 4096, 1 << 20)];
        for (var size = 0; ;)
        {
            var count = await stream.ReadAsync(buffer.AsMemory(size), cancel);
            if (count == 0)
                return buffer.AsMemory(0, size);
            size += count;
            if (size > MaxReplySize)
                throw new InvalidDataException("it is too large.");
            if (size == buffer.Length)
                Array.Resize(ref buffer, 2 * size);
        }
    }
}
