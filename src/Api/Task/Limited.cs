namespace K7.Api.Task.Limited;

public static class Request
{
    /// <summary>api/task/limited claims rewards of limited missions.</summary>
    public sealed class Main
    {
        public int[]? task_limited_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/task/limited.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? task_limited_achievement;
    }
}
