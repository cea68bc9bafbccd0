namespace K7.Game;

/// <summary>
/// What the title and the account screen both do with a sign-in: go through it, and ask whether it has a player.
/// </summary>
public static class SignIn
{
    /// <summary>Receives a sign-in with the server's <c>is_existed</c> for it.</summary>
    public delegate void Checked(UserDataEventArgs userData, int isExisted);

    /// <param name="failed">Runs beside the error dialog when there is no answer to go by.</param>
    public static void WithGoogle(Checked next, Action? failed = null)
    {
        var google = new GoogleOauthLogin();
        google.callObject += (_, result) =>
        {
            google.OnSignOut();
            Check(result, next, failed);
        };
        google.LoginWithGoogle();
    }

    /// <inheritdoc cref="WithGoogle"/>
    public static void WithFacebook(Checked next, Action? failed = null)
    {
        var facebook = new FacebookOauthLogin();
        facebook.callObject += (_, result) => Check(result, next, failed);
        facebook.LoginWithFacebook();
    }

    /// <summary>Leads back to the top with whatever the server last had to say.</summary>
    public static void Fail() => DialogNetworkError.OpenTop(enStatusCode.ServiceUnavailable);

    private static void Check(UserDataEventArgs result, Checked next, Action? failed)
    {
        if (result.status == (int)UserDataEventArgs.statusMessage.Cancel)
            return;
        if (result.status != (int)UserDataEventArgs.statusMessage.Success)
        {
            Fail();
            failed?.Invoke();
            return;
        }
        SysRequestHandover.authCheck(result.oauth_id, result.type, status =>
        {
            if (status == enStatusCode.OK && SysRequest.Store.PlayerCheck?.body is { } reply)
            {
                next(result, reply.is_existed);
                return;
            }
            Fail();
            if (status == enStatusCode.OK)
                failed?.Invoke();
        });
    }
}
