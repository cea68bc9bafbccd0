namespace K7.Api.Task.Rookie;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/task/rookie, which claims the rewards of all achieved rookie missions.</summary>
    public sealed class Main : DeltaBody
    {
        public int task_rookie_banner_type; // kind of rookie-mission banner; unused
        public ItemEventInfoRootObject? task_rookie_achievement;
        public ItemEventInfoRootObject? task_rookie_all_achievement; // bonus for finishing the whole board
    }
}
