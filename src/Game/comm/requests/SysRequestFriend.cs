/*
 * Wraps the friend operations and keeps two marks in AppUser in step with the server,
 * DateFriendList and DateFriendAccept. Request, Agree, Deny and Delete pass through Send, whose
 * noteMarks step copies new marks out of SysRequest.Store before the caller's callback runs.
 * Listread and Acceptlistread send the stored marks back. Overloads for one player wrap the id in
 * an array, and those for all collect the ids from the store, so both end in the same private
 * method. Good copies its mark itself, because its callback carries more than a status.
 */
namespace K7.Game;

/// <summary>
/// Friends, and who wants to be one. The server marks its lists with a date; the client keeps the marks in <see
/// cref="AppUser"/> and sends them back once the player has read the lists.
/// </summary>
public static class SysRequestFriend
{
    private const int FriendPoint = 3; // the kind of item that a greeting earns

    /// <summary>
    /// Sends the mark as it stands at the moment of the call, so it should follow the reply that
    /// brought the list.
    /// </summary>
    public static void Listread(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.FriendListread,
            responseDel,
            new Api.Friend.Listread.Request.Main { friend_list_date = AppUser.DateFriendList });

    public static void Acceptlistread(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.FriendAcceptlistread,
            responseDel,
            new Api.Friend.Acceptlistread.Request.Main { friend_accept_list_date = AppUser.DateFriendAccept });

    /// <summary>
    /// The store is read inside the step, once the reply has come, not while the request is built.
    /// A reply without a list date leaves the mark as it was.
    /// </summary>
    public static void Request(uint playerId, Action<enStatusCode>? responseDel) =>
        Send(enApiType.FriendRequest, new Api.Friend.Request.Request.Main { target_player_id = playerId }, responseDel, () =>
            AppUser.DateFriendList = SysRequest.Store.FriendRequest?.body?.friend_list_date ?? AppUser.DateFriendList);

    /// <summary>The same with a callback for each outcome. Any other leads back to the title.</summary>
    public static void Request(
        uint playerId,
        Action? onOk,
        Action? onFullMyFriendList,
        Action? onFullTargetFriendList,
        Action? onPlayerNotFound,
        Action? onAlreadyFriend,
        Action? onAlreadyFriendRequest) =>
        Request(playerId, status =>
        {
            // Statuses that SysRequest itself leads back to the title don't arrive here, so the
            // default case opens no second dialog.
            switch (status)
            {
                case enStatusCode.OK:
                    onOk?.Invoke();
                    break;
                case enStatusCode.FullMyFriendList:
                    onFullMyFriendList?.Invoke();
                    break;
                case enStatusCode.FullTargetFriendList:
                    onFullTargetFriendList?.Invoke();
                    break;
                case enStatusCode.PlayerNotFound:
                    onPlayerNotFound?.Invoke();
                    break;
                case enStatusCode.AlreadyFriend:
                    onAlreadyFriend?.Invoke();
                    break;
                case enStatusCode.AlreadyFriendRequest:
                    onAlreadyFriendRequest?.Invoke();
                    break;
                // None of the six callbacks runs here, so a caller that waits for one of them must
                // expect the title instead.
                default:
                    SysRequest.OpenTop(status);
                    break;
            }
        });

    public static void Agree(uint playerId, Action<enStatusCode>? responseDel) => Agree([playerId], responseDel);

    /// <summary>
    /// The ids are taken from the store before sending, so a player who asked after the list was
    /// fetched isn't among them.
    /// </summary>
    public static void AgreeAll(Action<enStatusCode>? responseDel) =>
        Agree(Ids(SysRequest.Store.friendBundleData.friendAcceptList), responseDel);

    public static void Deny(uint playerId, Action<enStatusCode>? responseDel) => Deny([playerId], responseDel);

    public static void DenyAll(Action<enStatusCode>? responseDel) =>
        Deny(Ids(SysRequest.Store.friendBundleData.friendAcceptList), responseDel);

    public static void Cancel(uint playerId, Action<enStatusCode>? responseDel) => Cancel([playerId], responseDel);

    /// <summary>
    /// Reads the requests that the player has sent, not the accept list that AgreeAll and DenyAll
    /// read.
    /// </summary>
    public static void CancelAll(Action<enStatusCode>? responseDel) =>
        Cancel(Ids(SysRequest.Store.friendBundleData.friendRequestList), responseDel);

    /// <summary>
    /// Deleting concerns the friend list alone, so DateFriendAccept isn't touched.
    /// </summary>
    public static void Delete(uint playerId, Action<enStatusCode>? responseDel) =>
        Send(enApiType.FriendDelete, new Api.Friend.Delete.Request.Main { target_player_id = playerId }, responseDel, () =>
            AppUser.DateFriendList = SysRequest.Store.FriendDelete?.body?.friend_list_date);

    /// <inheritdoc cref="Good(List{uint}, Action{enStatusCode, int?, bool})"/>
    public static void Good(uint playerId, Action<enStatusCode, int?, bool>? responseDel) => Good([playerId], responseDel);

    /// <summary>Greets friends with a flower.</summary>
    /// <param name="responseDel">
    /// Hears the status, the friend points earned if any, and whether a friend was no longer one.
    /// </param>
    public static void Good(List<uint> playerIds, Action<enStatusCode, int?, bool>? responseDel) =>
        SysRequest.Request(
            enApiType.FriendGood,
            status =>
            {
                // Stays null when the reply lists no items, which the caller can tell from 0: that
                // is the sum when items came but none was of the FriendPoint kind.
                int? points = null;
                var isRemoved = false;
                // With any other status or without a body, the mark is left alone and the caller
                // hears null and false.
                if (status == enStatusCode.OK && SysRequest.Store.FriendGood?.body is { } good)
                {
                    AppUser.DateFriendList = good.friend_list_date;
                    isRemoved = good.remove_flag != 0;
                    // Items of type 3 with num 5, type 3 with num 2 and type 1 with num 10 give 7
                    // points.
                    if (good.friend_flower?.item_event_info is { Length: > 0 } earned)
                        points = earned.Where(item => item.type == FriendPoint).Sum(item => item.num);
                }
                responseDel?.Invoke(status, points, isRemoved);
            },
            new Api.Friend.Good.Request.Main { target_player_id_list = [.. playerIds] });

    /// <summary>
    /// Takes the public id, while the other requests here take player ids. Both are uint, so the
    /// compiler won't notice a mix-up.
    /// </summary>
    public static void Search(uint publicId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.FriendSearch, responseDel, new Api.Friend.Search.Request.Main { public_id = publicId });

    /// <summary>
    /// Agreeing changes both lists, the friends and those who wait, so both marks are taken from
    /// the reply.
    /// </summary>
    private static void Agree(uint[] playerIds, Action<enStatusCode>? responseDel) =>
        Send(enApiType.FriendAgree, new Api.Friend.Agree.Request.Main { target_player_id_list = playerIds }, responseDel, () =>
        {
            AppUser.DateFriendList = SysRequest.Store.FriendAgree?.body?.friend_list_date;
            AppUser.DateFriendAccept = SysRequest.Store.FriendAgree?.body?.friend_accept_list_date;
        });

    /// <summary>
    /// Denying adds no friend, so the accept list's mark is the one to renew.
    /// </summary>
    private static void Deny(uint[] playerIds, Action<enStatusCode>? responseDel) =>
        Send(enApiType.FriendDeny, new Api.Friend.Deny.Request.Main { target_player_id_list = playerIds }, responseDel, () =>
            AppUser.DateFriendAccept = SysRequest.Store.FriendDeny?.body?.friend_accept_list_date);

    /// <summary>
    /// Goes to SysRequest directly, not through Send, as no mark is noted after a cancellation.
    /// </summary>
    private static void Cancel(uint[] playerIds, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.FriendCancel,
            responseDel,
            new Api.Friend.Cancel.Request.Main { target_player_id_list = playerIds });

    /// <summary>
    /// A missing list counts as an empty one: the request still goes out, with no ids in it.
    /// </summary>
    private static uint[] Ids(FriendListObject[]? friends) => [.. (friends ?? []).Select(friend => friend.player_id)];

    /// <summary>Sends, and notes the new marks before the caller hears of the success.</summary>
    private static void Send(enApiType apiType, object request, Action<enStatusCode>? responseDel, Action noteMarks) =>
        SysRequest.Request(
            apiType,
            status =>
            {
                // A refusal leaves the marks as they were, so they keep matching the lists the
                // client last learned of.
                if (status == enStatusCode.OK)
                    noteMarks();
                responseDel?.Invoke(status);
            },
            request);
}
