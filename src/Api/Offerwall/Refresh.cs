namespace K7.Api.Offerwall.Refresh;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/offerwall/refresh, which asks for the diamonds held after offers were completed.</summary>
    public sealed class Main
    {
        public int diamond_purchase;
        public int diamond_free;
    }
}
