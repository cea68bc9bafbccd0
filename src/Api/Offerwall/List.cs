namespace K7.Api.Offerwall.List;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/offerwall/list, which tells how many rewarded videos are left today at each place.</summary>
    public sealed class Main
    {
        public Mypage.Mypage.Response.Offerwall_leave.Offerwall_leaveObject[]? offerwall_leave; // one row a place
    }
}
