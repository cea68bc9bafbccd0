using K7.Server.Acts;
using static K7.Api.enApiType;

namespace K7.Server.Events;

using Levels = Api.Revival.Performancelevel;
using Open = Api.Outing.Open;
using Page = Api.Mypage.Eventmypage;
using Select = Api.Revival.Select;
using Tutorial = Api.Revival.Tutorial;

/// <summary>What an event's own pages ask: the player's standing, a new spot, and which event to revive and how.</summary>
internal static class EventOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Page.Request.Main, Page.Response.Main>(MypageEventmypage, AnswerPage);
        handlers.Add<Open.Request.Main, Open.Response.Main>(OutingOpen, AnswerOpen);
        handlers.Add<Select.Request.Main, Select.Response.Main>(RevivalSelect, AnswerSelect);
        handlers.Add<Tutorial.Request.Main, Tutorial.Response.Main>(RevivalTutorial, AnswerTutorial);
        handlers.Add<Levels.Request.Main, Levels.Response.Main>(RevivalPerformancelevel, AnswerLevels);
    }

    private static Page.Response.Main AnswerPage(Call call, Page.Request.Main request)
    {
        var shown = EventRuns.Find(call, request.event_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such event.");
        if (!shown.Traits.IsRanked)
            return new() { ranking_border_info = [] };
        var field = new Field(call, shown, call.Events.RunOf(shown.event_id));
        var points = EventPoints.Of(call, shown.event_id);
        return new()
        {
            self_ranking = points > 0 ? (uint)field.PlaceOf(points) : null,
            participants = Field.Rivals + (points > 0 ? 1u : 0),
            ranking_border_info = field.Borders(),
        };
    }

    private static Open.Response.Main AnswerOpen(Call call, Open.Request.Main request) =>
        EventRuns.Find(call, request.event_id) is { event_ed_flag: 0 }
            ? new() { outing_spot_open = Spots.Open(call, request.event_id, request.spot_id) }
            : throw new Refusal(enStatusCode.Closed);

    private static Select.Response.Main AnswerSelect(Call call, Select.Request.Main request)
    {
        if (Revivals.Find(call, request.event_id)?.event_revival_id != request.event_revival_id)
            throw new Refusal(enStatusCode.BadRequest, "No such revival.");
        if (EventRuns.Find(call, request.event_id) is not { event_ed_flag: 0 } chosen)
            throw new Refusal(enStatusCode.Closed);
        var last = call.User.u_event_revival_select;
        if (last?.event_id == chosen.event_id)
            return new();
        if (last is { clear_flag: 0 })
            throw new Refusal(enStatusCode.Conflict, "The chosen revival isn't cleared.");

        // One that was seen to its end begins anew. Its guide is known.
        var points = EventPoints.RowOf(call, chosen.event_id);
        call.User.u_event_revival_select = new()
        {
            event_revival_id = request.event_revival_id,
            event_id = chosen.event_id,
            selected_flag = 1,
            tutorial_flag = points.event_point > 0 ? 1 : 0,
        };
        (points.event_point, points.remaining_event_point) = (0, 0);
        foreach (var act in Act.All(call, chosen.program_id!.Value))
            act.Close();
        EventPoints.OpenEpisodes(call, chosen);
        return new();
    }

    private static Tutorial.Response.Main AnswerTutorial(Call call, Tutorial.Request.Main request)
    {
        Choice(call, request.event_revival_id, request.event_id).tutorial_flag = 1;
        return new();
    }

    private static Levels.Response.Main AnswerLevels(Call call, Levels.Request.Main request)
    {
        var choice = Choice(call, request.event_revival_id, request.event_id);
        if (choice.start_level_flag == 1)
            return new();
        Act[] acts = [.. Act.All(call, EventRuns.Find(call, choice.event_id)!.program_id!.Value).Where(act => act.IsOnOffer)];
        var levels = request.performance_level_list ?? [];
        if (!levels.Select(row => row.performance_id).SequenceEqual(acts.Select(act => act.Number)))
            throw new Refusal(enStatusCode.BadRequest, "These aren't the revival's acts.");
        foreach ((var act, var level) in acts.Zip(levels.Select(row => row.performance_level)))
        {
            if (level < 1 || level > act.LastLevel)
                throw new Refusal(enStatusCode.BadRequest, "The act has no such level.");
            act.SetLevel(level);
        }
        choice.start_level_flag = 1;
        return new();
    }

    private static UEventRevivalSelectObject Choice(Call call, int revivalId, int eventId) =>
        call.User.u_event_revival_select is { } choice && choice.event_revival_id == revivalId && choice.event_id == eventId
            ? choice : throw new Refusal(enStatusCode.BadRequest, "This revival isn't chosen.");
}
