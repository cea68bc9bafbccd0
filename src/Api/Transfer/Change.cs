namespace K7.Api.Transfer.Change.Request
{
    /// <summary>api/transfer/change issues a new handover code.</summary>
    public sealed class Main
    {
        public int task_rookie_flag; // 1 for a first visit, which counts for a rookie mission; 0 when a new code is wanted
    }
}

namespace K7.Api.Transfer.Change.Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/transfer/change.</summary>
    public sealed class Main : DeltaBody
    {
        public User.UserObject? user;
    }
}

namespace K7.Api.Transfer.Change.Response.User
{
    /// <summary>The new handover code.</summary>
    public sealed class UserObject
    {
        public string? transfer_code;
    }
}
