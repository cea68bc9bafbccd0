namespace K7.Api.User;

/// <summary>A weekly mission.</summary>
public sealed class UTaskWeeklyObject : UTask
{
    public int task_weekly_id; // key
}
