/*
 * Builds the talk list dialog at the first opening and reuses it afterwards.
 */
namespace K7.Game;

/// <summary>Opens the list of the talks that have been heard.</summary>
public sealed class ArbeitUnitSelDialogTalkComp(string tagName)
{
    public const int NonChangeCharaId = -1;

    private UIDialog? m_dialog;
    private UIDialogArbeitUnitSelTalkCompScrollMain m_script = null!;

    public void In(int areaId, int charaId)
    {
        if (m_dialog is null)
        {
            m_dialog = UIDialogManager.Create(
                UIDialog.Window.Wide, UIDialog.Icon.Info,
                SysString.GetArbeitUnitSel(FixedStringAppStringArbeitUnitSel.ID.Ar_Dialog_Title02),
                ArbeitUnitSelData.PathTalkList,
                UIDialog.Button.S_Mi, SysString.Close, _ => m_dialog!.Out(), App.UI.Front, tagName);
            m_script = m_dialog.ui!.GetComponent<UIDialogArbeitUnitSelTalkCompScrollMain>()!;
            // Runs once, right after the dialog is built and before the first Change.
            m_script.onAwake(areaId, tagName);
        }
        // Repeated at each opening, because area and character may differ from those the dialog
        // was built with.
        m_script.Change(areaId, charaId);
        m_dialog.In();
    }
}
