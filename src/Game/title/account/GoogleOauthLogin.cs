namespace K7.Game;

/// <summary>One sign-in with the first of the services. Only a success is told.</summary>
public sealed class GoogleOauthLogin : MonoSingleton<GoogleOauthLogin>
{
    public const string Service = "google";

    public event EventHandler<UserDataEventArgs>? callObject;

    public void LoginWithGoogle() =>
        SignInDialog.Open(Service, FixedStringAppStringDialog.ID.Di_SignIn_Google, result => callObject?.Invoke(this, result));

    /// <summary>The stand-in keeps nobody signed in, so there is nothing to end.</summary>
    public void OnSignOut()
    {
    }
}
