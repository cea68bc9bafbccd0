namespace K7.Api.Task.Daily;

public static class Request
{
    /// <summary>api/task/daily claims rewards of daily missions.</summary>
    public sealed class Main
    {
        public int[]? task_daily_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/task/daily.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? task_daily_achievement;
    }
}
