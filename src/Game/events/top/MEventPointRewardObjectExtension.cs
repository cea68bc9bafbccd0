namespace K7.Game;

/// <summary>A point reward as the lists of an event show it.</summary>
public sealed class MEventPointRewardObjectExtension : MEventPointRewardObject
{
    private bool m_isSpotEnable;
    private bool m_isLoopRewardPt;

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

    /// <summary>Whether the list is about its spot alone, and so needn't name it.</summary>
    public bool IsSpotEnable => m_isSpotEnable;

    /// <summary>Whether it tells how many points are still missing.</summary>
    public bool IsloopReardPt => m_isLoopRewardPt;

    /// <summary>Which label a revived event puts to it.</summary>
    public int? RevivalStringType { get; private set; }

    public void SetEndFrag(bool flag) => IsRewardEnd = flag;

    public void SetSpotEnable(bool flag) => m_isSpotEnable = flag;

    public void SetLoopRewardPtFrag(bool flag) => m_isLoopRewardPt = flag;

    public void SetRevivalStringType(int? type) => RevivalStringType = type;
}
