namespace K7.Api.Player.Check;

public static class Request
{
    /// <summary>api/player/check asks whether a sign-in account belongs to a player already.</summary>
    public sealed class Main
    {
        public string? oauth_id; // the account's id with the service
        public string? oauth_type; // "google", "facebook" or "apple"
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/check.</summary>
    public sealed class Main
    {
        public int is_existed; // 1 when it does
        public TransferData.TransferDataObject? transfer_data; // that player
    }

    public static class TransferData
    {
        /// <summary>The player the account belongs to, shown before a takeover.</summary>
        public sealed class TransferDataObject
        {
            public string? player_name;
            public int player_rank;
            public int diamond;
        }
    }
}
