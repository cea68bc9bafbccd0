namespace K7.Server.Rules;

/// <summary>What the home screen tells the player once.</summary>
internal static class Notices
{
    public static UMypageAnnounceObject Of(Call call) => call.User.u_mypage_announce ??= new();

    /// <summary>Whether the next homecoming tells of an event's end or of a new rank, for which other news wait.</summary>
    public static bool AreGreat(Call call) =>
        Of(call) is { event_finish_flag: 1 } or { event_reward_receipt_flag: 1 } or { rank_replace_reward: not null };

    /// <summary>
    /// The day's first homecoming has room for one such window beside the bonus and the board. When great news or a jubilee take it,
    /// a new title waits for the next one, and missions wait where they are, with a number on their button.
    /// </summary>
    public static void LeaveRoom(Call call, bool isJubilee)
    {
        var (notices, hidden) = (Of(call), call.Hidden);
        if (isJubilee || AreGreat(call))
            (hidden.untold_title, notices.last_get_title_id) = (notices.last_get_title_id, null);
        else if (notices.last_get_title_id is null)
            return;
        notices.last_get_task_daily_id = notices.last_get_task_weekly_id = notices.last_get_task_limited_id = null;
        notices.last_get_task_rookie_id = null;
    }

    public static void TellTheRest(Call call)
    {
        Of(call).last_get_title_id ??= call.Hidden.untold_title;
        call.Hidden.untold_title = null;
    }

    /// <summary>Whether the next homecoming opens a window for one.</summary>
    public static bool AreWaiting(Call call) => AreGreat(call)
        || Of(call) is { story_open_flag: > 0 } or { change_item: not null } or { last_get_title_id: not null }
            or { last_get_task_daily_id: not null } or { last_get_task_weekly_id: not null }
            or { last_get_task_limited_id: not null } or { last_get_task_rookie_id: not null };
}
