namespace K7.Server.Rules;

/// <summary>What an amount of player experience has changed.</summary>
internal sealed class RankGain
{
    public bool Up;
    public bool Looped; // a further step beyond the highest rank
    public bool OpenedStory;
    public bool OpenedProgram;
    public bool OpenedSpot;
    public bool OpenedFriends;
    public ItemEventInfoRootObject Rewards = new() { item_event_info = [] };

    /// <summary>Adds a rank's reward. Clients open a window for each good, so what several ranks bring of one is told as a sum.</summary>
    public void Add(ItemEventInfoRootObject reward)
    {
        Rewards.over_flag |= reward.over_flag;
        foreach (var good in reward.item_event_info ?? [])
        {
            if (Array.Find(Rewards.item_event_info!, one => (one.type, one.option_id) == (good.type, good.option_id)) is { } known)
                known.num += good.num;
            else
                Rewards.item_event_info = [.. Rewards.item_event_info!, good];
        }
    }
}
