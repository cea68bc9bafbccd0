/*
 * Owns one object for each dialog of the title list, so their settings are reused between
 * openings. The scroll dialog for many rewards differs: CreateAllReceiveListDialog must make it
 * before its texts, buttons or opening are touched, because the field is null until then.
 */
using Layout = K7.Game.UIDialogReceiveRewardScroll.kPrefabType;
using TextId = K7.Game.FixedStringAppStringTitleList.ID;
using Way = K7.Game.UIDialogReceiveRewardScroll.kReceiveButtonType;

namespace K7.Game;

/// <summary>The dialogs of the list of titles.</summary>
public sealed class MenuTitleListDialogManager
{
    private UIDialogReceiveRewardScroll m_allReceiveList = null!;

    public MenuTitleListDialogSet set { get; } = new();

    public MenuTitleListDialogConfirm confirm { get; } = new();

    public MenuTitleListDialogRewardItem rewardItem { get; } = new();

    public MenuTitleListDialogRewardMusic rewardMusic { get; } = new();

    public MenuTitleListDialogAllReceive allReceive { get; } = new();

    /// <summary>
    /// The close action refers to the field that this very call fills. That works because the field
    /// is read at the press, after the assignment.
    /// </summary>
    public void CreateAllReceiveListDialog() => m_allReceiveList = UIDialogManager.CreateReceiveRewardScroll(
        AppSceneType.SceneType.MenuTitleList, SysString.GetTitleList(TextId.Tl_Dialog_Title03), null,
        () => m_allReceiveList.Out(), App.UI.Fore, AppSceneMenuTitleList.TagName);

    public void SetAllReceiveRewardText() => m_allReceiveList.SetUIText(
        new(Layout.CloseToJukeBox, SysString.GetTitleList(TextId.Tl_BlankText05)),
        new(Layout.CloseToPresent, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Reward_Text02)),
        new(Layout.CloseToPresentToJukeBox, SysString.GetTitleList(TextId.Tl_BlankText03)));

    /// <param name="move">Runs when the dialog has gone.</param>
    public void SetAllReceiveRewardToPresent(Action move) => Lead(Way.ToPresent, move);

    /// <inheritdoc cref="SetAllReceiveRewardToPresent"/>
    public void SetAllReceiveRewardToJukeBox(Action move) => Lead(Way.ToJukeBox, move);

    public void InAllReceiveReward(ItemEventInfoObject[] rewards) => m_allReceiveList.In(rewards);

    /// <summary>
    /// Passes move to Out, so the screen changes only once the dialog has gone.
    /// </summary>
    private void Lead(Way way, Action move) => m_allReceiveList.SetButtonDelegate(way, () => m_allReceiveList.Out(_ => move()));
}
