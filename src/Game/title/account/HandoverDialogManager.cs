using TextId = K7.Game.FixedStringAppStringHandover.ID;

namespace K7.Game;

/// <summary>The three dialogs that the account screen uses again and again.</summary>
public sealed class HandoverDialogManager : MonoSingleton<HandoverDialogManager>
{
    private const string Tag = AppSceneHandover.TagName;

    private readonly KeptDialog<UIDialogSimple> m_dialogSimpleMi;
    private readonly KeptDialog<UIDialogSimple> m_dialogSimpleNePo;
    private readonly KeptDialog<UIDialogSimple> m_dialog;
    private Action? m_yesDel;

    public HandoverDialogManager()
    {
        m_dialogSimpleMi = new(() => UIDialogManager.CreateSimple_Close(
            UIDialog.Icon.Info, "", "", _ => m_dialogSimpleMi!.Out(), App.UI.Front, Tag));
        m_dialogSimpleNePo = new(() => UIDialogManager.CreateSimple_NoYes(
            UIDialog.Icon.Caution, "", "", _ => m_dialogSimpleNePo!.Out(), _ => m_yesDel?.Invoke(), App.UI.Front, Tag));
        m_dialog = new(() => UIDialogManager.CreateSimple(
            UIDialog.Window.Large, UIDialog.Icon.Info, "", "", UIDialog.Button.L_Mi, null, null, SysString.Close,
            _ => m_dialog!.Out(), null, null, App.UI.Front, Tag));
    }

    public void InCancel(Action? finishDel) =>
        In(m_dialogSimpleMi.Dialog, TextId.Ho_Dialog_Title04, SysString.GetHandover(TextId.Ho_Dialog_Text02), finishDel);

    public void InFinishCopy(string clipboardText, string dialogText, Action? finishDel)
    {
        PluginManager.ClipboardCopy(clipboardText);
        In(m_dialogSimpleMi.Dialog, TextId.Ho_Dialog_Title06, dialogText, finishDel);
    }

    /// <param name="yesDel">Runs with the dialog still open, and closes it by <see cref="SimpleDialogNePoOut"/>.</param>
    public void InConfirm(Action? finishDel, Action? yesDel)
    {
        m_yesDel = yesDel;
        In(m_dialogSimpleNePo.Dialog, TextId.Ho_Dialog_Title07, SysString.GetHandover(TextId.Ho_Dialog_Text04), finishDel);
    }

    public void InFinishPublication(string before, string after, Action? finishDel) => In(
        m_dialog.Dialog, TextId.Ho_Dialog_Title08,
        SysString.Format(SysString.GetHandover(TextId.Ho_Dialog_Text05), before, after),
        finishDel);

    public void SimpleDialogNePoOut(Action? action) => m_dialogSimpleNePo.Out(action);

    private static void In(UIDialogSimple dialog, TextId title, string text, Action? finishDel)
    {
        dialog.SetTitleText(SysString.GetHandover(title));
        (dialog.Text, dialog.FinishOut) = (text, finishDel);
        dialog.In();
    }
}
