/*
 * Collects two names and lets the player go on when both are there. Wire connects the fields and
 * buttons, and a new text in either field runs Check. Confirm hands the names and this entry
 * itself to TitleUserNameConfirmMain, which comes back here on Cancel and reads userData from here
 * when it registers.
 */
namespace K7.Game;

/// <summary>Asks a new player for two names: the one that other players see, and the one for the story.</summary>
public sealed class TitleUserNameInputMain : TitleDialog
{
    [Authored] private InputButton m_user = null!;
    [Authored] private InputButton m_heroine = null!;
    [Authored] private CommonDialogButton m_back = null!;
    private TitleUserNameConfirmMain? m_dialogConfirm;
    private Action? m_finishDel;

    /// <summary>Leads to the choice before this one.</summary>
    public Action? GoBack { get; set; }

    /// <summary>The sign-in that the new account is bound to, if any.</summary>
    public UserDataEventArgs? userData { get; private set; }

    public static void CreateIn(Action<TitleUserNameInputMain> del, Action? finishDel) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Large, UIDialog.Icon.Info, UIDialog.Button.S_Po,
            SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Dialog_Title07), "Prefab/UI/Title/DialogContL_InputName.prefab",
            App.UI.Front),
        (entry, dialog) => entry.Wire(dialog, finishDel), del));

    /// <summary>
    /// Null is a proper value and means an account without a sign-in. It also replaces what an
    /// earlier call has left.
    /// </summary>
    public void Setup(UserDataEventArgs? userData) => this.userData = userData;

    private void Wire(UIDialog dialog, Action? finishDel)
    {
        m_finishDel = finishDel;
        SetDialogSingle(dialog, Confirm, SysString.GetCommon(FixedStringAppStringCmn.ID.Registration));
        // GoBack is read after the tap, not here, so the caller may set it once the dialog has
        // been built. Unset, the dialog just closes.
        m_back.SetDelegate(_ => dialog.Out(_ => GoBack?.Invoke()));
        // Only this field is emptied. The other keeps the text that its label came with, and Check
        // counts such a suggestion as filled in.
        m_user.Text = "";
        m_user.Bind(done => UIDialogManager.CreateInput_10words_Anything(done, App.UI.Overlay, AppSceneTitle.TagName), Check);
        m_heroine.Bind(done => UIDialogManager.CreateInput_5words_Anything(done, App.UI.Overlay, AppSceneTitle.TagName), Check);
        // Sets the button before anything is typed: the first name is empty at this point, so it
        // starts disabled.
        Check();
    }

    /// <summary>
    /// Blanks count as missing: "Mio" with " " leaves the button off, "Mio" with "Rin" turns it on.
    /// </summary>
    private void Check() => Dialog!.button.Enable(
        CommonDialogButton.Position.Center,
        !string.IsNullOrWhiteSpace(m_user.Text) && !string.IsNullOrWhiteSpace(m_heroine.Text));

    private void Confirm()
    {
        Show(m_dialogConfirm, TitleUserNameConfirmMain.CreateIn, dialog =>
        {
            (m_dialogConfirm, dialog.m_parent) = (dialog, this);
            dialog.SetInfo(m_user.Text, m_heroine.Text);
        });
        m_finishDel?.Invoke();
    }
}
