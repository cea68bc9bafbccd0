/*
 * Sends the player's requests about friends and turns each answer into a dialog and a refresh.
 * Success usually goes to one of DataManager's Response methods and ends with Renew, which only
 * redraws the list. An answer that shows the lists to be out of date ends with RequestList, which
 * goes through RequestInfo and redraws after the fetch. finishEvent makes that choice. A status
 * without a branch of its own goes to DialogNetworkError.
 */
using static K7.Api.enStatusCode;
using static K7.Game.FixedStringAppStringFriend.ID;
using ErrorId = K7.Game.FixedStringAppStringD_Error.ID;
using TextId = K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

// The requests that change the lists. Nothing is checked before: the other player may have done anything meanwhile, and the
// server's answer tells what. After a surprise all lists are fetched again.
public sealed partial class AppSceneFriend
{
    /// <summary>
    /// The lists are renewed before finishDel is called, so that whatever it draws comes from the
    /// new data. finishDel may be null, and the friends list of LobiManager is updated only if
    /// there is an instance.
    /// </summary>
    public static void RequestInfo(Action? finishDel) => SysRequestInfo.Friend(true, DialogNetworkError.OrTop(() =>
    {
        DataManager.RenewAll();
        finishDel?.Invoke();
        LobiManager.UpdateLobiIcon();
        LobiManager.Instance?.UpdateFriendsList();
    }));

    public static void RequestDelete(uint playerId) => SysRequestFriend.Delete(playerId, status =>
    {
        // A friendship that was already gone gives the same text as a deletion, since the player
        // gets what they wanted. Only the refresh differs: there all lists are fetched, and
        // ResponseDelete is not called.
        if (status == OK)
        {
            DataManager.ResponseDelete();
            Tell(Fr_Dialog_Title02, Fr_Dialog_Text02, EventType.Renew);
            LobiManager.Instance?.UpdateFriendsList();
        }
        else if (status == AlreadyNotFriend)
            Tell(Fr_Dialog_Title02, Fr_Dialog_Text02, EventType.RequestList);
        else
            DialogNetworkError.OpenTop(status);
    });

    public static void RequestCancel(uint playerId) => SysRequestFriend.Cancel(playerId, status =>
    {
        // PlayerNotFound counts as done, too, but only OK makes do with a redraw. Neither shows a
        // dialog.
        if (status is OK or PlayerNotFound)
        {
            DataManager.ResponseCancel();
            finishEvent(status == OK ? EventType.Renew : EventType.RequestList);
        }
        else
            CancelRefused(status);
    });

    public static void RequestCancelAll() => SysRequestFriend.CancelAll(status =>
    {
        // OK and PlayerNotFound are told alike, and both fetch the lists; no Response method is
        // called here.
        if (status is OK or PlayerNotFound)
            Tell(Fr_Dialog_Title20, Fr_Dialog_Text22, EventType.RequestList);
        else
            CancelRefused(status);
    });

    public static void RequestDeny(uint playerId) => SysRequestFriend.Deny(playerId, status =>
    {
        // Caught before Denied, which has no branch for it and would show it as a network error.
        if (status == AlreadyFriend)
            Warn(SysString.Error, SysString.GetD_Error(ErrorId.Error_017));
        else
            Denied(status, Fr_Dialog_Title10, Fr_Dialog_Text10);
    });

    public static void RequestDenyAll() =>
        SysRequestFriend.DenyAll(status => Denied(status, Fr_Dialog_Title22, Fr_Dialog_Text24));

    public static void RequestAgree(uint playerId) =>
        SysRequestFriend.Agree(playerId, status => Agreed(status, Fr_Dialog_Title08, () => Text(Fr_Dialog_Text08)));

    /// <summary>
    /// The text is put together after ResponseAgree, so Waits holds what is left. If 3 requests
    /// still wait, a second line is added; if none do, the first stands alone.
    /// </summary>
    public static void RequestAgreeAll() => SysRequestFriend.AgreeAll(status => Agreed(status, Fr_Dialog_Title24, () =>
        DataManager.Waits.Count > 0 ? $"{Text(Fr_Dialog_Text27)}\n{Text(Fr_Dialog_Text28)}" : Text(Fr_Dialog_Text27)));

    /// <summary>
    /// Here each outcome has its own callback instead of a status. In onOk, a missing
    /// friend_request_list leads to a fetch of all lists, while an empty one counts as the usual
    /// success. The refusals go through Warn and so fetch the lists as well.
    /// </summary>
    public static void RequestRequest(uint playerId) => SysRequestFriend.Request(
        playerId,
        onOk: () =>
        {
            DataManager.ResponseRequest(playerId);
            ResetAll();
            // When the two had asked each other, the other's request has to leave its list, too.
            if (SysRequest.Store.FriendRequest?.body?.friend_request_list is null)
                Tell(Fr_Dialog_Title19, Fr_Dialog_Text20, EventType.RequestList);
            else
                Tell(Fr_Dialog_Title14, Fr_Dialog_Text15, EventType.Renew);
        },
        onFullMyFriendList: () => Warn(Fr_Dialog_Title11, Fr_Dialog_Text11),
        onFullTargetFriendList: () => Warn(Fr_Dialog_Title11, Fr_Dialog_Text12),
        onPlayerNotFound: () => Warn(Text(Fr_Dialog_Title16), SysString.GetD_Error(ErrorId.Error_016)),
        onAlreadyFriend: () => Warn(Fr_Dialog_Title17, Fr_Dialog_Text17),
        onAlreadyFriendRequest: () => Warn(Fr_Dialog_Title17, Fr_Dialog_Text18));

    /// <summary>
    /// Shared by cancelling one request and cancelling all. AlreadyFriend means that there is no
    /// open request left to cancel, so the player is told and the lists are fetched.
    /// </summary>
    private static void CancelRefused(enStatusCode status)
    {
        if (status == AlreadyFriend)
            Warn(Fr_Dialog_Title06, Fr_Dialog_Text06);
        else
            DialogNetworkError.OpenTop(status);
    }

    /// <summary>
    /// Shared by denying one request and denying all; the caller picks the texts for success.
    /// Unlike in cancelling, PlayerNotFound is not taken as done but gives a warning.
    /// </summary>
    private static void Denied(enStatusCode status, TextId title, TextId text)
    {
        if (status == OK)
        {
            DataManager.ResponseDeny();
            Tell(title, text, EventType.Renew);
        }
        else if (status == PlayerNotFound)
            Warn(SysString.Error, SysString.GetD_Error(ErrorId.Error_016));
        else
            DialogNetworkError.OpenTop(status);
    }

    /// <param name="text">Is asked once the lists are new.</param>
    private static void Agreed(enStatusCode status, TextId title, Func<string> text)
    {
        switch (status)
        {
            case OK:
                // Has to run before text() is called, because the text for agreeing to all depends
                // on the requests that remain.
                DataManager.ResponseAgree();
                openDialogCommon(Text(title), text(), EventType.Renew);
                LobiManager.Instance?.UpdateFriendsList();
                break;
            case Conflict:
                Warn(Text(Fr_Dialog_Title12), SysString.GetD_Error(ErrorId.Error_067));
                break;
            case FullMyFriendList or FullTargetFriendList:
                Warn(Fr_Dialog_Title11, status == FullMyFriendList ? Fr_Dialog_Text11 : Fr_Dialog_Text12);
                break;
            case PlayerNotFound:
                Warn(SysString.Error, SysString.GetD_Error(ErrorId.Error_016));
                break;
            case AlreadyFriend:
                // Ends like Warn, with a fetch, but in the common dialog instead of the error
                // dialog.
                openDialogCommon(SysString.Error, SysString.GetD_Error(ErrorId.Error_017), EventType.RequestList);
                break;
            default:
                DialogNetworkError.OpenTop(status);
                break;
        }
    }

    private static string Text(TextId id) => SysString.GetFriend(id);

    private static void Tell(TextId title, TextId text, EventType then) => openDialogCommon(Text(title), Text(text), then);

    private static void Warn(TextId title, TextId text) => Warn(Text(title), Text(text));

    /// <summary>
    /// Each warning has the fetch as its finish action, since a refusal means that the lists on the
    /// screen may be out of date.
    /// </summary>
    private static void Warn(string title, string text) => OpenDialogError(title, text, () => finishEvent(EventType.RequestList));

    private static void openDialogCommon(string title, string text, EventType then) =>
        OpenDialogCommom(title, text, () => finishEvent(then));

    /// <summary>
    /// Needs the scene and its main view. Both ways end in RefreshItem; RequestList runs it only
    /// after RequestInfo has renewed the lists.
    /// </summary>
    private static void finishEvent(EventType type)
    {
        if (type == EventType.Renew)
            Instance!.m_main.RefreshItem();
        else
            RequestInfo(Instance!.m_main.RefreshItem);
    }
}
