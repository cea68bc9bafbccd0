namespace K7.Api.Box.History;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/box/history, which lists the presents taken before.</summary>
    public sealed class Main
    {
        public UBoxHistoryObject[]? u_box_history;
    }
}
