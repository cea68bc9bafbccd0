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
}
