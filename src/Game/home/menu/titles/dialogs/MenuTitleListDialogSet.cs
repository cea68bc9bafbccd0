/*
 * Confirms by name that a title is now worn, with a single button to close.
 */
namespace K7.Game;

/// <summary>The player wears a title now.</summary>
public sealed class MenuTitleListDialogSet : MenuTitleListDialogBase
{
    private string m_titleName = "";

    /// <summary>
    /// Stores the name and returns the dialog, so that the caller can chain the opening; set puts
    /// the name into the text each time.
    /// </summary>
    public MenuTitleListDialogSet Set(string titleName)
    {
        m_titleName = titleName;
        return this;
    }

    protected override UIDialog create(GameObjectDelegate close) => UIDialogManager.CreateSimple_Close(
        UIDialog.Icon.None, SysString.GetTitleList(FixedStringAppStringTitleList.ID.Tl_Dialog_Title02), "", close,
        App.UI.Fore, Tag);

    protected override void set(UIDialog dialog) => Say(dialog, FixedStringAppStringTitleList.ID.Tl_Dialog_Text01, m_titleName);
}
