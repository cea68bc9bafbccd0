namespace K7.Game;

/// <summary>One sign-in with the third of the services, which no screen offers. Only a success is told.</summary>
public sealed class AppleOauthLogin : MonoSingleton<AppleOauthLogin>
{
    public const string Service = "apple";

    public event EventHandler<UserDataEventArgs>? callObject;

    public void Login() =>
        SignInDialog.Open(Service, FixedStringAppStringDialog.ID.Di_SignIn_Apple, result => callObject?.Invoke(this, result));
}
