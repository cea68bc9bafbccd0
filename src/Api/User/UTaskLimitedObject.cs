namespace K7.Api.User;

/// <summary>A limited mission.</summary>
public sealed class UTaskLimitedObject : UTask
{
    public int task_limited_id; // key
}
