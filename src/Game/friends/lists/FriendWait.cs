/*
 * Runs the list of requests from others, where each row can be agreed to or denied and two buttons
 * do so for all after a question. Both of these start disabled and are set in refresh, once the
 * server has answered. Agreeing to all also depends on room in the friends list, which is checked
 * again at the tap.
 */
using static K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>Those who wait for the player's answer.</summary>
public sealed class FriendWait : FriendItem
{
    [Authored] private CommonButton m_buttonDenyAll = null!;
    [Authored] private CommonButton m_buttonAgreeAll = null!;

    private static bool IsFull => AppSceneFriend.DataManager.Friends.Count >= SysUser.FrinedCountMax;

    public override AppSceneFriend.ItemType GetType() => AppSceneFriend.ItemType.Wait;

    public override string GetPath() => AppSceneFriend.WaitItemPath;

    protected override void onAwake()
    {
        AppSceneFriend.DataManager.WaitDel = onNotice;
        var denyAll = Question(Fr_Dialog_Title21, () => Text(Fr_Dialog_Text23), AppSceneFriend.RequestDenyAll);
        var agreeAll = Question(
            Fr_Dialog_Title23, () => $"{Text(Fr_Dialog_Text25)}\n{Text(Fr_Dialog_Text26)}", AppSceneFriend.RequestAgreeAll);
        m_buttonDenyAll.SetDelegate(_ => denyAll.In());
        m_buttonAgreeAll.SetDelegate(_ =>
        {
            // Checked at the tap, not when the button was drawn, as the number of friends may have
            // changed since.
            if (IsFull)
                AppSceneFriend.OpenDialogError(Text(Fr_Dialog_Title11), Text(Fr_Dialog_Text11), null);
            else
                agreeAll.In();
        });
        // Off until refresh has its answer, so nothing can be agreed to or denied before the
        // entries are known.
        Enable(m_buttonDenyAll, false);
        Enable(m_buttonAgreeAll, false);
    }

    /// <summary>
    /// The work sits in the request's callback, so the buttons keep their former state until then.
    /// With entries and a full friends list, agreeing looks grey but keeps its collider, and the
    /// tap opens the error; without entries both buttons are dead.
    /// </summary>
    protected override void refresh() => SysRequestFriend.Acceptlistread(DialogNetworkError.OrTop(() =>
    {
        SysUser.Instance.u_mypage_announce?.friend_accept_flag = 0;
        var hasAny = GetFriendData().Count > 0;
        Enable(m_buttonDenyAll, hasAny);

        // With a full list the button is grey, but can say why.
        m_buttonAgreeAll.SetGreyedOut(!hasAny || IsFull);
        m_buttonAgreeAll.EnableCollider(hasAny);
    }));

    protected override void resetLabel(bool playOn) =>
        Parent.SetListNumber(Text(Fr_WaitNumber), GetFriendData().Count, AppSceneFriend.WaitMax, true, playOn);

    protected override void onItemMain(FriendData data, FriendScrollItem item) => confirm(data, AppSceneFriend.RequestType.Agree);

    protected override void onItemSub(FriendData data, FriendScrollItem item) => confirm(data, AppSceneFriend.RequestType.Deny);
}
