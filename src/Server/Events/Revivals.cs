using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>What a revival knows of earlier runs: cards and titles that were earned then aren't given again.</summary>
internal static class Revivals
{
    private const int Received = 1; // the label that the list of rewards puts to them

    public static MEventRevivalObject? Find(Call call, int eventId) =>
        Array.Find(call.Master.m_event_revival ?? [], row => row.event_id == eventId);

    public static void NoteFirstRun(Call call, MEventObject ended, long points)
    {
        if ((call.Master.m_event_revival ?? []).Any(row => row.original_event_id == ended.event_id))
            Note(call, ended.event_id, points);
    }

    /// <summary>Rewards are noted by their places, which the world may have changed since.</summary>
    public static void CatchUp(Call call)
    {
        foreach (var id in (call.User.u_original_event ?? []).Select(row => row.original_event_id))
        {
            var points = call.Hidden.first_runs?.TryGetValue(id, out var noted) == true ? noted : FindPoints(call, id);
            if (points > 0)
                Note(call, id, points);
        }
    }

    /// <summary>The player has all of the chosen revival's rewards. It can be seen again, as if this had been its first run.</summary>
    public static void Clear(Call call, UEventRevivalSelectObject chosen)
    {
        if (chosen.clear_flag == 1)
            return;
        chosen.clear_flag = 1;
        Note(call, Find(call, chosen.event_id)!.original_event_id, EventPoints.Of(call, chosen.event_id));
    }

    /// <summary>
    /// Older servers noted the places alone. The first run's own points stay until it comes round again, and so do those of its
    /// revival, which count once that is cleared.
    /// </summary>
    private static long FindPoints(Call call, int id)
    {
        var offer = Array.Find(call.Master.m_event_revival ?? [], row => row.original_event_id == id);
        if (offer is null || EventRuns.Find(call, offer.event_id) is not { } revival)
            return EventPoints.Of(call, id);
        var points = EventPoints.Of(call, revival.event_id);
        return points >= EventPoints.Ladder(call, revival).Top ? points : EventPoints.Of(call, id);
    }

    private static void Note(Call call, int id, long points)
    {
        var user = call.User;
        (call.Hidden.first_runs ??= [])[id] = (int)points;
        Rows.Open(ref user.u_original_event, row => row.original_event_id, new() { original_event_id = id }).join_flag =
            points > 0 ? 1 : 0;
        user.u_original_event_point_reward =
        [
            .. (user.u_original_event_point_reward ?? []).Where(row => row.original_event_id != id),
            .. from step in call.Master.m_event_point_reward ?? []
               where step.event_id == id && step.min_event_point <= points
                   && step.reward?.item_event_info is [{ type: (int)ItemType.Card or (int)ItemType.Title }, ..]
               select new UOriginalEventPointRewardObject
               {
                   original_event_id = id,
                   spot_id = step.spot_id,
                   event_point_reward_id = step.event_point_reward_id,
                   string_show_type = Received,
               },
        ];
    }

    public static bool WasGiven(Call call, MEventPointRewardObject step) => Find(call, step.event_id) is { } revival
        && (call.User.u_original_event_point_reward ?? []).Any(row =>
            row.original_event_id == revival.original_event_id && row.event_point_reward_id == step.event_point_reward_id);
}
