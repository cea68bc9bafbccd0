namespace K7.Api.User;

/// <summary>A daily mission.</summary>
public sealed class UTaskDailyObject : UTask
{
    public int task_daily_id; // key
}
