namespace K7.Game;

/// <summary>
/// Holds the token under which messages from the server reach the device. A desktop has no such service, so none arrives
/// unless somebody hands one in.
/// </summary>
public sealed class pushManager : MonoSingleton<pushManager>
{
    public const string ANDROID_SUBSCRIBE_NAME = "/topics/k7users_android";
    public const string IOS_SUBSCRIBE_NAME = "/topics/k7users_ios";

    private const string TokenKey = "push_token";

    private bool token_change;
    private string? local_token;

    /// <summary>Whether a token has arrived in this run, the same as before or not.</summary>
    public static bool getTokenChange() => Instance is { token_change: true };

    public static string? getLocalToken() => Instance?.local_token;

    /// <summary>For the messaging service to call, on the main thread.</summary>
    public void OnTokenReceived(string token)
    {
        AppSaveDataManager.SetString(TokenKey, token);
        AppSaveDataManager.Save();
        local_token = token;
        token_change |= token != "";
    }
}
