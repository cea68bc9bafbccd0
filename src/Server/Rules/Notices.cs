namespace K7.Server.Rules;

/// <summary>What the home screen tells the player once.</summary>
internal static class Notices
{
    public static UMypageAnnounceObject Of(Call call) => call.User.u_mypage_announce ??= new();
}
