namespace K7.Api.Transfer.Check.Request
{
    /// <summary>api/transfer/check looks up the player that a handover code belongs to.</summary>
    public sealed class Main
    {
        public uint public_id;
        public string? transfer_code;
    }
}

namespace K7.Api.Transfer.Check.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/check.</summary>
    public sealed class Main
    {
        public TransferData.TransferDataObject? transfer_data;
    }
}

namespace K7.Api.Transfer.Check.Response.TransferData
{
    /// <summary>The player the code belongs to, shown before a takeover.</summary>
    public sealed class TransferDataObject
    {
        public string? player_name;
        public int player_rank;
        public int diamond;
    }
}
