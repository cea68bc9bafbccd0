using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Friend;

using Acceptlistread = Api.Friend.Acceptlistread;
using Agree = Api.Friend.Agree;
using Cancel = Api.Friend.Cancel;
using Delete = Api.Friend.Delete;
using Deny = Api.Friend.Deny;
using Good = Api.Friend.Good;
using Info = Api.Info.Friend;
using Listread = Api.Friend.Listread;
using Request = Api.Friend.Request;
using Search = Api.Friend.Search;

/// <summary>Friends and those who may become some. Answers carry whole lists, since a missing one empties the client's.</summary>
internal static class FriendOperations
{
    /// <summary>Requests that wait for an answer, either way.</summary>
    private const int MostOpen = 99;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Info.Request.Main, Info.Response.Main>(InfoFriend, AnswerInfo);
        handlers.Add<Request.Request.Main, Request.Response.Main>(FriendRequest, AnswerRequest);
        handlers.Add<Agree.Request.Main, Agree.Response.Main>(FriendAgree, AnswerAgree);
        handlers.Add<Deny.Request.Main, Deny.Response.Main>(FriendDeny, AnswerDeny);
        handlers.Add<Cancel.Request.Main, Cancel.Response.Main>(FriendCancel, AnswerCancel);
        handlers.Add<Delete.Request.Main, Delete.Response.Main>(FriendDelete, AnswerDelete);
        handlers.Add<Good.Request.Main, Good.Response.Main>(FriendGood, AnswerGood);
        handlers.Add<Search.Request.Main, Search.Response.Main>(FriendSearch, AnswerSearch);
        handlers.Add<Listread.Request.Main>(FriendListread, (call, request) =>
            Notices.Of(call).friend_flag = MarkSeen(call, FriendKind.Friend, request.friend_list_date));
        handlers.Add<Acceptlistread.Request.Main>(FriendAcceptlistread, (call, request) =>
            Notices.Of(call).friend_accept_flag = MarkSeen(call, FriendKind.Asking, request.friend_accept_list_date));
    }

    /// <summary>
    /// The players whose ties a request may change. It must be the only one of theirs from its first look at a tie until it is
    /// saved, so that no list is overfilled and no answer crosses another.
    /// </summary>
    public static uint[] Touched(uint playerId, object? request, ApiOperation operation) => request switch
    {
        Request.Request.Main { target_player_id: var other } => [playerId, other],
        Delete.Request.Main { target_player_id: var other } => [playerId, other],
        Agree.Request.Main { target_player_id_list: var others } => [playerId, .. others ?? []],
        Deny.Request.Main { target_player_id_list: var others } => [playerId, .. others ?? []],
        Cancel.Request.Main { target_player_id_list: var others } => [playerId, .. others ?? []],
        _ => operation.Type is InfoFriend or PerformanceSupport or FriendGood ? [playerId] : [],
    };

    private static Info.Response.Main AnswerInfo(Call call, Info.Request.Main request)
    {
        Neighbours.Answer(call);
        if (request.all_flag != 1)
            return new() { guest_list = Profiles.Suggest(call) };
        return new()
        {
            friend_list_date = Marker(call),
            friend_list = Profiles.List(call, FriendKind.Friend),
            friend_request_list = Profiles.List(call, FriendKind.Asked),
            friend_accept_list_date = Marker(call),
            friend_accept_list = Profiles.List(call, FriendKind.Asking),
            guest_list = Profiles.Suggest(call),
        };
    }

    private static Request.Response.Main AnswerRequest(Call call, Request.Request.Main request)
    {
        var other = (Profiles.Show(call, request.target_player_id) ?? throw new Refusal(enStatusCode.PlayerNotFound)).player_id;
        var tie = call.Ties.To(other);
        if (call.Ties.KindOf(tie) == FriendKind.Friend)
            throw new Refusal(enStatusCode.AlreadyFriend);
        if (call.Ties.KindOf(tie) == FriendKind.Asked)
            throw new Refusal(enStatusCode.AlreadyFriendRequest);
        if (!call.Ties.HasRoom)
            throw new Refusal(enStatusCode.FullMyFriendList);
        if (!Profiles.HasRoom(call, other))
            throw new Refusal(enStatusCode.FullTargetFriendList);
        Missions.Count(call, Deed.FriendRequest);
        if (tie is not null)
        {
            // The other one had asked too.
            call.Ties.Befriend(tie);
            return new() { friend_list_date = Marker(call), friend_list = Profiles.List(call, FriendKind.Friend) };
        }

        if (call.Ties.Count(FriendKind.Asked) >= MostOpen)
            throw new Refusal(enStatusCode.FullMyFriendList);
        // A neighbour is asked by every player, and has a list of their own for each.
        if (Profiles.IsReal(other) && Ties.CountOf(call, other, FriendKind.Asking) >= MostOpen)
            throw new Refusal(enStatusCode.FullTargetFriendList);
        call.Ties.Open(call.User.player_id, other);
        return new() { friend_request_list = Profiles.List(call, FriendKind.Asked) };
    }

    private static Agree.Response.Main AnswerAgree(Call call, Agree.Request.Main request)
    {
        (var ties, var isPart) = Pick(call, request.target_player_id_list, FriendKind.Asking);
        if (isPart && ties.Length == 0)
            throw new Refusal(enStatusCode.PlayerNotFound);
        if (ties.Length > 0 && !call.Ties.HasRoom)
            throw new Refusal(enStatusCode.FullMyFriendList);
        foreach (var tie in ties)
        {
            if (call.Ties.HasRoom && Profiles.HasRoom(call, tie.Asker.PlayerId))
                call.Ties.Befriend(tie);
        }

        var agreed = ties.Count(tie => tie.AreFriends);
        if (agreed == 0 && ties.Length > 0)
            throw new Refusal(enStatusCode.FullTargetFriendList);
        return new()
        {
            friend_list_date = Marker(call),
            friend_list = Profiles.List(call, FriendKind.Friend),
            friend_accept_list_date = Marker(call),
            friend_accept_list = Profiles.List(call, FriendKind.Asking),
            partial_failure_flag = isPart || agreed < ties.Length ? 1 : 0,
            partial_full_flag = agreed < ties.Length ? 1 : 0,
        };
    }

    private static Deny.Response.Main AnswerDeny(Call call, Deny.Request.Main request)
    {
        (var ties, var isPart) = Pick(call, request.target_player_id_list, FriendKind.Asking);
        if (isPart && ties.Length == 0)
            throw new Refusal(enStatusCode.PlayerNotFound);
        Array.ForEach(ties, call.Ties.End);
        return new() { friend_accept_list_date = Marker(call), friend_accept_list = Profiles.List(call, FriendKind.Asking) };
    }

    // A request that was declined meanwhile is as good as taken back.
    private static Cancel.Response.Main AnswerCancel(Call call, Cancel.Request.Main request)
    {
        (var ties, var isPart) = Pick(call, request.target_player_id_list, FriendKind.Asked);
        Array.ForEach(ties, call.Ties.End);
        return new()
        {
            friend_request_list = Profiles.List(call, FriendKind.Asked),
            friend_list_date = Marker(call),
            friend_list = Profiles.List(call, FriendKind.Friend),
            partial_failure_flag = isPart ? 1 : 0,
        };
    }

    private static Delete.Response.Main AnswerDelete(Call call, Delete.Request.Main request)
    {
        if (call.Ties.To(request.target_player_id) is not { AreFriends: true } tie)
            throw new Refusal(enStatusCode.AlreadyNotFriend);
        call.Ties.End(tie);
        return new() { friend_list_date = Marker(call), friend_list = Profiles.List(call, FriendKind.Friend) };
    }

    private static Good.Response.Main AnswerGood(Call call, Good.Request.Main request)
    {
        var targets = request.target_player_id_list ?? [];
        var ties = Array.FindAll(call.Ties.All(FriendKind.Friend),
            tie => call.Ties.Mine(tie).FlowerDay != call.Today && targets.Contains(call.Ties.Other(tie)));
        foreach (var tie in ties)
        {
            call.Ties.Mine(tie).FlowerDay = call.Today;
            call.Ties.SaveMine(tie);
            Mailbox.Leave(call, call.Ties.Other(tie), Mailbox.Kind.Flower);
        }

        var points = new ItemEventInfoObject { type = (int)ItemType.FriendPoint, num = ties.Length * Mailbox.FlowerPoints };
        // A purse that is nearly full takes, and tells of, fewer.
        points.num = Goods.Hold(call, points);
        if (ties.Length > 0 && points.num == 0)
            throw new Refusal(enStatusCode.UpperLimit);
        Missions.Count(call, Deed.Flower, ties.Length);
        return new()
        {
            friend_flower = new() { item_event_info = ties.Length > 0 ? [points] : [] },
            friend_list_date = Marker(call),
            friend_list = Profiles.List(call, FriendKind.Friend),
            remove_flag = ties.Length == 0 ? 1 : 0,
        };
    }

    private static Search.Response.Main AnswerSearch(Call call, Search.Request.Main request) =>
        new() { guest_list = [Profiles.Search(call, request.public_id) ?? throw new Refusal(enStatusCode.PlayerNotFound)] };

    /// <summary>Marks those as seen who were on the list that bore the marker. Gives 1 if some have come since.</summary>
    private static int MarkSeen(Call call, FriendKind kind, string? marker)
    {
        foreach (var tie in call.Ties.All(kind).Where(tie => call.Ties.Mine(tie).IsNew && tie.Date <= ServerClock.Parse(marker)))
        {
            call.Ties.Mine(tie).IsNew = false;
            call.Ties.SaveMine(tie);
        }
        return call.Ties.HasNew(kind) ? 1 : 0;
    }

    // The ties of the wanted kind among those named. When there are none because the two are friends by now, the answer says so.
    private static (Tie[] Ties, bool IsPart) Pick(Call call, uint[]? playerIds, FriendKind kind)
    {
        var wanted = playerIds ?? [];
        var ties = Array.FindAll(call.Ties.All(kind), tie => wanted.Contains(call.Ties.Other(tie)));
        if (ties.Length == 0 && wanted.Any(id => call.Ties.To(id) is { AreFriends: true }))
            throw new Refusal(enStatusCode.AlreadyFriend);
        return (ties, ties.Length < wanted.Length);
    }

    private static string Marker(Call call) => ServerClock.Text(call.Now);
}
