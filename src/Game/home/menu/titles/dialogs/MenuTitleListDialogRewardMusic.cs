/*
 * Tells which piece of music a reward brought, with a second button towards the jukebox.
 */
namespace K7.Game;

/// <summary>A title's reward is in the jukebox.</summary>
public sealed class MenuTitleListDialogRewardMusic : MenuTitleListDialogBaseReward
{
    private string m_musicName = "";

    protected override string MoveLabel => SysString.GetTitleList(FixedStringAppStringTitleList.ID.ToJukebox);

    /// <summary>
    /// Only stores the name; the text is written when the dialog opens.
    /// </summary>
    public MenuTitleListDialogRewardMusic Set(string musicName)
    {
        m_musicName = musicName;
        return this;
    }

    protected override void set(UIDialog dialog)
    {
        base.set(dialog);
        Say(dialog, FixedStringAppStringTitleList.ID.Tl_Dialog_Text03, m_musicName);
    }
}
