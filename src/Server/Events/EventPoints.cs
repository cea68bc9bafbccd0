using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>The one rule by which event points are gained, in acts, shows, lessons or wherever.</summary>
internal static class EventPoints
{
    private const string Reason = "Event reward";

    public static long Of(Call call, int eventId) =>
        Array.Find(call.User.u_event ?? [], row => row.event_id == eventId)?.event_point ?? 0;

    public static UEventObject RowOf(Call call, int eventId) =>
        Rows.Open(ref call.User.u_event, row => row.event_id, new() { event_id = eventId, remaining_event_point = 0 });

    /// <summary>Adds points to a running event, gives the rewards passed and opens episodes.</summary>
    /// <param name="spotId">Where they were gained, on an outing.</param>
    /// <param name="isTold">Whether a window tells of the rewards. Otherwise they wait in the present box.</param>
    /// <returns>The rewards, each with the points that reached it; null when there are none.</returns>
    public static ItemEventInfoRootObject? Add(
        Call call, MEventObject running, long points, int spotId = 1, bool isTold = true)
    {
        var id = running.event_id;
        var row = RowOf(call, id);
        var spot = running.Traits.HasMap ? Spots.Release(call, id, spotId) : null;
        long before = spot?.event_point ?? row.event_point, after = before + points;
        row.event_point += points;
        row.remaining_event_point = (row.remaining_event_point ?? 0) + points;
        spot?.event_point = after;

        var ladder = Ladder(call, running, spot?.spot_id);
        var reached = new ItemEventInfoRootObject();
        // An event comes round again, but who has its title needn't hear of it twice.
        foreach (var step in ladder.Between(before, after)
            .Where(step => !Revivals.WasGiven(call, step) && !Titles.IsKnown(call, step.reward)))
        {
            var given = isTold ? Goods.Give(call, step.reward, Reason) : Goods.Send(call, step.reward, Reason);
            foreach (var good in given.item_event_info!)
                good.min_event_point = step.min_event_point;
            Goods.Join(reached, given);
        }
        if (after >= ladder.Top && spot is not null)
            Spots.Clear(call, spot);
        if (after >= ladder.Top && call.User.u_event_revival_select is { } choice && choice.event_id == id)
            Revivals.Clear(call, choice);
        OpenEpisodes(call, running);
        return reached.item_event_info is null ? null : reached;
    }

    /// <summary>While a petit event runs, the player's experience counts as its points.</summary>
    public static ItemEventInfoRootObject? AddExperience(Call call, long experience, bool isTold = true) =>
        EventRuns.Find(call, EventKind.Petit) is { event_ed_flag: 0 } petit ? Add(call, petit, experience, isTold: isTold) : null;

    /// <summary>The rows by which a running event favours cards, one for each card that has one.</summary>
    public static MEventBoostCardObject[] Boosts(Call call, MEventObject? running, IEnumerable<int> cardIds) =>
    [
        .. cardIds.Select(cardId => Array.Find(call.Master.m_event_boost_card ?? [],
            row => row.event_boost_id == running?.event_boost_id && row.card_id == cardId)).OfType<MEventBoostCardObject>(),
    ];

    public static RewardLadder Ladder(Call call, MEventObject of, int? spotId = null)
    {
        return new(
            [.. (call.Master.m_event_point_reward ?? []).Where(row => IsIts(row.event_id, row.spot_id))],
            (call.Master.m_event_point_loop_reward ?? []).Where(row => IsIts(row.event_id, row.spot_id)),
            of.loop_interval_point);

        bool IsIts(int eventId, int spot) => eventId == of.event_id && (spotId is null || spot == spotId);
    }

    public static void OpenEpisodes(Call call, MEventObject of)
    {
        var points = Of(call, of.event_id);
        // A story with tabs is several, and a revival tells its first run's.
        var teller = Revivals.Find(call, of.event_id)?.original_event_id ?? of.event_id;
        int[] stories = [.. (call.Master.m_story_event ?? []).Where(row => row.original_event_id == teller)
            .Select(row => row.event_story_id)];
        foreach (var episode in call.Master.m_story_event_episode ?? [])
        {
            if (stories.Contains(episode.event_story_id) && episode.story_open_event_point <= points)
                Stories.OpenEventEpisode(call, episode.event_story_id, episode.event_story_episode_id);
        }
    }
}
