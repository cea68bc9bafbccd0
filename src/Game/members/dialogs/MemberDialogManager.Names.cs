using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// Naming a unit: the dialog, the line that the player types on above it, and the notice of a name that won't do.
/// </summary>
public sealed partial class MemberDialogManager
{
    private Action<string>? m_unitNameOkDel;
    private int m_deck_no;
    private string m_inputUnitNameStr = "";
    private UIDialogUIInput? m_unitNameChangeDialog;
    private Action<string>? m_inputDel;
    private UIDialogSimple? m_inputError;
    private Action? m_inputErrorDel;

    public KeptDialog<UIDialog> m_unitNameDialog { get; } = new(() =>
    {
        var dialog = CancelOk(
            UIDialog.Window.Small, UIDialog.Icon.Edit, Say(FixedStringAppStringMember.ID.Mb_Dialog_Title01),
            "DialogContS_InputUnit");
        ContentOf<MemberInputUnit>(dialog).OnStart();
        return dialog;
    });

    /// <param name="okDel">Told the name once the server has taken it.</param>
    public void UnitEditNameDialogOpen(int deck_no, string unitName, Action<string>? okDel)
    {
        (m_deck_no, m_unitNameOkDel) = (deck_no, okDel ?? m_unitNameOkDel);
        var dialog = m_unitNameDialog.Dialog;
        Bind(dialog, Position.Left, null);
        dialog.button.SetDelegate(Position.Right, SendName);
        CheckName(unitName);
        ContentOf<MemberInputUnit>(dialog).OnSet(unitName);
        dialog.In();
    }

    /// <param name="del">Told the text, without blanks around it, when the player hands it over.</param>
    public void InputDialogOpen(string str, Action<string>? del)
    {
        m_unitNameChangeDialog ??= UIDialogManager.CreateInput_10words_Anything_Old(text =>
        {
            if (Take(ref m_inputDel) is not { } entered)
                return;
            entered(text.Trim());
            CheckName(text.Trim());
        }, App.UI.Fore, Tag);
        m_inputDel = del;
        m_unitNameChangeDialog.In(str);
    }

    public void InputErrorDialogOpen(Action? finishDel)
    {
        m_inputError ??= UIDialogManager.CreateError(
            SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_010), () => m_inputErrorDel?.Invoke(), App.UI.Fore, Tag);
        m_inputErrorDel = finishDel;
        m_inputError.In();
    }

    /// <summary>There is something to send only for a name that is new.</summary>
    private void CheckName(string name)
    {
        m_inputUnitNameStr = name;
        m_unitNameDialog.Dialog.button.EnableRight(
            name != "" && name != MemberDecks.NameOf(MemberManager.Instance!.selectUnit, m_deck_no));
    }

    private void SendName()
    {
        var name = m_inputUnitNameStr;
        MemberAPIManager.Instance!.DeckNameChange(
            MemberManager.Instance!.selectUnit, m_deck_no, name, () => m_unitNameDialog.Out(() => m_unitNameOkDel?.Invoke(name)),
            m_unitNameOkDel);
    }
}
