namespace K7.Api.Master;

/// <summary>A player rank and what it brings.</summary>
public sealed class MPlayerRankObject
{
    public int player_rank; // key: the rank; ranks are consecutive and the last row is the highest rank
    public int lp_max; // player's maximum LP at this rank
    public int friend_max; // most friends the player may have at this rank
    public long exp; // total player experience at which the rank is reached
}
