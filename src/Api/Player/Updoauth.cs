namespace K7.Api.Player.Updoauth;

public static class Request
{
    /// <summary>api/player/updoauth takes over, on this device, the player bound to a sign-in account.</summary>
    public sealed class Main
    {
        public string? oauth_id; // the account's id with the service
        public string? oauth_type; // "google", "facebook" or "apple"
        public string? name; // name the service shows
        public string? email;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/updoauth.</summary>
    public sealed class Main
    {
        public TransferData.TransferDataObject? transfer_data;
    }

    public static class TransferData
    {
        /// <summary>The player taken over.</summary>
        public sealed class TransferDataObject
        {
            public string? player_name;
            public int player_rank;
            public int diamond;
        }
    }
}
