namespace K7.Api.Transfer.Snsregister;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>
    /// The answer to api/transfer/snsregister, which takes over, on this device, the player of a social-network backup.
    /// </summary>
    public sealed class Main
    {
        public int transfer_flag; // 1 when it worked
    }
}
