using System.Diagnostics.CodeAnalysis;
using FriendList = K7.Game.DataStore.FriendBundleData.enType;

namespace K7.Game;

/// <summary>
/// The client's copy of what the server told it: the last reply to every operation, the player record, the master
/// tables and the friend lists. A reply changes it in one go on the main thread, by replacing whole members; nothing is
/// copied, so replies and records share their rows, and who wants to sort or filter rows copies them first.
/// </summary>
public sealed class DataStore : LastReplies
{
    private UserObject? m_userData;
    private MasterObject? m_masterData;
    private FriendBundleData? m_friendBundleData;
    private long? m_lastPlayerId;

    /// <summary>
    /// The player record. Before info/basic has answered, and while no player is known, it is an empty one.
    /// </summary>
    public UserObject userData
    {
        get => m_userData ??= new UserObject();
        set => m_userData = value;
    }

    public MasterObject masterData => m_masterData ??= new MasterObject();

    public FriendBundleData friendBundleData
    {
        get => m_friendBundleData ??= new FriendBundleData();
        set => m_friendBundleData = value;
    }

    public Api.Info.Config.Response.Main? configData => InfoConfig?.body;

    public Api.Info.Low.Response.Main? lowData => InfoLow?.body;

    public Api.Info.Event.Response.Main? eventData => InfoEvent?.body;

    /// <summary>The server's time at its latest reply, as text; empty before the first. No text leaves it as it is.</summary>
    [AllowNull]
    public string LatestExecuteDate { get; set => field = value is { Length: > 0 } ? value : field; } = "";

    /// <summary>What the server last said about its maintenance. No text leaves it as it is.</summary>
    [AllowNull]
    public string LatestDialogMessage { get; set => field = value is { Length: > 0 } ? value : field; } = "";

    /// <summary>Whether the latest reply asked for a newer version of the game.</summary>
    public bool ExistNewVerApp { get; set; }

    /// <summary>Rises whenever the player's status is replaced.</summary>
    public int CountOfUpdatedUStatus { get; set; }

    /// <summary>Keeps a reply and, when the operation succeeded, takes over what it brings.</summary>
    /// <param name="request">The record that the operation was sent with, if any.</param>
    public void Accept(enApiType apiType, Reply reply, object? request)
    {
        var status = (enStatusCode)reply.status_code;
        Keep(apiType, reply);
        if (apiType != enApiType.ReportCrashreport)
            updateDataStoreLatestExecuteDate(reply.execute_date, status);
        updateDataStoreLatestDialogMessage(reply.dialog_message, status);
        ExistNewVerApp = status == enStatusCode.RequiredNewestVersion;
        if (status == enStatusCode.RequiredPlayerInfo)
            InitForUserChange();
        if (status == enStatusCode.OK && reply.Body is { } body)
            Merge(body, request);
    }

    /// <summary>Only a status that the server gives comes with the server's time.</summary>
    private void updateDataStoreLatestExecuteDate(string? latestExecuteDate, enStatusCode statusCode)
    {
        if ((int)statusCode is >= 1 and <= 899)
            LatestExecuteDate = latestExecuteDate;
    }

    private void updateDataStoreLatestDialogMessage(string? latestDialogMessage, enStatusCode statusCode)
    {
        if (statusCode == enStatusCode.ServiceUnavailable)
            LatestDialogMessage = latestDialogMessage;
    }

    /// <summary>
    /// Prepares the merge of such a reply, on whatever thread decoded it: the first of its kind takes milliseconds.
    /// </summary>
    public static void PrepareMerge(Reply reply)
    {
        if (reply.Body is not { } body)
            return;
        MemberMerge<UserObject>.From(body.GetType());
        if (MasterOf(body) is { } master)
            MemberMerge<MasterObject>.From(master.GetType());
    }

    /// <summary>Installs another player record, or none.</summary>
    public void SetUserData(UserObject? user)
    {
        m_userData = user;
        CountOfUpdatedUStatus++;
    }

    /// <summary>
    /// Takes the player's rows, and from a partial player record its other members, out of a record that carries them.
    /// </summary>
    public void MergeUserData(object? record)
    {
        if (record is null)
            return;
        var user = userData;
        var status = user.u_status;
        MemberMerge<UserObject>.From(record.GetType())(record, user);
        if (user.u_status != status)
            CountOfUpdatedUStatus++;
    }

    /// <summary>Takes the tables out of the master part of info/basic, info/low or info/event.</summary>
    public void MergeMasterData(object? master)
    {
        if (master is not null)
            MemberMerge<MasterObject>.From(master.GetType())(master, masterData);
    }

    /// <summary>The player is no longer known.</summary>
    public void InitForUserChange()
    {
        m_userData = null;
        m_friendBundleData = null;
    }

    private static object? MasterOf(object body) => body switch
    {
        Api.Info.Basic.Response.Main basic => basic.master,
        Api.Info.Low.Response.Main low => low.master,
        Api.Info.Event.Response.Main events => events.master,
        _ => null,
    };

    private void Merge(object body, object? request)
    {
        var friends = friendBundleData;
        switch (body)
        {
            case Api.Info.Basic.Response.Main basic:
                MergeMasterData(basic.master);
                SetUserData(basic.user);
                // What was answered to another player must not be taken for this one's.
                if (m_lastPlayerId is { } last && last != userData.player_id)
                    PurgeOfPlayer();
                m_lastPlayerId = userData.player_id;
                return;
            case Api.Info.Low.Response.Main or Api.Info.Event.Response.Main:
                MergeMasterData(MasterOf(body));
                return;
            case Api.Etude.Start.Response.Main { injustice_flag: not 0 }:
            case Api.Outing.Start.Response.Main { injustice_flag: not 0 }:
            case Api.Performance.Start.Response.Main { injustice_flag: not 0 }:
            case Api.Work.End.Response.Main { injustice_flag: not 0 }:
                return; // the server refused the numbers that were sent

            // Unlike the player's rows, a friend list that is absent empties the kept one.
            case Api.Info.Friend.Response.Main all when request is Api.Info.Friend.Request.Main { all_flag: 1 }:
                friends.Merge(FriendList.Friend, all.friend_list);
                friends.Merge(FriendList.FriendRequest, all.friend_request_list);
                friends.Merge(FriendList.FriendAccept, all.friend_accept_list);
                friends.Merge(FriendList.Guest, all.guest_list);
                break;
            case Api.Info.Friend.Response.Main guests:
                friends.Merge(FriendList.Guest, guests.guest_list);
                break;
            case Api.Performance.Support.Response.Main support:
                friends.Merge(FriendList.Friend, support.friend_list);
                friends.Merge(FriendList.Guest, support.guest_list);
                break;
            case Api.Friend.Agree.Response.Main agreed:
                friends.Merge(FriendList.Friend, agreed.friend_list);
                friends.Merge(FriendList.FriendAccept, agreed.friend_accept_list);
                break;
            case Api.Friend.Cancel.Response.Main cancelled:
                friends.Merge(FriendList.FriendRequest, cancelled.friend_request_list);
                friends.Merge(FriendList.Friend, cancelled.friend_list);
                break;
            case Api.Friend.Delete.Response.Main deleted:
                friends.Merge(FriendList.Friend, deleted.friend_list);
                break;
            case Api.Friend.Deny.Response.Main denied:
                friends.Merge(FriendList.FriendAccept, denied.friend_accept_list);
                break;
            case Api.Friend.Good.Response.Main greeted:
                friends.Merge(FriendList.Friend, greeted.friend_list);
                break;
            case Api.Friend.Request.Response.Main { friend_list_date: not null } befriended:
                friends.Merge(FriendList.Friend, befriended.friend_list);
                break;
            case Api.Friend.Request.Response.Main asked:
                friends.Merge(FriendList.FriendRequest, asked.friend_request_list);
                break;
        }
        MergeUserData(body);
    }

    /// <summary>The friend lists. Each is as the server last sent it: nothing, when it sent none.</summary>
    public sealed class FriendBundleData
    {
        public enum enType
        {
            Friend,
            FriendRequest,
            FriendAccept,
            Guest,
        }

        public FriendListObject[]? friendList { get; internal set; }

        /// <summary>Whom the player asked.</summary>
        public FriendListObject[]? friendRequestList { get; internal set; }

        /// <summary>Who asked the player.</summary>
        public FriendListObject[]? friendAcceptList { get; internal set; }

        /// <summary>Players that the server suggests.</summary>
        public FriendListObject[]? guestList { get; internal set; }

        /// <summary>Takes the rows as that list; nothing empties it.</summary>
        public void Merge(enType type, FriendListObject[]? rows)
        {
            switch (type)
            {
                case enType.Friend:
                    friendList = rows;
                    break;
                case enType.FriendRequest:
                    friendRequestList = rows;
                    break;
                case enType.FriendAccept:
                    friendAcceptList = rows;
                    break;
                case enType.Guest:
                    guestList = rows;
                    break;
            }
        }
    }
}
