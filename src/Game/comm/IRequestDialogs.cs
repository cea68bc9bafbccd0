namespace K7.Game;

/// <summary>
/// How the player learns that a request failed. Whoever has the dialogs sets <see cref="SysRequest.Dialogs"/>.
/// </summary>
public interface IRequestDialogs
{
    /// <summary>Says what went wrong and offers nothing but to try again.</summary>
    void OpenRetry(enStatusCode status, Action retry);

    /// <summary>Says what went wrong and leads back to the title.</summary>
    void OpenTop(enStatusCode status);
}
