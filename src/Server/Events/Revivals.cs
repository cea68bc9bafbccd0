using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>What a revival knows of its first run: cards and titles that were earned then aren't given again.</summary>
internal static class Revivals
{
    private const int Received = 1; // the label that the list of rewards puts to them

    public static MEventRevivalObject? Find(Call call, int eventId) =>
        Array.Find(call.Master.m_event_revival ?? [], row => row.event_id == eventId);

    public static void NoteFirstRun(Call call, MEventObject ended, long points)
    {
        (var user, var id) = (call.User, ended.event_id);
        if (!(call.Master.m_event_revival ?? []).Any(row => row.original_event_id == id))
            return;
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
