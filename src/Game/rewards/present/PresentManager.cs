namespace K7.Game;

/// <summary>Asks the server about the present box. A refusal leads back to the top.</summary>
public sealed class PresentManager : MonoSingleton<PresentManager>
{
    public static void ConnectBoxList(Action? success, Action<enStatusCode>? error) => SysRequestBox.List(Answer(success, error));

    public static void ConnectBoxHistory(Action? success, Action<enStatusCode>? error) =>
        SysRequestBox.History(Answer(success, error));

    /// <param name="error">Isn't told: the list stays as it is.</param>
    public static void ConnectBoxGet(long[] boxNoList, Action? success, Action<enStatusCode>? error) =>
        SysRequestBox.Get(boxNoList, Answer(success, null));

    private static Action<enStatusCode> Answer(Action? success, Action<enStatusCode>? error) => status =>
    {
        if (status != enStatusCode.OK)
            error?.Invoke(status);
        DialogNetworkError.OrTop(success)(status);
    };
}
