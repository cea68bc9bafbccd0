using System.Collections;
using TextId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>
/// Stands in for the windows of all sign-in services: it takes an account and a password to our own server. For an account that
/// there isn't, the password has to be typed once more; then it is made. Nobody gets a new one by a slip in an old one's name, or
/// one with a password that they didn't mean. The window stays open until it has worked or the player gives up.
/// </summary>
public sealed class SignInDialog : Component
{
    private const string Path = "Prefab/UI/Title/DialogContM_SignIn.prefab";

    [Authored] private TextInput m_account = null!;
    [Authored] private TextInput m_password = null!;
    [Authored] private Label m_note = null!;
    private UIDialog m_dialog = null!;
    private string m_service = "";
    private (string Account, string Password) m_new;
    private Action<UserDataEventArgs> m_signedIn = null!;
    private Routine? m_asking;

    /// <param name="service">As the server calls it.</param>
    /// <param name="signedIn">Hears of a success, and of nothing else.</param>
    public static void Open(string service, TextId title, Action<UserDataEventArgs> signedIn)
    {
        SignInDialog? form = null;
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Edit, SysString.GetDialog(title), Path, UIDialog.Button.S_Ne_Po,
            SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Cancel), _ => form!.Close(null),
            SysString.GetDialog(TextId.Di_SignIn), _ => form!.Send(), App.UI.Overlay, AppTag.Dynamic);
        form = dialog.ui!.GetComponent<SignInDialog>()!;
        (form.m_dialog, form.m_service, form.m_signedIn) = (dialog, service, signedIn);
        form.m_account.Submitted = _ => form.m_password.Select();
        form.m_password.Submitted = _ => form.Send();
        // One of the two always has the keys, but Escape means the dialog.
        form.m_account.Escaped = form.m_password.Escaped = () => AppAndroidBackManager.Instance?.OnPressEsc();
        dialog.In(_ => form.m_account.Select());
    }

    private void Send()
    {
        if (m_asking is { IsDone: false })
            return;
        // The second half of a double click doesn't hide what the first was told.
        if (m_new.Account == m_account.Value && m_password.Value == "")
            AskAgain(TextId.Di_SignIn_New, m_new);
        else if (string.IsNullOrWhiteSpace(m_account.Value) || m_password.Value == "")
            Complain(TextId.Di_SignIn_Empty);
        else if (m_new.Account == m_account.Value && m_new.Password != m_password.Value)
            AskAgain(TextId.Di_SignIn_Differs, default);
        else
            m_asking = Run(Ask());
    }

    private IEnumerator Ask()
    {
        AppConnecting.On(this);
        var asking = StandIn.Post("sign-in", new()
        {
            ["service"] = m_service,
            ["account"] = m_account.Value.Trim(),
            ["password"] = m_password.Value,
            ["again"] = m_new.Account == m_account.Value ? m_new.Password : "",
        });
        yield return Wait.Until(() => asking.IsCompleted);
        AppConnecting.Off(this);
        var (fields, isRefused) = asking.Result;
        if (fields is { Count: 0 })
        {
            AskAgain(TextId.Di_SignIn_New, (m_account.Value, m_password.Value));
            yield break;
        }
        if (fields is null || !fields.TryGetValue("id", out var id) || !fields.TryGetValue("name", out var name))
        {
            Complain(isRefused ? TextId.Di_SignIn_Refused : TextId.Di_SignIn_Away);
            yield break;
        }
        Close(new()
        {
            status = (int)UserDataEventArgs.statusMessage.Success,
            oauth_id = id,
            name = name,
            email = fields.GetValueOrDefault("email", ""),
            type = m_service,
        });
    }

    private void AskAgain(TextId text, (string, string) typed)
    {
        m_new = typed;
        m_password.Value = "";
        m_password.Select();
        Complain(text);
    }

    private void Complain(TextId text) => m_note.Write(SysString.GetDialog(text));

    private void Close(UserDataEventArgs? result) => m_dialog.Out(_ =>
    {
        m_dialog.Object.Destroy();
        if (result is not null)
            m_signedIn(result);
    });
}
