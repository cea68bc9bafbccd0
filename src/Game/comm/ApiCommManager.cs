using System.Globalization;
using System.Text;
using K7.Game.Comm;

namespace K7.Game;

using Config = Api.Info.Config.Response.Main;

/// <summary>
/// The game's line to its server: knows who asks, which data lies on the disk already, and what the replies change.
/// </summary>
public sealed partial class ApiCommManager : ApiCommManagerBase
{
    /// <summary>What the server has told the client so far.</summary>
    public DataStore DataStoreReader { get; } = new();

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

    /// <summary>Opens the page where a newer version of the game is to be had, if the server has named one.</summary>
    public void Go2Store() => PluginManager.OpenUrl(DataStoreReader.configData?.url_store);

    public override byte[]? CreateReqBodyAsMsgPack(enApiType apiType, object? target) =>
        ApiOperations.Get(apiType).Request?.Pack(target);

    /// <summary>The same body as text, for people to read; no request goes out so.</summary>
    public byte[]? CreateReqBodyAsJson(enApiType apiType, object? target) =>
        CreateReqBodyAsMsgPack(apiType, target) is { } body
            ? Encoding.UTF8.GetBytes(MsgPackJsonEncoder.MsgPackToJson(body))
            : null;

    /// <summary>
    /// Decodes a reply and takes it over in one go, on the main thread. Requests do the first half beside the frames.
    /// </summary>
    public enStatusCode ParseRespBodyAsMsgPack(enApiType apiType, byte[] target) =>
        ReplyDecoder.Decode(apiType, target) is { } reply
            ? Accept(new Order(apiType, null, null, []), reply, isKept: false)
            : enStatusCode.ClientParseError;

    /// <summary>Forgets the operation's last reply, and looks for one among the kept master data.</summary>
    protected override bool startTask()
    {
        DataStoreReader.Purge(m_execTask.Type);
        if (MasterCache.Of(m_execTask.Type) is not { } cache)
            return false;
        var hash = cache.Hash;
        m_reading = Background.Run(() => cache.Answer(hash));
        return true;
    }

    protected override enStatusCode Accept(Order order, Reply reply, bool isKept)
    {
        var status = (enStatusCode)reply.status_code;
        if (reply is Api.Info.Config.Response.Root { body: { } places })
            ReachAsAsked(places);
        DataStoreReader.Accept(order.Type, reply, order.Body);
        if (status == enStatusCode.RequiredPlayerInfo)
            PlayerId = "0";
        // What was kept has told its revisions when it came.
        if (status != enStatusCode.OK || isKept)
            return status;
        switch (reply)
        {
            case Api.Transfer.Register.Response.Root:
                PlayerId = "0";
                break;
            case Api.Info.Basic.Response.Root { body.master: { } master }:
                PlayerId = DataStoreReader.userData.player_id.ToString(CultureInfo.InvariantCulture);
                RevBasic = master.basic_revision.ToString(CultureInfo.InvariantCulture);
                if (master.low_revision_flag > 0)
                    MasterCache.Low.Reset();
                if (master.event_revision_flag > 0)
                    MasterCache.Event.Reset();
                // The present one stays in force: who registers goes on without a new start.
                if (master.manifesto_revision_flag > 0)
                    AppResourceManager.AssetManager?.ForgetManifest();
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
    /// What the server names on its own machine is reached as the server itself. Behind a proxy or a forwarded port it can't know
    /// by which address that is. Another server to ask instead keeps its own.
    /// </summary>
    private void ReachAsAsked(Config places)
    {
        foreach (var place in typeof(Config).GetFields())
        {
            if (place.Name != nameof(Config.base_url_apple_review) && place.GetValue(places) is string text
                && Uri.TryCreate(text, UriKind.Absolute, out var url) && url.IsLoopback)
                place.SetValue(places, new Uri(ServerUrl, url.PathAndQuery[1..]).AbsoluteUri);
        }
    }
}
