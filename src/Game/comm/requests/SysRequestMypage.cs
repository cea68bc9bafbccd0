/*
 * Asks for the home screen with a request without a body.
 */
namespace K7.Game;

/// <summary>The home screen.</summary>
public static class SysRequestMypage
{
    public static void Mypage(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.MypageMypage, responseDel);
}
