namespace K7.Api.Transfer.Change;

public static class Request
{
    /// <summary>api/transfer/change issues a new handover code.</summary>
    public sealed class Main
    {
        public int task_rookie_flag; // 1 for a first visit, which counts for a rookie mission; 0 when a new code is wanted
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/change.</summary>
    public sealed class Main : DeltaBody
    {
        public User.UserObject? user;
    }

    public static class User
    {
        /// <summary>The new handover code.</summary>
        public sealed class UserObject
        {
            public string? transfer_code;
        }
    }
}
