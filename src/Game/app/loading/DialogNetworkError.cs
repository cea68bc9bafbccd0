/*
 * Turns a request's status into a title and a text and shows them in one
 * LoadingRequestDialogError, which Create makes and Delete lets go. On waking, the singleton puts
 * itself into SysRequest.Dialogs, so requests reach it through IRequestDialogs, while other code
 * calls the static methods. Before Create and after Delete no dialog opens, and the callback that
 * was passed is not run.
 */
namespace K7.Game;

/// <summary>Tells the player that the game server didn't do what it was asked, by the status of the request.</summary>
public sealed class DialogNetworkError : MonoSingleton<DialogNetworkError>, IResidentPiece, IRequestDialogs
{
    private LoadingRequestDialogError? m_dialog;

    public string ResidentTag => AppTag.Singleton;

    public static bool IsActive => Instance?.m_dialog is { IsActive: true };

    public void Create(string tag)
    {
        m_dialog = LoadingRequestDialogError.Create();
        m_dialog.Object.Name = nameof(DialogNetworkError);
    }

    public void Delete() => m_dialog = null;

    public static string GetTitleText(enStatusCode status) => SysString.GetErrorNetWorkTitle(status);

    public static string GetErrorText(enStatusCode status) => SysString.GetErrorNetWork(status);

    public static void OpenClose(enStatusCode status, Action? del)
    {
        // Stands apart from the null checks below, so the retry is declined even when there is no
        // dialog to show.
        SysRequest.DeclineRetry();
        Instance?.m_dialog?.OpenClose(GetTitleText(status), GetErrorText(status), del);
    }

    public static void OpenRetry(Action? del) => OpenRetry(enStatusCode.PhysicalError, del);

    public static void OpenRetry(enStatusCode status, Action? del) =>
        Instance?.m_dialog?.OpenRetry(GetTitleText(status), GetErrorText(status), del);

    public static void OpenRetryTop(Action? del) => OpenRetryTop(enStatusCode.PhysicalError, del);

    public static void OpenRetryTop(enStatusCode status, Action? del) =>
        Instance?.m_dialog?.OpenRetryTop(GetTitleText(status), GetErrorText(status), del, null);

    public static void OpenTop(enStatusCode status)
    {
        SysRequest.DeclineRetry();
        Instance?.m_dialog?.OpenTop(GetTitleText(status), GetErrorText(status), null);
    }

    /// <summary>For the answer to a request: it goes on after 200, and back to the top after anything else.</summary>
    public static Action<enStatusCode> OrTop(Action? success) => status =>
    {
        // Just OK runs success, which may be null; PhysicalError, for example, leads to OpenTop
        // and success is not called.
        if (status == enStatusCode.OK)
            success?.Invoke();
        else
            OpenTop(status);
    };

    protected override void onAwake() => SysRequest.Dialogs = this;

    protected override void onDestroy()
    {
        // Clears the slot only while it holds this instance, so another one that has registered
        // since stays in place.
        if (SysRequest.Dialogs == this)
            SysRequest.Dialogs = null;
    }

    void IRequestDialogs.OpenRetry(enStatusCode status, Action retry) => OpenRetry(status, retry);

    void IRequestDialogs.OpenTop(enStatusCode status) => OpenTop(status);
}
