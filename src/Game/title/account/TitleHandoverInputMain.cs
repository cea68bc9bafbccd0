using System.Globalization;
using TextId = K7.Game.FixedStringAppStringTitle.ID;

namespace K7.Game;

/// <summary>Takes the id and the code of an account, and asks the server whether they belong together.</summary>
public sealed class TitleHandoverInputMain : TitleDialog
{
    private const int CodeLength = 8;
    private const int IdLength = 9;

    [Authored] private InputButton m_code = null!;
    [Authored] private InputButton m_userID = null!;
    private UIDialogSimple? m_dialogError;
    private TitleHandoverConfirmMain? m_dialogConfirm;

    public static void CreateIn(Action<TitleHandoverInputMain> del) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Large, UIDialog.Icon.Info, UIDialog.Button.S_Ne_Po, SysString.GetTitle(TextId.Ti_Btn_InputCode),
            "Prefab/UI/Title/DialogContL_Handover_Input.prefab", App.UI.Fore),
        (entry, dialog) => entry.SetDialogOkCancel(dialog, null), del));

    protected override void Begin()
    {
        m_code.Text = m_userID.Text = "";
        m_code.Bind(done =>
            UIDialogManager.CreateInput_oneLine_Alphanumeric(CodeLength, done, App.UI.Overlay, AppSceneTitle.TagName));
        m_userID.Bind(done => UIDialogManager.CreateInput_oneLine_Integer(IdLength, done, App.UI.Overlay, AppSceneTitle.TagName));
    }

    protected override bool onOk()
    {
        if (!uint.TryParse(m_userID.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var id))
            Complain(TextId.Ti_Dialog_Text01);
        else if (id == SysUser.Instance.public_id && m_code.Text == SysUser.Instance.transfer_code)
            Complain(TextId.Ti_Dialog_Text05);
        else if (m_code.Text == "")
            Complain(TextId.Ti_Dialog_Text01);
        else
            SysRequestHandover.Check(id, m_code.Text, onChecked);
        return false;
    }

    private void onChecked(enStatusCode status)
    {
        if (status is enStatusCode.BadRequest or enStatusCode.Conflict)
        {
            Complain(TextId.Ti_Dialog_Text01);
            return;
        }
        if (status != enStatusCode.OK)
        {
            DialogNetworkError.OpenTop(status);
            return;
        }
        (AppSceneTitle.Instance!.Public_id, AppSceneTitle.Instance.Transfer_code) = (m_userID.Text, m_code.Text);
        Dialog!.Out(_ => Show(m_dialogConfirm, TitleHandoverConfirmMain.CreateIn, dialog => (m_dialogConfirm = dialog).Setup()));
    }

    private void Complain(TextId text)
    {
        m_dialogError ??= UIDialogManager.CreateError("", null, App.UI.Overlay, AppSceneTitle.TagName);
        m_dialogError.Text = SysString.GetTitle(text);
        m_dialogError.In();
    }
}
