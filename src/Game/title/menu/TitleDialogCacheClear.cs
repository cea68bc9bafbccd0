using TextId = K7.Game.FixedStringAppStringOption.ID;

namespace K7.Game;

/// <summary>Asks whether the downloads are to be removed. The start-up chain does it, so a yes leads back to the top.</summary>
public sealed class TitleDialogCacheClear : LoadingRequestDialog
{
    private LoadingRequestObject m_parent = null!;
    private string m_tagName = "";
    private DialogCacheClear? m_dialog;

    /// <param name="parent">Runs the routines that build this dialog and the one that follows it.</param>
    public static void CreateIn(LoadingRequestObject parent, string tagName, Action<TitleDialogCacheClear>? del) =>
        parent.LoadRequest(TitleDialog.Build(
            () => CreateDialogSimple(
                UIDialog.Window.Middle, UIDialog.Icon.Caution, UIDialog.Button.S_Mi_Po,
                SysString.GetOption(TextId.Op_Dialog_Title08),
                App.UI.Fore, tagName),
            (question, dialog) =>
            {
                (question.m_parent, question.m_tagName) = (parent, tagName);
                TitleDialog.Say(dialog, SysString.GetOption(TextId.Op_Dialog_Text08));
                question.SetDialogOkCancel(dialog, null);
            },
            del));

    protected override bool onOk()
    {
        FinishDel = () =>
        {
            AppResourceManager.IsCacheClear = true;
            TitleDialog.Show(m_dialog, del => DialogCacheClear.CreateIn(m_parent, m_tagName, del), dialog => m_dialog = dialog);
        };
        return true;
    }

    protected override bool onCancel()
    {
        FinishDel = null;
        return true;
    }

    /// <summary>Says that it is done, and stays until the screen goes.</summary>
    public sealed class DialogCacheClear : LoadingRequestDialog
    {
        public static void CreateIn(LoadingRequestObject parent, string tagName, Action<DialogCacheClear>? del) =>
            parent.LoadRequest(TitleDialog.Build(
                () => CreateDialogSimple(
                    UIDialog.Window.Small, UIDialog.Icon.None, UIDialog.Button.S_Po,
                    SysString.GetOption(TextId.Op_Dialog_Title09),
                    App.UI.Overlay, tagName),
                (notice, dialog) =>
                {
                    TitleDialog.Say(dialog, SysString.GetOption(TextId.Op_Dialog_Text09));
                    notice.SetDialogOk(dialog, null);
                },
                del));

        protected override bool onOk()
        {
            AppSceneManager.JumpTop();
            return false;
        }
    }
}
