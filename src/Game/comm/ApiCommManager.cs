using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Text;
using K7.Engine.Platform;
using K7.Game.Comm;

namespace K7.Game;

/// <summary>
/// Sends the client's requests to the game server, one at a time in the order in which they were made, and says how
/// each ended. The main thread looks in once a frame and takes over what came; sending, reading and decoding run on
/// other threads. While nothing is asked, a frame costs one comparison.
/// </summary>
public sealed class ApiCommManager : MonoSingleton<ApiCommManager>
{
    private readonly Queue<Order> _queue = new();
    private readonly Thread m_mainThread = Thread.CurrentThread;
    private IEnumerator? _serving;
    private Order m_execTask = null!;
    private Task<Reply?> _reading = null!;
    private long _lastSentId;
    private long m_commStartTime;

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

    /// <summary>What the server has told the client so far.</summary>
    public DataStore DataStoreReader { get; } = new();

    /// <summary>What every request says about its sender.</summary>
    public ApiHeaders Headers { get; } = new();

    /// <summary>
    /// Where the paths of the operations begin; ends with "/". The boot sets it from the settings, and info/config can
    /// change it.
    /// </summary>
    public Uri ServerUrl { get; set; } = new("http://localhost/");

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

    public string Uuid => Headers.Uuid;

    /// <summary>The revision of the master data that this run's info/basic gave; "1" before it.</summary>
    public string RevBasic
    {
        get => Headers.RevBasic;
        set => Headers.RevBasic = value;
    }

    /// <summary>The revision of the data that seldom changes, as every request tells it.</summary>
    public string RevLow
    {
        get => MasterCache.Low.Revision;
        set => MasterCache.Low.SaveRevision(value);
    }

    /// <summary>The same for the data of events.</summary>
    public string RevEvent
    {
        get => MasterCache.Event.Revision;
        set => MasterCache.Event.SaveRevision(value);
    }

    /// <summary>Real seconds since the attempt under way was sent.</summary>
    public float elapsedTimeStopwatch => isRunningStopwatch ? (float)Stopwatch.GetElapsedTime(m_commStartTime).TotalSeconds : 0;

    public bool isRunningStopwatch => m_commStartTime > 0;

    public void stopwatchStart() => m_commStartTime = Stopwatch.GetTimestamp();

    public void stopwatchReset() => m_commStartTime = 0;

    public bool IsMainThread(Thread thread) => thread == m_mainThread;

    /// <summary>Lets the next info/low go to the server, whatever lies on the disk.</summary>
    public void InitializeHashRevisonLow()
    {
        MasterCache.Low.Reset();
        AppSaveDataManager.Save();
    }

    /// <summary>The same for info/event.</summary>
    public void InitializeHashRevisonEvent()
    {
        MasterCache.Event.Reset();
        AppSaveDataManager.Save();
    }

    /// <summary>Queues a request and returns at once.</summary>
    /// <param name="finished">Hears how each attempt ended, or that the request was dropped from the queue.</param>
    /// <param name="reqBody">The operation's request record; nothing for an operation that is sent without.</param>
    /// <param name="expectedErrorCodes">
    /// Statuses that leave the requests behind this one in the queue, as 200 does.
    /// </param>
    public void Request(enApiType apiType, Action<Result>? finished, object? reqBody, params enStatusCode[] expectedErrorCodes) =>
        _queue.Enqueue(new Order(apiType, finished, reqBody, expectedErrorCodes));

    /// <summary>Opens the page where a newer version of the game is to be had, if the server has named one.</summary>
    public void Go2Store() => PluginManager.OpenUrl(DataStoreReader.configData?.url_store);

    /// <summary>The body of a request; nothing for an operation that is sent without, whatever the record.</summary>
    public static byte[]? CreateReqBodyAsMsgPack(enApiType apiType, object? target) =>
        ApiOperations.Get(apiType).Request?.Pack(target);

    /// <summary>The same body as text, for people to read; no request goes out so.</summary>
    public static byte[]? CreateReqBodyAsJson(enApiType apiType, object? target) =>
        CreateReqBodyAsMsgPack(apiType, target) is { } body
            ? Encoding.UTF8.GetBytes(MsgPackJsonEncoder.MsgPackToJson(body))
            : null;

    /// <summary>The headers of the next request, which uses up a request id.</summary>
    public KeyValuePair<string, string>[] createReqHeader(int bodyLength, bool gzip = false) => Headers.Build(bodyLength, gzip);

    /// <summary>
    /// Decodes a reply and takes it over in one go, on the main thread. Requests do the first half beside the frames.
    /// </summary>
    public enStatusCode ParseRespBodyAsMsgPack(enApiType apiType, byte[] target) =>
        ReplyDecoder.Decode(apiType, target) is { } reply
            ? Accept(new Order(apiType, null, null, []), reply)
            : enStatusCode.ClientParseError;

    protected override void Tick()
    {
        while (_serving is not null || _queue.Count > 0)
        {
            var serving = _serving ?? Serve(_queue.Dequeue());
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
            while (!_reading.IsCompleted)
                yield return null;
            if (_reading.Result is { } kept)
            {
                DataStoreReader.Accept(order.Type, kept, order.Body);
                order.Finished?.Invoke(new Result(enStatusCode.OK));
                yield break;
            }
        }

        if (createReq(order) is not { } post)
        {
            order.Finished?.Invoke(new Result(enStatusCode.PhysicalError_UnexpectedError));
            yield break;
        }
        var id = Headers.RequestId;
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
                    Accept(order, reply);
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

    /// <summary>Forgets the operation's last reply. True when the disk may have the answer, which is then being read.</summary>
    private bool startTask()
    {
        DataStoreReader.Purge(m_execTask.Type);
        if (MasterCache.Of(m_execTask.Type) is not { } cache)
            return false;
        var hash = cache.Hash;
        _reading = Background.Run(() => cache.Answer(hash));
        return true;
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

    /// <summary>Takes a reply over: the data into the store, and what the next requests have to know.</summary>
    private enStatusCode Accept(Order order, Reply reply)
    {
        var status = (enStatusCode)reply.status_code;
        DataStoreReader.Accept(order.Type, reply, order.Body);
        if (status == enStatusCode.RequiredPlayerInfo)
            Headers.PlayerId = "0";
        if (status != enStatusCode.OK)
            return status;
        switch (reply)
        {
            case Api.Transfer.Register.Response.Root:
                Headers.PlayerId = "0";
                break;
            case Api.Info.Basic.Response.Root { body.master: { } master }:
                Headers.PlayerId = DataStoreReader.userData.player_id.ToString(CultureInfo.InvariantCulture);
                RevBasic = master.basic_revision.ToString(CultureInfo.InvariantCulture);
                if (master.low_revision_flag > 0)
                    MasterCache.Low.Reset();
                if (master.event_revision_flag > 0)
                    MasterCache.Event.Reset();
                if (master.manifesto_revision_flag > 0)
                    AppResourceManager.DeleteSaveData();
                AppSaveDataManager.Save();
                break;
            case Api.Info.Low.Response.Root { body: { } low }:
                MasterCache.Low.Accept(low.low_revision);
                AppSaveDataManager.Save();
                break;
            case Api.Info.Event.Response.Root { body: { } events }:
                MasterCache.Event.Accept(events.event_revision);
                AppSaveDataManager.Save();
                break;
            case Api.Info.Config.Response.Root { body: { apple_review_change_flag: 1 } config }:
                if (Uri.TryCreate(config.base_url_apple_review, UriKind.Absolute, out var url) && Http.IsSafe(url))
                    ServerUrl = url;
                break;
        }
        return status;
    }

    /// <summary>
    /// Takes out what waits behind a request that failed. Each is told, so that its caller can clear up.
    /// </summary>
    private void DropQueue(Order failed, enStatusCode status)
    {
        if (failed.Expected.Contains(status))
            return;
        for (var count = _queue.Count; count > 0; count--)
            _queue.Dequeue().Finished?.Invoke(new Result(enStatusCode.Unknown, IsDropped: true));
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

    private sealed record Order(enApiType Type, Action<Result>? Finished, object? Body, enStatusCode[] Expected);
}
