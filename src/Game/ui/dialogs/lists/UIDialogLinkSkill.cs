/*
 * Binds the scroll view to a list of skills. Additional registers the row writer once, and each In
 * swaps the list that this writer reads.
 */
namespace K7.Game;

/// <summary>Lists link skills: who is better together, in what, and until when.</summary>
public sealed class UIDialogLinkSkill : UIDialog
{
    private const string PathLinkItem = UIDialogManagerBase.UI_DIALOG_PREFAB_PATH + "DialogContL_LinkSkill_Item.prefab";

    private UIDialogScrollView? m_scrollView;
    private List<SysUser.SkillParamator> m_currentList = [];

    public void Additional()
    {
        m_scrollView = ui?.GetComponent<UIDialogScrollView>();
        m_scrollView?.SetBlankText(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_LinkSkill_Blank));
        m_scrollView?.scrollViewCamera?.OnStart(
            PathLinkItem, 0, TagName,
            (index, row) => row.GetComponent<DialogContLLinkSkillItemMain>()?.Setup(m_currentList[index]), null);
    }

    /// <summary>
    /// The list must be stored before OnFilter, because rows are written by index from
    /// m_currentList. It is kept by reference, so the caller mustn't shorten it while the dialog is
    /// open.
    /// </summary>
    public void In(List<SysUser.SkillParamator> linkObjectList, GameObjectDelegate? finishDel = null)
    {
        m_currentList = linkObjectList;
        m_scrollView?.scrollViewCamera?.OnFilter(linkObjectList.Count, true);
        m_scrollView?.EnableBlankText(linkObjectList.Count == 0);
        base.In(finishDel);
    }
}
