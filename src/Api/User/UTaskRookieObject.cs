namespace K7.Api.User;

/// <summary>A rookie mission.</summary>
public sealed class UTaskRookieObject
{
    public int task_rookie_id; // key
    public int clear_count; // progress towards the mission's max_clear_count
    public int receipt_flag; // 1 once the mission's reward has been received
    public int clear_flag; // 1 once the mission is achieved
}
