using TextId = K7.Game.FixedStringAppStringHandover.ID;

namespace K7.Game;

/// <summary>The page with the account's id and code, to copy, to mail, or to have a new code made.</summary>
public sealed class HandoverCodeIssue : CommonAnimatorObject
{
    [Authored] private CommonButton m_btnCopy = null!;
    [Authored] private CommonButton m_btnReissue = null!;
    [Authored] private CommonButton m_btnSendMail = null!;
    [Authored] private Label m_labelUserID = null!;
    [Authored] private Label m_labelCode = null!;
    private UIDialog? m_errorDialog;

    private static HandoverDialogManager Dialogs => HandoverDialogManager.Instance!;

    public void Init()
    {
        m_labelUserID.Write($"{SysUser.Instance.public_id}");
        m_labelCode.Write(SysUser.Instance.transfer_code);
        m_btnCopy.SetDelegate(_ => Dialogs.InFinishCopy(Filled(TextId.Ho_Copy_Text01), Filled(TextId.Ho_Dialog_Text06), null));
        m_btnReissue.SetDelegate(_ => Dialogs.InConfirm(null, () => SysRequestHandover.Publication(onReissued)));
        m_btnSendMail.SetDelegate(_ => PluginManager.OpenUrl(
            $"mailto:?subject={Uri.EscapeDataString(SysString.GetHandover(TextId.Ho_Mail_Title01))}" +
            $"&body={Uri.EscapeDataString(Filled(TextId.Ho_Mail_Text01))}"));
    }

    private string Filled(TextId text) => SysString.Format(SysString.GetHandover(text), m_labelUserID.Text, m_labelCode.Text);

    private void onReissued(enStatusCode status)
    {
        if (status == enStatusCode.OK)
            Dialogs.SimpleDialogNePoOut(ShowNewCode);
        else if (status == enStatusCode.AlreadyFlagged)
            Dialogs.SimpleDialogNePoOut(ShowRefusal);
        else
            DialogNetworkError.OpenTop(status);
    }

    private void ShowNewCode()
    {
        var code = SysUser.Instance.transfer_code ?? "";
        Dialogs.InFinishPublication(m_labelCode.Text, code, () => m_labelCode.Write(code));
    }

    private void ShowRefusal() => (m_errorDialog ??= UIDialogManager.CreateError(
        SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_020), null, App.UI.Front, AppSceneHandover.TagName)).In();
}
