/*
 * Keeps the profile's dialogs, one instance of each, and reuses them. The three editable texts
 * share ProfileEditDialog, chosen by InputDialogType; the others are simple dialogs whose actions
 * sit in fields. A simple dialog's button is bound once and reads its field when pressed, so a
 * later opening only swaps the field. MenuProfileAPIManager comes back through EditOf when the
 * server refuses a text.
 */
using static K7.Game.UIDialog;
using TextId = K7.Game.FixedStringAppStringProfile.ID;

namespace K7.Game;

/// <summary>The dialogs of the profile. Each is made when it is first needed, and goes with the screen.</summary>
public sealed class MenuProfileDialogManager : MonoSingleton<MenuProfileDialogManager>
{
    private const string Tag = AppSceneMenuProfile.TagName;

    /// <summary>
    /// Indexed by the value of InputDialogType, so the enum and ProfileEdit.All must keep the same
    /// order: Comment is 2 and takes All[2].
    /// </summary>
    private readonly ProfileEditDialog?[] m_edits = new ProfileEditDialog?[ProfileEdit.All.Length];
    private UIDialogSimple? m_inputError, m_simpleMiDialog, m_birthdayActiveDialog;
    private Action? m_inputErrorDel, m_simpleMiDel, m_birthdayActiveMiDel;

    public enum InputDialogType
    {
        UserName,
        HeroineName,
        Comment,
    }

    /// <param name="okDel">Receives the new text once the server has it.</param>
    public void UserNameChangeDialogOpen(string str, Action<string>? okDel, Action? cancelDel) =>
        EditOf(InputDialogType.UserName).Open(str, okDel, cancelDel);

    /// <inheritdoc cref="UserNameChangeDialogOpen"/>
    public void HeroineNameChangeDialogOpen(string str, Action<string>? okDel, Action? cancelDel) =>
        EditOf(InputDialogType.HeroineName).Open(str, okDel, cancelDel);

    /// <inheritdoc cref="UserNameChangeDialogOpen"/>
    public void CommentChangeDialogOpen(string str, Action<string>? okDel, Action? cancelDel) =>
        EditOf(InputDialogType.Comment).Open(str, okDel, cancelDel);

    public void UserNameInputDialogOpen(string str, Action<string>? del) => EditOf(InputDialogType.UserName).OpenInput(str, del);

    public void HeroineNameInputDialogOpen(string str, Action<string>? del) =>
        EditOf(InputDialogType.HeroineName).OpenInput(str, del);

    public void CommentInputDialogOpen(string str, Action<string>? del) => EditOf(InputDialogType.Comment).OpenInput(str, del);

    /// <summary>Says that a text holds a banned word.</summary>
    public void InputErrorDialogOpen(Action? finishDel)
    {
        // Replaced at each opening, even by null, so OK runs the action of the latest opening and
        // not that of the one which made the dialog.
        m_inputErrorDel = finishDel;
        (m_inputError ??= UIDialogManager.CreateError(
            SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_010), () => m_inputErrorDel?.Invoke(),
            App.UI.Fore, Tag)).In();
    }

    public void SimpleMiDialogOpen(string titleText, string uiText, Icon iconType, Action? del)
    {
        // The button reads m_simpleMiDialog only when pressed, by when the field is set. The
        // action waits until the dialog has gone out.
        m_simpleMiDialog ??= UIDialogManager.CreateSimple_Close(
            Icon.Edit, "", "", _ => m_simpleMiDialog!.Out(_ => RunOnce(ref m_simpleMiDel)), App.UI.Front, Tag);
        // A null keeps an action that is still waiting. After a close nothing waits, as RunOnce
        // has emptied the field.
        m_simpleMiDel = del ?? m_simpleMiDel;
        // The dialog is made with empty texts and is shared, so each opening sets icon, title and
        // text again.
        m_simpleMiDialog.SetTitleIcon(iconType);
        m_simpleMiDialog.SetTitleText(titleText);
        m_simpleMiDialog.Text = uiText;
        m_simpleMiDialog.In();
    }

    public void BirthdayActiveDialogOpen(Action? del)
    {
        m_birthdayActiveMiDel = del;
        (m_birthdayActiveDialog ??= UIDialogManager.CreateSimple_Close(
            Icon.Caution, SysString.GetProfile(TextId.Pf_Dialog_Title05), SysString.GetProfile(TextId.Pf_Dialog_Text03),
            _ => m_birthdayActiveDialog!.Out(_ => RunOnce(ref m_birthdayActiveMiDel)), App.UI.Front, Tag)).In();
    }

    public void ProfileDialogOpen(long cardNum) => StaticDialog.CardDetail_InUserCard(cardNum);

    internal ProfileEditDialog EditOf(InputDialogType type) =>
        m_edits[(int)type] ??= new ProfileEditDialog(ProfileEdit.All[(int)type]);

    /// <summary>
    /// The field is emptied before the call, so an action that opens the same dialog again can
    /// store its successor without losing it.
    /// </summary>
    private static void RunOnce(ref Action? action) => Interlocked.Exchange(ref action, null)?.Invoke();
}
