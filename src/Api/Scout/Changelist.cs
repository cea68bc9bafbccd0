namespace K7.Api.Scout.Changelist;

public static class Request
{
    /// <summary>api/scout/changelist lists the cards a scout lets the player choose from.</summary>
    public sealed class Main
    {
        public int scout_id;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/scout/changelist.</summary>
    public sealed class Main
    {
        public int[]? scout_card_id_list;
    }
}
