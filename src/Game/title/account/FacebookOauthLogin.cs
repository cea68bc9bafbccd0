namespace K7.Game;

/// <summary>Signs in with the second of the services, as often as wanted. Only a success is told.</summary>
public sealed class FacebookOauthLogin
{
    public const string Service = "facebook";

    public event EventHandler<UserDataEventArgs>? callObject;

    public void LoginWithFacebook() =>
        SignInDialog.Open(Service, FixedStringAppStringDialog.ID.Di_SignIn_Facebook, result => callObject?.Invoke(this, result));
}
