namespace K7.Api.Exchange.Change;

public static class Request
{
    /// <summary>api/exchange/change takes an offer of the exchange shop.</summary>
    public sealed class Main
    {
        public int exchange_id;
        public int count; // how often at once
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/exchange/change.</summary>
    public sealed class Main : DeltaBody
    {
        public ItemEventInfoRootObject? exchange_reward;
    }
}
