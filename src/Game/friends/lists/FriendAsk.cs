/*
 * Fills in the shared list for requests the player has sent: a row's main button offers to cancel
 * that one, and the button for the whole list cancels all of them after a question.
 */
using static K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>Those whom the player has asked, and who haven't answered.</summary>
public sealed class FriendAsk : FriendItem
{
    [Authored] private CommonButton m_buttonAllCancel = null!;

    public override AppSceneFriend.ItemType GetType() => AppSceneFriend.ItemType.Ask;

    public override string GetPath() => AppSceneFriend.AskItemPath;

    protected override void onAwake()
    {
        // The text goes in as a function, so it is read when the dialog is built, not here.
        var question = Question(Fr_Dialog_Title20, () => Text(Fr_Dialog_Text21), AppSceneFriend.RequestCancelAll);
        m_buttonAllCancel.SetDelegate(_ => question.In());
    }

    protected override void refresh() => Enable(m_buttonAllCancel, GetFriendData().Count > 0);

    protected override void resetLabel(bool playOn) =>
        Parent.SetListNumber(Text(Fr_AskNumber), GetFriendData().Count, AppSceneFriend.AskMax, true, playOn);

    protected override void onItemMain(FriendData data, FriendScrollItem item) =>
        confirm(data, AppSceneFriend.RequestType.Cancel);
}
