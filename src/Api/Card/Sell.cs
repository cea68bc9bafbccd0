namespace K7.Api.Card.Sell;

public static class Request
{
    /// <summary>api/card/sell sells cards for coins.</summary>
    public sealed class Main
    {
        public long[]? sell_card_list; // card numbers from the member list
        public long[]? sell_card_storage_list; // card numbers from the storage
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/card/sell.</summary>
    public sealed class Main : DeltaBody
    {
        public User.UserObject? user; // unused
        public string? hash; // version tag of the card storage
        public long[]? out_card_list; // card numbers that left the player's collection; unused
    }

    public static class User
    {
        /// <summary>How full the card storage is.</summary>
        public sealed class UserObject
        {
            public int? card_storage_count; // unused
        }
    }
}
