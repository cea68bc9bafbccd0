/*
 * Builds an update body with a single field set in each public method and sends it through Update,
 * so all of them share the PlayerUpdate endpoint.
 */
namespace K7.Game;

/// <summary>The player's profile. Each request changes one thing and leaves the others as they are.</summary>
public static class SysRequestMenuProfile
{
    public static void ProfileUserName(string userName, Action<enStatusCode>? responseDel) =>
        Update(new Api.Player.Update.Request.Main { player_name = userName }, responseDel);

    public static void ProfileHeroineName(string heroineName, Action<enStatusCode>? responseDel) =>
        Update(new Api.Player.Update.Request.Main { heroine_name = heroineName }, responseDel);

    /// <summary>
    /// The comment travels as self_introduction.
    /// </summary>
    public static void ProfileCommentName(string comment, Action<enStatusCode>? responseDel) =>
        Update(new Api.Player.Update.Request.Main { self_introduction = comment }, responseDel);

    /// <summary>
    /// SysRequestPlayer.Update ends here too. The text is sent as given, so the caller has to
    /// format it.
    /// </summary>
    public static void UpdateBirthday(string birthday, Action<enStatusCode>? responseDel) =>
        Update(new Api.Player.Update.Request.Main { birthday = birthday }, responseDel);

    /// <summary>
    /// A new profile field needs only another method that sets it and calls this.
    /// </summary>
    private static void Update(Api.Player.Update.Request.Main change, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerUpdate, responseDel, change);
}
