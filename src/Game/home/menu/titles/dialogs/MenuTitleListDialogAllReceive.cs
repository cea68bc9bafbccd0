/*
 * Asks yes or no before all rewards are claimed, and runs the stored action on yes.
 */
namespace K7.Game;

/// <summary>Asks before all rewards are taken at once.</summary>
public sealed class MenuTitleListDialogAllReceive : MenuTitleListDialogBase
{
    private Action? m_receiveReward;

    public MenuTitleListDialogAllReceive SetReceiveReward(Action receiveReward)
    {
        m_receiveReward = receiveReward;
        return this;
    }

    /// <summary>
    /// The action is read when yes is pressed, so one set after the dialog was made still counts.
    /// The body starts empty because set writes it at every opening.
    /// </summary>
    protected override UIDialog create(GameObjectDelegate close) => UIDialogManager.CreateSimple_NoYes(
        UIDialog.Icon.Reward, SysString.GetTitleList(FixedStringAppStringTitleList.ID.Tl_Dialog_Title05), "", close,
        _ => m_receiveReward?.Invoke(), App.UI.Front, Tag);

    protected override void set(UIDialog dialog) => Say(dialog, FixedStringAppStringTitleList.ID.Tl_BlankText04);
}
