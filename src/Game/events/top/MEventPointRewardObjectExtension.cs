namespace K7.Game;

/// <summary>A point reward as the lists of an event show it.</summary>
public sealed class MEventPointRewardObjectExtension : MEventPointRewardObject
{
    public MEventPointRewardObjectExtension()
    {
    }

    public MEventPointRewardObjectExtension(MEventPointRewardObject row)
    {
        event_id = row.event_id;
        spot_id = row.spot_id;
        event_point_reward_id = row.event_point_reward_id;
        min_event_point = row.min_event_point;
        reward = row.reward;
    }

    /// <summary>Whether it is the last one of a spot with another behind it.</summary>
    public bool IsRewardEnd { get; private set; }

    /// <summary>Which label a revived event puts to it.</summary>
    public int? RevivalStringType { get; private set; }

    public void SetEndFrag(bool flag) => IsRewardEnd = flag;

    public void SetRevivalStringType(int? type) => RevivalStringType = type;
}
