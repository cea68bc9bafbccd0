namespace K7.Api.Player.Check.Request
{
    /// <summary>api/player/check asks whether a sign-in account belongs to a player already.</summary>
    public sealed class Main
    {
        public string? oauth_id; // the account's id with the service
        public string? oauth_type; // "google", "facebook" or "apple"
    }
}

namespace K7.Api.Player.Check.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/player/check.</summary>
    public sealed class Main
    {
        public int is_existed; // 1 when it does
        public TransferData.TransferDataObject? transfer_data; // that player
    }
}

namespace K7.Api.Player.Check.Response.TransferData
{
    /// <summary>The player the account belongs to, shown before a takeover.</summary>
    public sealed class TransferDataObject
    {
        public string? player_name;
        public int player_rank;
        public int diamond;
    }
}
