/*
 * Shows asset errors in a LoadingRequestDialogError of its own, apart from the one for network
 * errors. The overloads that take an ErrorType look up its text and add the common error title;
 * those that take strings show them as given. Before Create and after Delete these calls open
 * nothing and their callbacks are not run.
 */
namespace K7.Game;

/// <summary>Tells the player that an asset couldn't be had, by what went wrong with it.</summary>
public sealed class DialogResourceError : MonoSingleton<DialogResourceError>, IResidentPiece
{
    private LoadingRequestDialogError? m_dialog;

    public string ResidentTag => AppTag.Singleton;

    public static bool IsActive => Instance?.m_dialog is { IsActive: true };

    /// <summary>
    /// Looked up at each use and not kept, so it is whatever SysString returns at that moment.
    /// </summary>
    private static string Title => SysString.GetCommon(FixedStringAppStringCmn.ID.Error);

    public void Create(string tag)
    {
        m_dialog = LoadingRequestDialogError.Create();
        m_dialog.Object.Name = nameof(DialogResourceError);
    }

    public void Delete() => m_dialog = null;

    public static string GetErrorText(AppResource.ErrorType type) => SysString.GetErrorResource(type);

    public static void OpenClose(string title, string text, Action? del) => Instance?.m_dialog?.OpenClose(title, text, del);

    public static void OpenClose(AppResource.ErrorType type, Action? del) => OpenClose(Title, GetErrorText(type), del);

    public static void OpenRetry(string title, string text, Action? del) => Instance?.m_dialog?.OpenRetry(title, text, del);

    public static void OpenRetry(AppResource.ErrorType type, Action? del) => OpenRetry(Title, GetErrorText(type), del);

    public static void OpenRetryTop(string title, string text, Action? del) =>
        Instance?.m_dialog?.OpenRetryTop(title, text, del, null);

    /// <summary>
    /// Goes straight to the dialog, because the overload with strings has no parameter for topDel
    /// and passes null.
    /// </summary>
    public static void OpenRetryTop(AppResource.ErrorType type, Action? retryDel, Action? topDel) =>
        Instance?.m_dialog?.OpenRetryTop(Title, GetErrorText(type), retryDel, topDel);

    public static void OpenTop(string title, string text) => Instance?.m_dialog?.OpenTop(title, text, null);

    public static void OpenTop(AppResource.ErrorType type) => OpenTop(Title, GetErrorText(type));
}
