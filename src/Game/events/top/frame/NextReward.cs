namespace K7.Game;

/// <summary>The first reward that the player's points have not reached.</summary>
/// <param name="Missing">The points to it; 0 when there is none.</param>
/// <param name="LastPoints">The points of the event's last reward.</param>
internal readonly record struct NextReward(int Missing, ItemEventInfoObject? Good, int LastPoints)
{
    /// <param name="counts">Which rewards can be the next; all without it.</param>
    /// <param name="points">In place of those of the whole event.</param>
    public static NextReward Of(int eventId, Predicate<MEventPointRewardObject>? counts = null, long? points = null)
    {
        var (rows, own) = (SysMaster.GetEventPointRewardObjectList(eventId) ?? [], points ?? SysUser.GetEventPoint(eventId));
        var next = rows.Find(row => row.min_event_point > own && counts?.Invoke(row) != false);
        return new(
            (int)(next?.min_event_point - own ?? 0), next?.reward?.item_event_info?.FirstOrDefault(),
            rows.LastOrDefault()?.min_event_point ?? 0);
    }

    /// <summary>What the player won in the first run doesn't come again.</summary>
    public static NextReward OfRevival(int eventId, int originalEventId)
    {
        var won = SysUser.GetOriginalEventRewardList(originalEventId);
        return Of(eventId, row => !won.Exists(given => given.event_point_reward_id == row.event_point_reward_id));
    }

    /// <summary>Gives the button one of its two dialogs. An event without any rewards has no button.</summary>
    public void Offer(CommonButton button, Action<int, ItemEventInfoObject> showNext, Action<int> showAllGot)
    {
        button.SetActive(LastPoints > 0);
        if (Good is null)
            showAllGot(LastPoints);
        else
            showNext(Missing, Good);
    }
}
