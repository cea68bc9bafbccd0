/*
 * Tells which item a reward brought, how many and with what suffix, with a second button towards
 * the presents.
 */
namespace K7.Game;

/// <summary>A title's reward waits among the presents.</summary>
public sealed class MenuTitleListDialogRewardItem : MenuTitleListDialogBaseReward
{
    private string m_itemName = "";
    private string m_num = "";
    private string m_suffix = "";

    protected override string MoveLabel => SysString.GetCommon(FixedStringAppStringCmn.ID.ToPresent);

    public MenuTitleListDialogRewardItem Set(string itemName, string num, string suffix)
    {
        (m_itemName, m_num, m_suffix) = (itemName, num, suffix);
        return this;
    }

    /// <summary>
    /// The base hands over the goods and this adds the sentence. Both read fields, so Set and Goods
    /// must come before the opening.
    /// </summary>
    protected override void set(UIDialog dialog)
    {
        base.set(dialog);
        Say(dialog, FixedStringAppStringTitleList.ID.Tl_Dialog_Text02, m_itemName, m_num, m_suffix);
    }
}
