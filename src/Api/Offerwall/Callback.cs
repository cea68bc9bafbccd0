namespace K7.Api.Offerwall.Callback;

public static class Request
{
    /// <summary>api/offerwall/callback/applovin claims the reward of a watched video.</summary>
    public sealed class Main
    {
        public string? token; // proof that the video was watched, made from pseudo
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/offerwall/callback/applovin.</summary>
    public sealed class Main : DeltaBody
    {
        public Mypage.Mypage.Response.Offerwall_leave.Offerwall_leaveObject[]? offerwall_leave; // the counters after it
    }
}
