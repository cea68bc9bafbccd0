using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Events;

using Places = Api.Mypage.Eventcheer;
using Vote = Api.Cheer.Vote;

/// <summary>Cheering for members in a vote, and the player's place among the supporters of each.</summary>
internal static class VoteOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Places.Request.Main, Places.Response.Main>(MypageEventcheer, AnswerPlaces);
        handlers.Add<Vote.Request.Main, Vote.Response.Main>(CheerVote, AnswerVote);
    }

    public static int[] Candidates(Call call, int eventId) =>
        [.. (call.Master.m_event_cheer_place ?? []).Where(row => row.event_id == eventId).Select(row => row.chara_id)];

    public static long Given(Call call, int eventId, int charaId) =>
        Array.Find(call.User.u_event_cheer_place ?? [], row => row.event_id == eventId && row.chara_id == charaId)
            ?.cheer_point ?? 0;

    private static Places.Response.Main AnswerPlaces(Call call, Places.Request.Main request)
    {
        var vote = Find(call, request.event_id);
        return new()
        {
            vote_ranking_date = ResultCounted(call, vote),
            self_ranking_date = Counted(call, vote),
            ranking_info = [.. PlacesIn(call, vote).Select(place =>
                new Places.Response.RankingInfo.RankingInfoObject { chara_id = place.Key, ranking = place.Value })],
        };
    }

    private static Vote.Response.Main AnswerVote(Call call, Vote.Request.Main request)
    {
        var vote = Find(call, request.event_id);
        if (vote.event_ed_flag == 1)
            throw new Refusal(enStatusCode.Closed);
        var candidate = Array.Find(call.Master.m_event_cheer_place ?? [],
            row => row.event_id == vote.event_id && row.chara_id == request.chara_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such candidate.");
        if (request.cheer_point < 1)
            throw new Refusal(enStatusCode.BadRequest, "A vote takes a point at least.");
        var held = Array.Find(call.User.u_cheer_point ?? [], row => row.event_id == vote.event_id);
        if (held is null || held.cheer_point < request.cheer_point)
            throw new Refusal(enStatusCode.NotEnoughCheerPoint);

        var given = Rows.Open(ref call.User.u_event_cheer_place, row => (row.event_id, row.chara_id),
            new() { event_id = vote.event_id, chara_id = candidate.chara_id });
        Goods.MoveVotes(call, held, -request.cheer_point);
        given.cheer_point += request.cheer_point;
        given.up_date = ServerClock.Text(call.Now);
        if (given.cheer_point >= vote.title_border_point)
            Titles.Earn(call, candidate.title_id);
        return new()
        {
            vote_ranking_date = ResultCounted(call, vote),
            self_ranking_date = Counted(call, vote),
            ranking_info = [.. PlacesIn(call, vote).Select(place =>
                new Vote.Response.RankingInfo.RankingInfoObject { chara_id = place.Key, ranking = place.Value })],
        };
    }

    private static MEventObject Find(Call call, int eventId) =>
        EventRuns.Find(call, eventId) is not { } vote || vote.Kind != EventKind.Vote
            ? throw new Refusal(enStatusCode.BadRequest, "No such vote.")
            : call.Events.IsOpen(eventId) ? vote : throw new Refusal(enStatusCode.Closed);

    private static string? ResultCounted(Call call, MEventObject vote) =>
        VoteResults.CountedAt(call, vote) is { } counted ? ServerClock.Text(counted) : null;

    /// <summary>The player's own standing is counted at every look.</summary>
    private static string Counted(Call call, MEventObject vote) =>
        ServerClock.Text(vote.event_ed_flag == 1 ? call.Events.RunOf(vote.event_id).End : call.Now);

    /// <summary>The player's place for each candidate. Once all know the result, the winner comes first.</summary>
    private static IEnumerable<KeyValuePair<int, uint>> PlacesIn(Call call, MEventObject vote)
    {
        var candidates = Candidates(call, vote.event_id);
        var supporters = new Supporters(call, vote, candidates);
        return candidates.Select(id => KeyValuePair.Create(id, supporters.PlaceOf(id, Given(call, vote.event_id, id))))
            .OrderByDescending(place => VoteResults.IsFinal(call, vote)
                ? supporters.TotalOf(place.Key) + Given(call, vote.event_id, place.Key) : 0);
    }
}
