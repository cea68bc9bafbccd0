namespace K7.Api.Revival.Performancelevel;

public static class Request
{
    /// <summary>api/revival/performancelevel sets the levels at which a revival's performances start.</summary>
    public sealed class Main
    {
        public int event_revival_id;
        public int event_id;
        public PerformanceLevelList.PerformanceLevelListObject[]? performance_level_list; // four rows
    }

    public static class PerformanceLevelList
    {
        /// <summary>The level at which one performance starts.</summary>
        public sealed class PerformanceLevelListObject
        {
            public int performance_id;
            public int performance_level;
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/revival/performancelevel.</summary>
    public sealed class Main : DeltaBody;
}
