/*
 * Puts up a dialog with five ways on, and leads most of them to a further dialog. The two sign-ins
 * report to onChecked, which tells a sign-in with a player from one without. A fresh sign-in and
 * the skip button both end in BeginAnew, which closes this dialog and opens the name entry.
 * m_userData carries the fresh sign-in from onChecked to that entry.
 */
namespace K7.Game;

/// <summary>Offers to take over an account, by its code or by a sign-in, before a new one is made.</summary>
public sealed class TitleHandoverMain : TitleDialog
{
    [Authored] private CommonButton m_btnCode = null!;
    [Authored] private CommonButton m_btnContact = null!;
    [Authored] private CommonButton m_btnGoogle = null!;
    [Authored] private CommonButton m_btnFacebook = null!;
    [Authored] private CommonButton m_btnSkip = null!;
    private TitleHandoverInputMain? m_dialogInput;
    private TitleHandoverConfirmMain? m_dialogConfirm;
    private UIDialogInquiry? m_dialogContact;
    private TitleUserNameInputMain? m_dialogNameInput;

    /// <summary>The last sign-in, if it has no player yet: the new account is bound to it.</summary>
    private UserDataEventArgs? m_userData;

    public static void CreateIn(Action<TitleHandoverMain> del, Action? finishDel) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Large, UIDialog.Icon.Info, UIDialog.Button.S_Mi,
            SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Dialog_Title05), "Prefab/UI/Title/DialogContL_Handover.prefab",
            App.UI.Front),
        (choice, dialog) => choice.SetDialogClose(dialog, finishDel), del));

    protected override void Begin()
    {
        m_btnCode.SetDelegate(_ => Show(m_dialogInput, TitleHandoverInputMain.CreateIn, dialog => m_dialogInput = dialog));
        m_btnContact.SetDelegate(_ =>
            (m_dialogContact ??= UIDialogManager.CreateInquiry(null, App.UI.Fore, AppSceneTitle.TagName)).In());
        m_btnGoogle.SetDelegate(_ => SignIn.WithGoogle(onChecked, BeginAnew));
        m_btnFacebook.SetDelegate(_ => SignIn.WithFacebook(onChecked, BeginAnew));
        m_btnSkip.SetDelegate(_ => BeginAnew());
    }

    private void onChecked(UserDataEventArgs userData, int isExisted)
    {
        // Zero means that the sign-in has no player yet. Any other value clears the field, so a
        // fresh sign-in from an earlier try isn't bound later: after a fresh one, a step back and
        // then one with a player, the skip button passes null to Setup.
        m_userData = isExisted == 0 ? userData : null;
        if (isExisted == 0)
            BeginAnew();
        else
            Show(m_dialogConfirm, TitleHandoverConfirmMain.CreateIn, dialog => (m_dialogConfirm = dialog).AuthSetup(userData));
    }

    /// <summary>
    /// The name entry opens from Out's callback, and its GoBack brings this same dialog in again.
    /// </summary>
    private void BeginAnew() => Dialog!.Out(_ => Show(
        m_dialogNameInput, del => TitleUserNameInputMain.CreateIn(del, null),
        dialog =>
        {
            (m_dialogNameInput, dialog.GoBack) = (dialog, () => Dialog!.In());
            dialog.Setup(m_userData);
        }));
}
