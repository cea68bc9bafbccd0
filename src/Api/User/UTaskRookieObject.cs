namespace K7.Api.User;

/// <summary>A rookie mission.</summary>
public sealed class UTaskRookieObject : UTask
{
    public int task_rookie_id; // key
}
