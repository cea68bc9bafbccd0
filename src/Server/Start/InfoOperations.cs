using K7.Server.Acts;
using K7.Server.Events;
using K7.Server.Home;
using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Start;

using Basic = Api.Info.Basic.Response;
using Config = Api.Info.Config.Response;
using Event = Api.Info.Event.Response;
using Low = Api.Info.Low.Response;

/// <summary>What a client asks first: where everything lies, who the player is, and the game's tables.</summary>
internal static class InfoOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add(InfoConfig, AnswerConfig);
        handlers.Add(InfoBasic, AnswerBasic);
        handlers.Add(InfoEvent, AnswerEvent);
        handlers.Add(InfoLow, AnswerLow);
    }

    private static Config.Main AnswerConfig(Call call)
    {
        var server = call.Server.AddressFor(call.Headers);
        return new Config.Main
        {
            base_url_resource = $"{server}assets/",
            base_url_image = $"{server}images/",
            is_refund = call.Server.Settings.Switches.IsRefund ? 1 : 0,
            url_store = Page("store"),
            url_mainte = Page("maintenance"),
            url_news_all = Page("news"),
            url_news_event = Page("news-event"),
            url_news_trouble = Page("news-trouble"),
            url_scout = Page("scout"),
            url_specified = Page("specified"),
            url_settlement = Page("settlement"),
            url_before_inquiry = Page("inquiry"),
            url_terms = Page("terms"),
            url_privacypolicy = Page("privacy"),
            url_right = Page("rights"),
            url_help = Page("help"),
            url_actors_help = Page("help-members"),
            url_transfer_twitter = Page("transfer"),
            url_backup_twitter = Page("backup"),
            url_daily_lesson = Page("lessons"),
            url_cheer_result = Page("cheer-result"),
            url_cheer_point_description = Page("cheer-points"),
            url_anniv_point_description = Page("anniversary-points"),
            url_offerwall_history = Page("videos-history"),
            url_offerwall_help = Page("videos-help"),
            url_refund_processing = Page("refund"),
        };

        string Page(string name) => $"{server}pages/{name}";
    }

    private static Basic.Main AnswerBasic(Call call)
    {
        if (!call.Server.Fits(call.Headers.Version))
            throw new Refusal(enStatusCode.RequiredNewestVersion, "The game is of another build than the server.");
        Deals.Settle(call);
        // The world may have grown since the player was last here.
        Ranks.CatchUp(call);
        Programs.Open(call);
        Programs.OpenSpots(call);
        Stories.CatchUp(call);
        Missions.CatchUp(call);
        Revivals.CatchUp(call);
        Presents.Count(call);
        var world = call.World;
        var slot = call.Events.Slot;
        call.Hidden.told_day = call.Today;
        return new Basic.Main
        {
            basic_revision = world.Revision + slot,
            master = world.MasterFor(call.Master, slot,
                lowChanged: call.Headers.LowRevision != $"{LowRevision(call)}",
                eventChanged: call.Headers.EventRevision != $"{world.Revision}",
                manifestChanged: call.Headers.ManifestRevision != $"{call.Server.ManifestVersion()}"),
            user = call.User,
        };
    }

    private static Event.Main AnswerEvent(Call call) => call.World.EventData;

    private static Low.Main AnswerLow(Call call) => DatedTables.With(call.World.LowData, low =>
    {
        low.low_revision = LowRevision(call);
        low.master = DatedTables.With(low.master!, tables => tables.m_voice = SeasonalLines.At(tables.m_voice ?? [], call.Now));
    });

    private static int LowRevision(Call call) =>
        call.World.Revision + SeasonalLines.Begun(call.World.Master.m_voice ?? [], call.Now);
}
