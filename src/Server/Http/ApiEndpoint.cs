using System.Buffers.Binary;
using System.IO.Compression;
using K7.Api.Codec;
using K7.Server.Accounts;
using K7.Server.Friend;
using K7.Server.Rules;
using K7.Server.Store;
using Microsoft.AspNetCore.Http;

namespace K7.Server.Http;

/// <summary>
/// Takes the requests of the game: checks who asks, has the operation's handler serve it, and answers once everything that
/// changed lies on disk. What went wrong is told in the reply's status; HTTP knows only 200.
/// </summary>
internal sealed class ApiEndpoint(ServerContext server, Handlers handlers)
{
    // A request waits for others of its device, for those that change the same players' ties, and for those that move players.
    private readonly Turns<Int128> _devices = new();
    private readonly Turns<uint> _players = new();
    private readonly Turns<int> _moves = new();

    private ServerSwitches Switches => server.Settings.Switches;

    public async Task Serve(HttpContext http, ApiOperation operation)
    {
        var reply = await Answer(operation, http.Request.Headers, await RequestBody.Receive(http.Request));
        var faulty = Switches.Concern(operation);
        if (faulty && Switches.Delay > TimeSpan.Zero)
            await Task.Delay(Switches.Delay);
        var mishap = await Switches.Befall(operation.Path);
        if (faulty && Switches.DropAnswers || mishap == Mishap.Dropped)
        {
            http.Abort();
            return;
        }
        if (operation.Gzip && http.Request.Headers.AcceptEncoding.ToString().Contains("gzip"))
        {
            http.Response.Headers.ContentEncoding = "gzip";
            reply = Compress(reply);
        }
        http.Response.ContentType = "application/x-msgpack";
        http.Response.ContentLength = reply.Length;
        var cut = faulty && Switches.CutBodies || mishap == Mishap.Cut;
        await http.Response.Body.WriteAsync(cut ? reply.AsMemory(0, reply.Length / 2) : reply);
        if (!cut)
            return;
        await http.Response.Body.FlushAsync();
        http.Abort();
    }

    /// <summary>The answer of a server whose files fail it. Clients show the words of this status, and of no other.</summary>
    public static byte[] Closed(ApiOperation operation, StorageFault fault)
    {
        var reply = (Reply)Activator.CreateInstance(operation.Reply.RecordType)!;
        reply.status_code = (int)enStatusCode.ServiceUnavailable;
        reply.dialog_message = fault.Message;
        return operation.Reply.Pack(reply);
    }

    private async Task<byte[]> Answer(ApiOperation operation, IHeaderDictionary headers, byte[] body)
    {
        try
        {
            if (Switches.Concern(operation) && Switches.Status is { } status)
                throw new Refusal(status);
            var head = RequestHeaders.Read(headers);
            using var turn = await _devices.Take(BinaryPrimitives.ReadInt128LittleEndian(head.Device));
            try
            {
                return await Answer(operation, head, body);
            }
            catch (Refusal refusal) when (refusal.Wait > TimeSpan.Zero)
            {
                await Task.Delay(refusal.Wait);
                throw;
            }
        }
        catch (Refusal refusal)
        {
            return Refuse(operation, refusal.Status, refusal.Message);
        }
        catch (StorageFault fault)
        {
            server.Log(fault.Message);
            return Closed(operation, fault);
        }
        catch (Exception error) when (error is MsgPackException or OverflowException)
        {
            return Refuse(operation, enStatusCode.BadRequest, error.Message);
        }
        catch (Exception error)
        {
            server.Log($"{operation.Path} failed: {error}");
            return Refuse(operation, enStatusCode.InternalServerError, "The server failed.");
        }
    }

    private async Task<byte[]> Answer(ApiOperation operation, RequestHeaders head, byte[] body)
    {
        // A client that got no answer asks again with the same id, and must not draw or pay twice. Id 0 opens every run.
        var digest = RequestBody.Digest(operation, body);
        using var move = Handover.Moves(operation) ? await _moves.Take(0) : null;
        var device = server.Store.FindDevice(head.Device, head.RequestId == 0 ? -1 : head.RequestId, digest);
        if (device?.Reply is { } known)
            return known;
        if (device is not null && head.PlayerId != 0 && head.PlayerId != device.PlayerId)
            throw new Refusal(enStatusCode.Forbidden, "The player belongs to another device.");
        if (head.RequestId != 0 && head.RequestId <= device?.LastRequestId && !IsRepeatable(operation))
            throw new Refusal(enStatusCode.InvalidSignature, "A later request was served already.");

        var request = RequestBody.Read(operation, body);
        using var ties = device is null ? null : await _players.TakeAll(FriendOperations.Touched(device.PlayerId, request, operation));

        // Every client first asks where things lie. That is known before the world is read, and the same for all players.
        var isFirst = operation.Type == enApiType.InfoConfig;
        if (!isFirst)
            await server.Loading;
        var player = device is null || isFirst ? null : server.Store.LoadPlayer(device.PlayerId);
        var now = server.Clock.Now;
        var call = new Call(server, head, player is null ? now : ToldDay.Serve(operation, player, now), player);
        if (player is not null)
            Calendar.CatchUp(call);
        var reply = handlers.Find(operation)(call, request);
        if (call.Player is not null)
            Missions.Measure(call);
        reply.status_code = (int)enStatusCode.OK;
        reply.reason_phrase = "OK";
        reply.execute_date = ServerClock.Text(now);
        server.Settings.Answered?.Invoke(operation, reply);
        return await Keep(operation, call, device, digest, reply);
    }

    private async Task<byte[]> Keep(ApiOperation operation, Call call, Device? device, byte[] digest, Reply reply)
    {
        var changes = call.Changes;
        if (call.Player is { } player)
            changes.AddRange(server.Store.Write(player.User.player_id, player.Tell(reply)));
        var packed = operation.Reply.Pack(reply);
        // What changes nothing, as when a player asks twice in a second, can be served again just as well.
        var opensRun = call.Headers.RequestId == 0 && device is { LastRequestId: > 0 };
        if (changes.Count == 0 && !opensRun)
            return packed;

        var kept = IsRepeatable(operation) ? null : packed;
        changes.Add(server.Store.WriteReply(call.Headers.Device, call.Headers.RequestId, digest, kept));
        if (!await server.Store.SaveAsync(new Save(call.Headers.Device, device?.PlayerId ?? 0, changes)))
            throw new Refusal(enStatusCode.Forbidden, "The player has moved to another device.");
        return packed;
    }

    // The info operations only tell things, at length. Serving them twice does no harm.
    private static bool IsRepeatable(ApiOperation operation) => operation.Path.StartsWith("api/info/", StringComparison.Ordinal);

    private byte[] Refuse(ApiOperation operation, enStatusCode status, string reason)
    {
        var reply = (Reply)Activator.CreateInstance(operation.Reply.RecordType)!;
        reply.status_code = (int)status;
        reply.reason_phrase = reason;
        reply.execute_date = ServerClock.Text(server.Clock.Now);
        if (status == enStatusCode.ServiceUnavailable)
            reply.dialog_message = Switches.Message;
        server.Settings.Answered?.Invoke(operation, reply);
        return operation.Reply.Pack(reply);
    }

    private static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream(bytes.Length / 4 + 64);
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(bytes);
        return packed.ToArray();
    }
}
