using System.Collections;
using System.Diagnostics;
using System.Globalization;

namespace K7.Game;

/// <summary>
/// Sends requests to a server, one at a time in the order in which they were made, and says how each ended. The main thread
/// looks in once a frame and takes over what came; sending, reading and decoding run on other threads. While nothing is
/// asked, a frame costs one comparison. Who asks, what is already known and what a reply changes is for
/// <see cref="ApiCommManager"/> to say.
/// </summary>
public abstract class ApiCommManagerBase : MonoSingleton<ApiCommManager>
{
    private readonly Queue<Order> m_taskQueue = new();
    private readonly Thread m_mainThread = Thread.CurrentThread;
    private IEnumerator? _serving;
    private long? _lastRequestId;
    private long _lastSentId;
    private long m_commStartTime;

    /// <summary>The request under way.</summary>
    protected Order m_execTask = null!;

    /// <summary>Its answer as the disk has it, or nothing if it hasn't.</summary>
    protected Task<Reply?> m_reading = null!;

    /// <summary>What a server is for, as its name tells.</summary>
    public enum enEnv
    {
        None,
        Dev,
        Dbg,
        Tst,
        Stg,
        Fix,
        Jdg,
        Pro,
    }

    /// <summary>Where the paths of the operations begin; ends with "/". The reply to info/config can change it.</summary>
    public Uri ServerUrl { get; set; } = new(LocalizedString.URL.ServerProduct);

    public string? HostName => ServerUrl is { IsAbsoluteUri: true, Host: { Length: > 0 } host } ? host : null;

    public enEnv Environment
    {
        get
        {
            if (HostName is not { } host)
                return enEnv.None;
            foreach (var kind in (ReadOnlySpan<enEnv>)[enEnv.Dev, enEnv.Dbg, enEnv.Tst, enEnv.Stg, enEnv.Jdg, enEnv.Fix])
                if (host.Contains(kind.ToString(), StringComparison.OrdinalIgnoreCase))
                    return kind;
            return enEnv.Pro;
        }
    }

    /// <summary>A request that has had no answer for this long is given up.</summary>
    public TimeSpan Watchdog { get; set; } = TimeSpan.FromSeconds(15);

    /// <summary>The limit that holds even while no frames run and nobody watches.</summary>
    public TimeSpan ProcessingLimit { get; set; } = TimeSpan.FromSeconds(18);

    public abstract string AppVer { get; }

    /// <summary>The revision of the data that seldom changes, as every request tells it.</summary>
    public abstract string RevLow { get; set; }

    /// <summary>The same for the data of events.</summary>
    public abstract string RevEvent { get; set; }

    /// <summary>The revision of the master data that this run's info/basic gave; "1" before it.</summary>
    public abstract string RevBasic { get; set; }

    public abstract string RevManifest { get; }

    public abstract string PlatformId { get; }

    public abstract string PlatformVer { get; }

    public abstract string Model { get; }

    /// <summary>The device id, by which the server finds the player.</summary>
    public abstract string Uuid { get; }

    public abstract string PlayerId { get; set; }

    public abstract string ModifyHours { get; set; }

    /// <summary>The id of the latest request.</summary>
    public long RequestId => _lastRequestId ?? 0;

    /// <summary>Real seconds since the attempt under way was sent.</summary>
    public float elapsedTimeStopwatch => isRunningStopwatch ? (float)Stopwatch.GetElapsedTime(m_commStartTime).TotalSeconds : 0;

    public bool isRunningStopwatch => m_commStartTime > 0;

    public void stopwatchStart() => m_commStartTime = Stopwatch.GetTimestamp();

    public void stopwatchReset() => m_commStartTime = 0;

    public bool IsMainThread(Thread thread) => thread == m_mainThread;

    /// <summary>Queues a request and returns at once.</summary>
    /// <param name="finished">Hears how each attempt ended, or that the request was dropped from the queue.</param>
    /// <param name="reqBody">The operation's request record; nothing for an operation that is sent without.</param>
    /// <param name="expectedErrorCodes">
    /// Statuses that leave the requests behind this one in the queue, as 200 does.
    /// </param>
    public void Request(enApiType apiType, Action<Result>? finished, object? reqBody, params enStatusCode[] expectedErrorCodes) =>
        m_taskQueue.Enqueue(new Order(apiType, finished, reqBody, expectedErrorCodes));

    /// <summary>The headers of the next request, which uses up a request id.</summary>
    public KeyValuePair<string, string>[] createReqHeader(int bodyLength, bool gzip = false) =>
    [
        new("Content-Length", bodyLength.ToString(CultureInfo.InvariantCulture)),
        new("X-App-Version", AppVer),
        new("X-Revision-Low", RevLow),
        new("X-Revision-Event", RevEvent),
        new("X-Revision-Basic", RevBasic),
        new("X-Revision-Manifest", RevManifest),
        new("X-Platform-Id", PlatformId),
        new("X-Platform-Version", PlatformVer),
        new("X-Model", Model),
        new("X-Request-Id", NextRequestId().ToString(CultureInfo.InvariantCulture)),
        new("X-Cnonce", RequestNonce.Of(Uuid, RequestId).ToString(CultureInfo.InvariantCulture)),
        new("X-Uuid", Uuid),
        new("X-Player-Id", PlayerId),
        new("X-Modify-Hours", ModifyHours),
        new("Accept-Encoding", gzip ? "gzip" : "identity"),
        new("Content-Type", "application/x-msgpack"),
    ];

    /// <summary>The body of a request; nothing for an operation that is sent without, whatever the record.</summary>
    public abstract byte[]? CreateReqBodyAsMsgPack(enApiType apiType, object? target);

    /// <summary>Gets ready for a request. True when the disk may have the answer, which is then being read.</summary>
    protected abstract bool startTask();

    /// <summary>Takes a reply over.</summary>
    /// <param name="isKept">Whether it came from the disk.</param>
    protected abstract enStatusCode Accept(Order order, Reply reply, bool isKept);

    protected override void Tick()
    {
        while (_serving is not null || m_taskQueue.Count > 0)
        {
            var serving = _serving ?? Serve(m_taskQueue.Dequeue());
            _serving = null; // should a callback throw, that ends its own request and not the engine
            if (!serving.MoveNext())
                continue;
            _serving = serving;
            return;
        }
    }

    protected override void onDestroy() => (_serving as IDisposable)?.Dispose();

    /// <summary>One request from the queue to its end, a step a frame.</summary>
    private IEnumerator Serve(Order order)
    {
        m_execTask = order;
        if (startTask())
        {
            while (!m_reading.IsCompleted)
                yield return null;
            if (m_reading.Result is { } kept)
            {
                Accept(order, kept, isKept: true);
                order.Finished?.Invoke(new Result(enStatusCode.OK));
                yield break;
            }
        }

        if (createReq(order) is not { } post)
        {
            order.Finished?.Invoke(new Result(enStatusCode.PhysicalError_UnexpectedError));
            yield break;
        }
        var id = RequestId;
        if (id < _lastSentId)
        {
            AppErrorReportManager.Write(
                $"Non Clash Required requestId is small {_lastSentId} > {id} / StartComm / {post.Url} / " +
                $"OS::{PluginManager.DeviceModel}", true);
            order.Finished?.Invoke(new Result(enStatusCode.PhysicalError_RequestIdDifferenceSmall));
            yield break;
        }
        _lastSentId = id;
        enStatusCode status;
        while (true)
        {
            using (var attempt = new ApiAttempt(post, ProcessingLimit))
            {
                stopwatchStart();
                while (!attempt.finishedParsing)
                {
                    if (!attempt.HasArrived && elapsedTimeStopwatch >= Watchdog.TotalSeconds)
                        attempt.Abort();
                    yield return null;
                }
                stopwatchReset();
                status = attempt.statusCodeParsingResult;
                if (attempt.Reply is { } reply)
                    Accept(order, reply, isKept: false);
            }
            if (LeavesConnectionsInDoubt(status))
                Http.ForgetConnections();
            if (order.Finished is null || !IsWorthRetry(status))
                break;

            bool? isWanted = null;
            order.Finished(new Result(status, answer =>
            {
                if (isWanted is not null)
                    return;
                isWanted = answer;
                if (!answer)
                    DropQueue(order, status);
            }));
            while (isWanted is null)
                yield return null;
            if (isWanted == false)
                yield break;
        }
        // What the callback asks for next is no part of what failed.
        if (IsAnswer(status) && status != enStatusCode.OK)
            DropQueue(order, status);
        order.Finished?.Invoke(new Result(status));
    }

    /// <summary>
    /// "0" opens a run. From then on ids only rise, with the server's clock when that goes on and by one when it stands
    /// or steps back.
    /// </summary>
    private long NextRequestId()
    {
        var clock = (long)(AppUser.Date - DateTime.UnixEpoch).TotalMilliseconds;
        _lastRequestId = _lastRequestId is { } last ? Math.Max(clock, last + 1) : 0;
        return _lastRequestId.Value;
    }

    /// <summary>Nothing when the record is that of another operation.</summary>
    private ApiPost? createReq(Order order)
    {
        var operation = ApiOperations.Get(order.Type);
        try
        {
            var body = CreateReqBodyAsMsgPack(order.Type, order.Body) ?? [];
            var url = new Uri(ServerUrl, $"{operation.Path}.msgpack");
            return new ApiPost(order.Type, url, createReqHeader(body.Length, operation.Gzip), body);
        }
        catch (Exception failure)
        {
            App.LogError($"{operation.Path}: {failure.Message}");
            return null;
        }
    }

    /// <summary>
    /// Takes out what waits behind a request that failed. Each is told, so that its caller can clear up.
    /// </summary>
    private void DropQueue(Order failed, enStatusCode status)
    {
        if (failed.Expected.Contains(status))
            return;
        for (var count = m_taskQueue.Count; count > 0; count--)
            m_taskQueue.Dequeue().Finished?.Invoke(new Result(enStatusCode.Unknown, IsDropped: true));
    }

    /// <summary>
    /// Whether a status came with a reply, even one that could not be read, and not from the way there.
    /// </summary>
    private static bool IsAnswer(enStatusCode status) => (int)status is < 900 or 990 or 991;

    private static bool IsWorthRetry(enStatusCode status) => status is enStatusCode.PhysicalError
        or enStatusCode.PhysicalError_RequestAborted
        or enStatusCode.PhysicalError_ConnectionTimedOut
        or enStatusCode.PhysicalError_RequestProcessingTimedOut
        or enStatusCode.PhysicalError_RequestAbortedForced
        or enStatusCode.CanNotConnectNetwork;

    private static bool LeavesConnectionsInDoubt(enStatusCode status) =>
        (int)status is >= 900 and <= 906 or 403 or 404 or 430 or 504;

    /// <summary>How an attempt ended.</summary>
    /// <param name="Retry">
    /// Set while the engine waits for a decision: true sends the same request again, false gives it up together with
    /// those behind it.
    /// </param>
    /// <param name="IsDropped">The request was never sent, since one before it failed.</param>
    public sealed record Result(enStatusCode StatusCode, Action<bool>? Retry = null, bool IsDropped = false);

    protected sealed record Order(enApiType Type, Action<Result>? Finished, object? Body, enStatusCode[] Expected);
}
