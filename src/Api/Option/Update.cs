namespace K7.Api.Option.Update;

public static class Request
{
    /// <summary>api/option/update saves the options that the server keeps.</summary>
    public sealed class Main
    {
        public int auto_card_lock_bit; // as in UOptionObject
        public int auto_change_coin_bit; // always 0
        public int change_coin_backstage_flag; // always 0
        public int change_coin_bloom_flag; // always 0
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/option/update.</summary>
    public sealed class Main : DeltaBody;
}
