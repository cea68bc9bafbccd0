namespace K7.Api.Transfer.Snschange;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/snschange, which records a social-network backup of the player.</summary>
    public sealed class Main : DeltaBody
    {
        public User.UserObject? user;
        public ItemEventInfoRootObject? sns_transfer_first; // reward for the first social-network backup; unused
    }

    public static class User
    {
        /// <summary>The new backup state.</summary>
        public sealed class UserObject
        {
            public int open_id_state; // Sys.BackupStatus
        }
    }
}
