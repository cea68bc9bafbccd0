using static K7.Game.UIDialog;

namespace K7.Game;

/// <summary>The dialog in which one of the profile's texts is changed, with the plate on which it is typed.</summary>
internal sealed class ProfileEditDialog
{
    private const string Tag = AppSceneMenuProfile.TagName;

    private readonly ProfileEdit _edit;
    private readonly UIDialog _dialog;
    private readonly MenuProfileInput _content;
    private UIDialogUIInput? _input;
    private Action<string>? _ok, _typed;
    private Action? _cancel;
    private string _pending = "";

    public ProfileEditDialog(ProfileEdit edit)
    {
        _edit = edit;
        _dialog = UIDialogManager.Create(
            edit.Window, Icon.Edit, SysString.GetProfile(edit.Title), edit.Template, Button.S_Ne_Po,
            ButtonLabel.Cancel, _ => Out(() => Take(ref _cancel)?.Invoke()), ButtonLabel.Ok, _ => Send(), App.UI.Front, Tag);
        _content = _dialog.ui!.GetComponent<MenuProfileInput>()!;
        _content.OnStart(edit.Type);
    }

    /// <summary>An action that isn't given stays as it was.</summary>
    public void Open(string text, Action<string>? ok, Action? cancel)
    {
        (_ok, _cancel) = (ok ?? _ok, cancel ?? _cancel);
        Hold(text);
        _content.OnSet(text);
        _dialog.In();
    }

    public void OpenInput(string text, Action<string>? typed)
    {
        _typed = typed;
        (_input ??= _edit.CreateInput(OnTyped, App.UI.Fore, Tag)).In(text);
    }

    /// <summary>The server found a banned word: says so, and comes back with the text that it has.</summary>
    public void Refuse(Action<string>? ok) =>
        Out(() => MenuProfileDialogManager.Instance!.InputErrorDialogOpen(() => Open(_edit.Stored() ?? "", ok, null)));

    private static T? Take<T>(ref T? once) where T : class => Interlocked.Exchange(ref once, null);

    private void Out(Action then) => _dialog.Out(_ => then());

    private void OnTyped(string text)
    {
        // Blanks alone are no name to the server.
        text = text.Trim();
        Take(ref _typed)?.Invoke(text);
        Hold(text);
    }

    private void Hold(string text)
    {
        _pending = text;
        _dialog.button.EnableRight(text != "" && text != _edit.Stored());
    }

    private void Send()
    {
        var api = MenuProfileAPIManager.Instance!;
        Action<string, Action?, Action<string>?> send = _edit.Type switch
        {
            MenuProfileDialogManager.InputDialogType.UserName => api.UserNameAPI,
            MenuProfileDialogManager.InputDialogType.HeroineName => api.HeroineNameAPI,
            _ => api.CommentAPI,
        };
        send(_pending, () => Out(() => Take(ref _ok)?.Invoke(_pending)), _ok);
    }
}
