namespace K7.Api.User;

/// <summary>A weekly mission.</summary>
public sealed class UTaskWeeklyObject
{
    public int task_weekly_id; // key
    public int clear_count; // progress towards the mission's max_clear_count
    public int receipt_flag; // 1 once the reward has been received
    public int clear_flag; // 1 once achieved
}
