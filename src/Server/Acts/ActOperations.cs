/*
 * Answers the requests to choose guests for an act, to play one and to give one up. AnswerSupport
 * lists the guests and remembers them in the call's hidden state, where Casting later looks up the
 * guest an entry names. Each start method packs its request into an Entry, finds the act with
 * Act.Find, lets Playing.Play decide and copies the outcome into its own response type. The retire
 * requests share one method that leaves the rules to Bill.
 */
using K7.Server.Friend;
using K7.Server.Players;
using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Acts;

using Change = Api.Tipping.Change;
using RetireEtude = Api.Etude.Retire;
using RetireOuting = Api.Outing.Retire;
using RetirePerformance = Api.Performance.Retire;
using StartEtude = Api.Etude.Start;
using StartOuting = Api.Outing.Start;
using StartPerformance = Api.Performance.Start;
using Support = Api.Performance.Support.Response;

/// <summary>The requests around acts. They differ in their records, not in their rules.</summary>
internal static class ActOperations
{
    /// <summary>
    /// Counted on top of the current list: with 12 real guests on offer now, up to 62 are kept.
    /// </summary>
    private const int EarlierGuests = 50;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add(PerformanceSupport, AnswerSupport);
        handlers.Add<StartPerformance.Request.Main, StartPerformance.Response.Main>(PerformanceStart, AnswerPerformance);
        handlers.Add<StartEtude.Request.Main, StartEtude.Response.Main>(EtudeStart, AnswerEtude);
        handlers.Add<StartOuting.Request.Main, StartOuting.Response.Main>(OutingStart, AnswerOuting);
        handlers.Add<Change.Request.Main, Change.Response.Main>(TippingChange, Deals.AnswerChange);
        // The type argument matters: Act.Find filters by kind before it compares numbers, so etude
        // 3 is never taken for performance 3.
        handlers.Add<RetirePerformance.Request.Main, RetirePerformance.Response.Main>(PerformanceRetire, (call, request) =>
            Retire<RetirePerformance.Response.Main>(Act.Find<Performance>(call, request.program_id, request.performance_id)));
        handlers.Add<RetireEtude.Request.Main, RetireEtude.Response.Main>(EtudeRetire, (call, request) =>
            Retire<RetireEtude.Response.Main>(Act.Find<Etude>(call, request.program_id, request.etude_id)));
        handlers.Add<RetireOuting.Request.Main, RetireOuting.Response.Main>(OutingRetire, (call, request) =>
            Retire<RetireOuting.Response.Main>(Act.Find<Outing>(call, request.program_id, request.outing_id)));
    }

    private static Support.Main AnswerSupport(Call call)
    {
        // The last turn may have led here.
        Ranks.BeTold(call, call.Hidden.lesson);
        Neighbours.Answer(call);
        var answer =
            new Support.Main { friend_list = Profiles.List(call, FriendKind.Friend), guest_list = Profiles.Suggest(call) };

        // Real players' cards may grow before the act starts, which must still count as the client has reckoned it. A guest who
        // was chosen from an earlier list stays chosen, so those are remembered for a while, too.
        FriendListObject[] real =
            [.. answer.friend_list.Concat(answer.guest_list).Where(guest => Profiles.IsReal(guest.player_id))];
        // UnionBy keeps the first entry for an id, so a guest's card from the new list replaces
        // the remembered one. New guests stand in front, so Take drops those offered longest ago.
        call.Hidden.offered_guests =
            [.. real.UnionBy(call.Hidden.offered_guests ?? [], guest => guest.player_id).Take(real.Length + EarlierGuests)];
        // Ids are enough here, because Casting has Profiles.Show make up the card again when such
        // a guest is brought.
        call.Hidden.offered_neighbours =
            [.. answer.friend_list.Concat(answer.guest_list).Select(guest => guest.player_id).Where(id => !Profiles.IsReal(id))
                .Union(call.Hidden.offered_neighbours ?? [])];
        return answer;
    }

    private static StartPerformance.Response.Main AnswerPerformance(Call call, StartPerformance.Request.Main request)
    {
        // A missing guest becomes 0, for which Casting takes the player's own camp card instead of
        // a guest's and gives no friend points.
        var entry = new Entry(request.use_sp, request.satisfy_point, request.used_deck_no, request.u_deck_performance,
            request.support_friend_id ?? 0, request.card_id);
        // Two ways to fail: Act.Find throws a refusal when the program isn't open or has no such
        // act, while a null outcome from Play is a normal answer that carries only the flag.
        if (Playing.Play(call, Act.Find<Performance>(call, request.program_id, request.performance_id), entry) is not { } outcome)
            return new() { injustice_flag = 1 };
        // Flag and info both come from Emergency, so they agree: 1 with the next act's program and
        // number, or 0 with null.
        return new()
        {
            u_deck_performance = call.User.u_deck_performance,
            performance_clear = outcome.Clear,
            performance_first_clear = outcome.FirstClear,
            event_point_achievement = outcome.EventRewards,
            boost_event_point = outcome.BoostPoints,
            boost_set_event_point = outcome.SetPoints,
            link_special_event_point = outcome.LinkPoints,
            performance_flag = outcome.Emergency is null ? 0 : 1,
            performance_event_info =
                outcome.Emergency is { } next ? new() { program_id = next.ProgramId, performance_id = next.Number } : null,
        };
    }

    private static StartEtude.Response.Main AnswerEtude(Call call, StartEtude.Request.Main request)
    {
        // The gauge points take the place that satisfy_point has for the other two kinds, so Play
        // gets the same sort of entry for all three.
        var entry = new Entry(request.use_sp, request.get_gauge_point, request.used_deck_no, request.u_deck_performance,
            request.support_friend_id, request.card_id);
        // Held in a variable because the same object is needed three times: for its marks, for
        // Play and for Deals. The marks must be read before Play, after which the etude may stand
        // at another level.
        var etude = Act.Find<Etude>(call, request.program_id, request.etude_id);
        var marks = etude.Marks; // of the level that is played
        if (Playing.Play(call, etude, entry) is not { } outcome)
            return new() { injustice_flag = 1 };
        // Needs the outcome, so it comes after Play, and it runs for a failed try too. Null means
        // that nothing was dealt, and the answer then has flag 0 and no icons.
        var dealt = Deals.After(call, etude, outcome.IsCleared);
        return new()
        {
            u_deck_performance = call.User.u_deck_performance,
            etude_first_clear = outcome.FirstClear,
            event_point_achievement = outcome.EventRewards,
            boost_event_point = outcome.BoostPoints,
            over_act_list = marks,
            over_act_coefficient = outcome.OverAct,
            tipping_flag = dealt is null ? 0 : 1,
            tipping_chara_icon_list = dealt,
        };
    }

    private static StartOuting.Response.Main AnswerOuting(Call call, StartOuting.Request.Main request)
    {
        // Only an outing passes a spot.
        var entry = new Entry(request.use_sp, request.satisfy_point, request.used_deck_no, request.u_deck_performance,
            request.support_friend_id, request.card_id, request.spot_id);
        if (Playing.Play(call, Act.Find<Outing>(call, request.program_id, request.outing_id), entry) is not { } outcome)
            return new() { injustice_flag = 1 };
        // An emergency act is reported at the spot that was just played, taken from the request.
        return new()
        {
            u_deck_performance = call.User.u_deck_performance,
            outing_clear = outcome.Clear,
            outing_first_clear = outcome.FirstClear,
            event_point_achievement = outcome.EventRewards,
            boost_event_point = outcome.BoostPoints,
            boost_set_event_point = outcome.SetPoints,
            link_special_event_point = outcome.LinkPoints,
            outing_flag = outcome.Emergency is null ? 0 : 1,
            outing_event_info = outcome.Emergency is { } next
                ? new() { program_id = next.ProgramId, outing_id = next.Number, spot_id = request.spot_id } : null,
        };
    }

    /// <summary>
    /// Bill refuses an act that is no longer on show, so the empty answer means success. A standing
    /// act only loses its spot; another is closed and drops a level, from 5 to 4 for example, while
    /// level 1 stays 1. T only chooses which empty response is sent.
    /// </summary>
    private static T Retire<T>(Act act) where T : new()
    {
        Bill.Retire(act);
        return new();
    }
}
