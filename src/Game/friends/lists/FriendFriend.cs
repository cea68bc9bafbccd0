/*
 * Runs the list of friends, where a row can remove its friend or give a flower, and one button
 * gives to all who can still have one. Both ways of giving go through give, which sends the player
 * ids and passes the answer to onGiven. There an error ends in a dialog, while a success renews
 * the friend data, refreshes the list and hands the points to the caller's callback. For a single
 * friend the points rise from the row; for all of them a dialog tells the sum.
 */
using static K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>The player's friends, each of whom can have a flower a day.</summary>
public sealed class FriendFriend : FriendItem
{
    /// <summary>Gives flowers to all.</summary>
    [Authored] private CommonButton m_lump = null!;

    private DialogPoint? m_dialogPoint;

    /// <summary>
    /// Worked out afresh from the store at each read, so it follows the last answer held there. A
    /// missing list counts as empty.
    /// </summary>
    private static List<uint> WithoutFlower =>
    [
        .. from friend in SysRequest.Store.friendBundleData.friendList ?? []
           where friend.flower_active_flag == 0
           select friend.player_id,
    ];

    public override AppSceneFriend.ItemType GetType() => AppSceneFriend.ItemType.Friend;

    public override string GetPath() => AppSceneFriend.FriendItemPath;

    protected override void onAwake()
    {
        m_lump.SetDelegate(_ => onLump());
        AppSceneFriend.DataManager.FriendDel = onNotice;
    }

    protected override void refresh()
    {
        setupLump();
        // The flag in the local announcement is cleared only in the callback of the request, not
        // when the request is sent.
        SysRequestFriend.Listread(DialogNetworkError.OrTop(() => SysUser.Instance.u_mypage_announce?.friend_flag = 0));
    }

    protected override void resetLabel(bool playOn) =>
        Parent.SetListNumber(Text(Fr_Number), GetFriendData().Count, SysUser.FrinedCountMax, true, playOn);

    protected override void onItemMain(FriendData data, FriendScrollItem item) =>
        confirm(data, AppSceneFriend.RequestType.Delete);

    /// <summary>
    /// Sends a list of one, so isRemoved can only mean the friend of this row. In that case the row
    /// keeps its button and no points rise.
    /// </summary>
    protected override void onItemSub(FriendData data, FriendScrollItem item) => give([data.playerId], (points, isRemoved) =>
    {
        if (isRemoved)
        {
            tooLate();
            return;
        }
        item.SetPoint(true, points);
        item.EnableButtonSub(false);
    });

    private static void tooLate() => AppSceneFriend.OpenDialogError(Text(Fr_Dialog_Title04), Text(Fr_Dialog_Text04), null);

    private void setupLump()
    {
        var isAnyLeft = WithoutFlower.Count > 0;
        Enable(m_lump, isAnyLeft);
        // FlowerOKRefresh can keep the rows without setting them up again, so their buttons would
        // stay lit after a gift to all. They are therefore switched off here directly.
        if (!isAnyLeft)
            m_scrollView.LinkItem.GetComponentsInChildren<FriendScrollItem>().ForEach(row => row.EnableButtonSub(false));
    }

    private void onLump()
    {
        // A tap does nothing while Proc still holds a function, such as the wait for a download.
        if (Proc.Func is not null)
            return;
        give(WithoutFlower, (points, _) =>
        {
            var text = SysString.Format(Text(Fr_Dialog_Text03), SysUser.Instance.u_status?.friend_point, points);
            // The dialog is kept in m_dialogPoint and offered to Show again at the next gift. The
            // text is put in at each showing, as the points differ.
            FriendDialog.Show(m_dialogPoint, made => LoadRequest(DialogPoint.Create(made)), dialog =>
                (m_dialogPoint = dialog).Setup(Text(Fr_Dialog_Title03), text, null));
            Enable(m_lump, false);
        });
    }

    /// <param name="given">Hears the points, if there are any, and whether a friend was no longer one.</param>
    private void give(List<uint> playerIds, Action<int, bool> given) =>
        SysRequestFriend.Good(playerIds, (status, points, isRemoved) => onGiven(status, points, isRemoved, given));

    /// <summary>
    /// UpperLimit has a message of its own; any other status but OK goes to the network dialog.
    /// Neither touches the list. After OK, points of null or 0 mean that nothing was given and lead
    /// to tooLate, while 20 would call given(20, isRemoved).
    /// </summary>
    private void onGiven(enStatusCode status, int? points, bool isRemoved, Action<int, bool> given)
    {
        if (status == enStatusCode.UpperLimit)
        {
            AppSceneFriend.OpenDialogError(Text(Fr_Dialog_Title18), Text(Fr_Dialog_Text19), null);
            return;
        }
        if (status != enStatusCode.OK)
        {
            DialogNetworkError.OpenTop(status);
            return;
        }
        // The renewal comes first because FlowerOKRefresh compares its rows with the manager's
        // list.
        AppSceneFriend.DataManager.RenewFriends();
        FlowerOKRefresh();
        if (points is > 0)
            given(points.Value, isRemoved);
        else
            tooLate();
    }

    /// <summary>Tells what the flowers have brought.</summary>
    public sealed class DialogPoint : FriendDialog.Message
    {
        public static System.Collections.IEnumerator Create(Action<DialogPoint> del) =>
            create(UIDialog.Icon.Reward, UIDialog.Button.S_Po, App.UI.Fore, del);
    }
}
