namespace K7.Api.Cardstorage.Move;

public static class Request
{
    /// <summary>api/cardstorage/move moves cards between the member list and the storage.</summary>
    public sealed class Main
    {
        public int move_type; // SysRequestMember.MoveType: PutAway 1, TakeOut 2
        public long[]? move_card_list; // card numbers
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/cardstorage/move.</summary>
    public sealed class Main : DeltaBody
    {
        public User.UserObject? user; // unused
        public string? hash; // version tag of the card storage
        public long[]? in_card_list; // card numbers that entered the member list; unused
        public long[]? out_card_list; // card numbers that left the member list; unused
    }

    public static class User
    {
        /// <summary>How full the card storage is.</summary>
        public sealed class UserObject
        {
            public int card_storage_count; // unused
        }
    }
}
