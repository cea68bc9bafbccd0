namespace K7.Api.Transfer.Snscancel;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/snscancel, which cancels the social-network backup.</summary>
    public sealed class Main
    {
        public User.UserObject? user;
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
