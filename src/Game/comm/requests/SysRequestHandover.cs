/*
 * Sends the account operations, grouped by how the account is named. For the way by code,
 * Confirmation or Publication asks for a code, and Check and Register send one along with the
 * public id. The Sns methods send no record. The sign-in methods name a service's account by
 * oauthId and oauthType, except unLink, which needs the type alone.
 */
namespace K7.Game;

/// <summary>
/// Taking an account to another device: by code, through a social network, or through a sign-in service.
/// </summary>
public static class SysRequestHandover
{
    /// <summary>Gives the code, and counts as the mission for new players.</summary>
    public static void Confirmation(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferChange, responseDel, new Api.Transfer.Change.Request.Main { task_rookie_flag = 1 });

    /// <summary>
    /// The same operation as Confirmation, but with the flag at 0, so that it doesn't count as the
    /// mission.
    /// </summary>
    public static void Publication(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferChange, responseDel, new Api.Transfer.Change.Request.Main { task_rookie_flag = 0 });

    /// <summary>
    /// Sends the same pair as Register under an operation of its own, so a caller can check a code
    /// before it binds the device.
    /// </summary>
    public static void Check(uint publicId, string transferCode, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferCheck, responseDel, new Api.Transfer.Check.Request.Main
        {
            public_id = publicId,
            transfer_code = transferCode,
        });

    /// <summary>Makes this device the account's own.</summary>
    public static void Register(uint publicId, string transferCode, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferRegister, responseDel, new Api.Transfer.Register.Request.Main
        {
            public_id = publicId,
            transfer_code = transferCode,
        });

    /// <summary>
    /// No record goes along with this or the next two, so the operation alone tells the server what
    /// is wanted.
    /// </summary>
    public static void SnsChange(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferSnschange, responseDel);

    public static void SnsCancel(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferSnscancel, responseDel);

    public static void SnsRegister(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TransferSnsregister, responseDel);

    public static void authCheck(string oauthId, string oauthType, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerCheck, responseDel, new Api.Player.Check.Request.Main
        {
            oauth_id = oauthId,
            oauth_type = oauthType,
        });

    /// <summary>
    /// Sends the same four fields as Binging but as PlayerUpdoauth, so the two aren't
    /// interchangeable. All four are strings, so mind their order: swapped arguments still compile.
    /// </summary>
    public static void authRegister(
        string oauthId,
        string oauthType,
        string name,
        string email,
        Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerUpdoauth, responseDel, new Api.Player.Updoauth.Request.Main
        {
            oauth_id = oauthId,
            oauth_type = oauthType,
            name = name,
            email = email,
        });

    public static void Binging(string oauthId, string oauthType, string name, string email, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerBindoauth, responseDel, new Api.Player.Bindoauth.Request.Main
        {
            oauth_id = oauthId,
            oauth_type = oauthType,
            name = name,
            email = email,
        });

    /// <summary>
    /// The callback brings a status and nothing else; the binding details have to be read from
    /// SysRequest.Store after OK.
    /// </summary>
    public static void getBindingInfo(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerCfmunoauth, responseDel);

    /// <summary>
    /// Takes no oauthId: the type alone tells the server which link to remove.
    /// </summary>
    public static void unLink(string oauthType, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.PlayerDownoauth, responseDel, new Api.Player.Downoauth.Request.Main
        {
            oauth_type = oauthType,
        });
}
