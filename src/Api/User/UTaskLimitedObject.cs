namespace K7.Api.User;

/// <summary>A limited mission.</summary>
public sealed class UTaskLimitedObject
{
    public int task_limited_id; // key
    public int clear_count; // progress, as for daily missions
    public int receipt_flag; // 1 once the reward has been received; as for daily missions
    public int clear_flag; // 1 once achieved
}
