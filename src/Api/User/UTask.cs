namespace K7.Api.User;

/// <summary>How far the player is with a mission of any kind.</summary>
public abstract class UTask
{
    public int clear_count; // progress towards the mission's max_clear_count
    public int receipt_flag; // 1 once the reward has been received
    public int clear_flag; // 1 once the mission is achieved
}
