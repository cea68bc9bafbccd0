namespace K7.Api.Transfer.Check;

public static class Request
{
    /// <summary>api/transfer/check looks up the player that a handover code belongs to.</summary>
    public sealed class Main
    {
        public uint public_id;
        public string? transfer_code;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/check.</summary>
    public sealed class Main
    {
        public TransferData.TransferDataObject? transfer_data;
    }

    public static class TransferData
    {
        /// <summary>The player the code belongs to, shown before a takeover.</summary>
        public sealed class TransferDataObject
        {
            public string? player_name;
            public int player_rank;
            public int diamond;
        }
    }
}
