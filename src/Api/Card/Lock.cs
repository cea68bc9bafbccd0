namespace K7.Api.Card.Lock;

public static class Request
{
    /// <summary>api/card/lock locks cards against sale and use as material, or unlocks them.</summary>
    public sealed class Main
    {
        public long[]? card_list; // card numbers
        public int favorite_flag; // 1 locks, 0 unlocks
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/lock.</summary>
    public sealed class Main : DeltaBody
    {
        public string? hash; // version tag of the card storage
    }
}
