namespace K7.Game;

/// <summary>Making the player known to the server, and what the device tells about him.</summary>
public static class SysRequestPlayer
{
    /// <summary>Registers a new player; with what a sign-in service said about him, if he used one.</summary>
    public static void Register(
        string playerName, string heroineName, UserDataEventArgs? userData, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerRegister, responseDel, new Api.Player.Register.Request.Main
        {
            player_name = playerName,
            heroine_name = heroineName,
            oauth_id = userData?.oauth_id ?? "",
            oauth_type = userData?.type ?? "",
            name = userData?.name ?? "",
            email = userData?.email ?? "",
        });

    public static void Update(string birthday, Action<enStatusCode>? responseDel) =>
        SysRequestMenuProfile.UpdateBirthday(birthday, responseDel);

    public static void setAdvertID(string advertisingId, int trackingEnabled, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerAdvert, responseDel, new Api.Player.Advert.Request.Main
        {
            advert_id = advertisingId,
            ad_authority_flag = trackingEnabled,
        });

    /// <summary>Tells where push messages reach the device.</summary>
    public static void setToken(string token, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerToken, responseDel, new Api.Player.Token.Request.Main { token = token });
}
