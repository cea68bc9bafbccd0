namespace K7.Api.Title.Reward;

public static class Request
{
    /// <summary>api/title/reward claims the rewards of titles.</summary>
    public sealed class Main
    {
        public int[]? title_id_list;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/title/reward.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? title_achievement; // the rewards
    }
}
