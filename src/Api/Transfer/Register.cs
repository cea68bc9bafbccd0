namespace K7.Api.Transfer.Register;

public static class Request
{
    /// <summary>api/transfer/register takes over, on this device, the player of a handover code.</summary>
    public sealed class Main
    {
        public uint public_id;
        public string? transfer_code;
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/register.</summary>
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
