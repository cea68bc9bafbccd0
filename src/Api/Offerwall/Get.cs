namespace K7.Api.Offerwall.Get;

public static class Request
{
    /// <summary>api/offerwall/get asks how a registered video view stands.</summary>
    public sealed class Main
    {
        public string? pseudo; // from offerwall/register
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/offerwall/get.</summary>
    public sealed class Main : DeltaBody
    {
        public string? vendor;
        public string? placement;
        public int status;
        public int currency;
        public Mypage.Mypage.Response.Offerwall_leave.Offerwall_leaveObject[]? offerwall_leave;
    }
}
