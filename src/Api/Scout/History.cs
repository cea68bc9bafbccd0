namespace K7.Api.Scout.History;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/scout/history, which lists past scout draws.</summary>
    public sealed class Main
    {
        public UScoutHistoryObject[]? u_scout_history;
    }
}
