namespace K7.Api.Task.Weekly;

public static class Request
{
    /// <summary>api/task/weekly claims rewards of weekly missions.</summary>
    public sealed class Main
    {
        public int[]? task_weekly_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/task/weekly.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? task_weekly_achievement;
    }
}
