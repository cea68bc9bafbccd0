namespace K7.Server.Rules;

/// <summary>What the home screen tells the player once. Each stays until the client says that it was seen.</summary>
internal static class Notices
{
    public static UMypageAnnounceObject Of(Call call) => call.User.u_mypage_announce ??= new();
}
