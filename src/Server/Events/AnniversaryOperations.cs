using K7.Server.Rules;

namespace K7.Server.Events;

using Give = Api.Anniv2nd.Stage;
using Page = Api.Mypage.Eventanniv2nd;

/// <summary>The members' stages at an anniversary. Points can be given to them for as long as the event can be visited.</summary>
internal static class AnniversaryOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Page.Request.Main, Page.Response.Main>(enApiType.MypageEventanniv2nd, AnswerPage);
        handlers.Add<Give.Request.Main, Give.Response.Main>(enApiType.Anniv2ndStage, AnswerGive);
    }

    private static Page.Response.Main AnswerPage(Call call, Page.Request.Main request) => new()
    {
        ranking_info = [.. Places(call, Open(call, request.event_id))
            .Select(row => new Page.Response.RankingInfo.RankingInfoObject { chara_id = row.Member, ranking = row.Place })],
    };

    private static Give.Response.Main AnswerGive(Call call, Give.Request.Main request)
    {
        var anniversary = Open(call, request.event_id);
        var stage = Array.Find(Stages(call, anniversary), row => row.chara_id == request.chara_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "This member has no stage.");
        Goods.Pay(call,
            new() { item_event_info = [new() { type = (int)ItemType.TrackPoint, num = 1, option_id = stage.event_id }] },
            times: request.track_point);

        var given = Rows.Open(ref call.User.u_event_anniv2nd_stage, row => (row.event_id, row.chara_id),
            new() { event_id = stage.event_id, chara_id = stage.chara_id });
        given.track_point += request.track_point;
        if (given.track_point >= anniversary.title_border_point)
            Titles.Earn(call, stage.title_id);
        return new()
        {
            ranking_info = [.. Places(call, anniversary)
                .Select(row => new Give.Response.RankingInfo.RankingInfoObject { chara_id = row.Member, ranking = row.Place })],
        };
    }

    private static MEventObject Open(Call call, int eventId)
    {
        if (EventRuns.Find(call, eventId) is not { } found || found.Kind != EventKind.Anniversary)
            throw new Refusal(enStatusCode.BadRequest, "No such anniversary.");
        return call.Events.IsOpen(eventId) ? found : throw new Refusal(enStatusCode.Closed);
    }

    private static MEventAnniv2ndStageObject[] Stages(Call call, MEventObject of) =>
        Array.FindAll(call.Master.m_event_anniv2nd_stage ?? [], row => row.event_id == of.event_id);

    /// <summary>The player's place among the supporters of each member whom they have given something.</summary>
    private static IEnumerable<(int Member, uint Place)> Places(Call call, MEventObject of)
    {
        var supporters = new Supporters(call, of, Array.ConvertAll(Stages(call, of), stage => stage.chara_id));
        return (call.User.u_event_anniv2nd_stage ?? []).Where(row => row.event_id == of.event_id)
            .Select(row => (row.chara_id, supporters.PlaceOf(row.chara_id, row.track_point)));
    }
}
