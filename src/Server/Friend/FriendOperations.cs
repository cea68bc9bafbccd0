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
        handlers.Add<Listread.Request.Main>(FriendListread, (call, _) => MarkSeen(call, FriendKind.Friend));
        handlers.Add<Acceptlistread.Request.Main>(FriendAcceptlistread, (call, _) => MarkSeen(call, FriendKind.Asking));
    }

    private static Info.Response.Main AnswerInfo(Call call, Info.Request.Main request)
    {
        Neighbours.Answer(call);
        if (request.all_flag != 1) return new() { guest_list = Neighbours.Suggest(call) };
        return new()
        {
            friend_list_date = Marker(call),
            friend_list = Neighbours.List(call, FriendKind.Friend),
            friend_request_list = Neighbours.List(call, FriendKind.Asked),
            friend_accept_list_date = Marker(call),
            friend_accept_list = Neighbours.List(call, FriendKind.Asking),
            guest_list = Neighbours.Suggest(call),
        };
    }

    private static Request.Response.Main AnswerRequest(Call call, Request.Request.Main request)
    {
        Neighbour other = Neighbours.Find(call, request.target_player_id) ?? throw new Refusal(enStatusCode.PlayerNotFound);
        FriendTie? tie = Neighbours.TieTo(call, other.player_id);
        if (tie?.kind == (int)FriendKind.Friend) throw new Refusal(enStatusCode.AlreadyFriend);
        if (tie?.kind == (int)FriendKind.Asked) throw new Refusal(enStatusCode.AlreadyFriendRequest);
        if (!Neighbours.HasRoom(call)) throw new Refusal(enStatusCode.FullMyFriendList);
        if (tie is not null)
        {
            // The other one had asked too.
            Neighbours.Befriend(call, tie);
            return new() { friend_list_date = Marker(call), friend_list = Neighbours.List(call, FriendKind.Friend) };
        }
        Rows.Open(ref call.Hidden.friends, row => row.player_id,
            new() { player_id = other.player_id, kind = (int)FriendKind.Asked, date = ServerClock.Text(call.Now) });
        return new() { friend_request_list = Neighbours.List(call, FriendKind.Asked) };
    }

    private static Agree.Response.Main AnswerAgree(Call call, Agree.Request.Main request)
    {
        (FriendTie[] ties, bool isPart) = Pick(call, request.target_player_id_list, FriendKind.Asking);
        int agreed = 0;
        foreach (FriendTie tie in ties)
        {
            if (!Neighbours.HasRoom(call)) break;
            Neighbours.Befriend(call, tie);
            agreed++;
        }
        if (agreed == 0 && ties.Length > 0) throw new Refusal(enStatusCode.FullMyFriendList);
        return new()
        {
            friend_list_date = Marker(call),
            friend_list = Neighbours.List(call, FriendKind.Friend),
            friend_accept_list_date = Marker(call),
            friend_accept_list = Neighbours.List(call, FriendKind.Asking),
            partial_failure_flag = isPart || agreed < ties.Length ? 1 : 0,
            partial_full_flag = agreed < ties.Length ? 1 : 0,
        };
    }

    private static Deny.Response.Main AnswerDeny(Call call, Deny.Request.Main request)
    {
        Part(call, Pick(call, request.target_player_id_list, FriendKind.Asking).Ties);
        return new() { friend_accept_list_date = Marker(call), friend_accept_list = Neighbours.List(call, FriendKind.Asking) };
    }

    private static Cancel.Response.Main AnswerCancel(Call call, Cancel.Request.Main request)
    {
        (FriendTie[] ties, bool isPart) = Pick(call, request.target_player_id_list, FriendKind.Asked);
        Part(call, ties);
        return new()
        {
            friend_request_list = Neighbours.List(call, FriendKind.Asked),
            friend_list_date = Marker(call),
            friend_list = Neighbours.List(call, FriendKind.Friend),
            partial_failure_flag = isPart ? 1 : 0,
        };
    }

    private static Delete.Response.Main AnswerDelete(Call call, Delete.Request.Main request)
    {
        if (Neighbours.TieTo(call, request.target_player_id) is not { kind: (int)FriendKind.Friend } tie)
            throw new Refusal(enStatusCode.AlreadyNotFriend);
        Part(call, [tie]);
        return new() { friend_list_date = Marker(call), friend_list = Neighbours.List(call, FriendKind.Friend) };
    }

    private static Good.Response.Main AnswerGood(Call call, Good.Request.Main request)
    {
        uint[] targets = request.target_player_id_list ?? [];
        FriendTie[] ties = [.. (call.Hidden.friends ?? []).Where(tie =>
            tie.kind == (int)FriendKind.Friend && tie.flower_day != call.Today && targets.Contains(tie.player_id))];
        foreach (FriendTie tie in ties) tie.flower_day = call.Today;
        var points = new ItemEventInfoObject { type = (int)ItemType.FriendPoint, num = ties.Length * Neighbours.FlowerPoints };
        if (ties.Length > 0 && Goods.Hold(call, points) == 0) throw new Refusal(enStatusCode.UpperLimit);
        Missions.Count(call, Deed.Flower, ties.Length);
        return new()
        {
            friend_flower = new() { item_event_info = ties.Length > 0 ? [points] : [] },
            friend_list_date = Marker(call),
            friend_list = Neighbours.List(call, FriendKind.Friend),
            remove_flag = ties.Length == 0 ? 1 : 0,
        };
    }

    private static Search.Response.Main AnswerSearch(Call call, Search.Request.Main request)
    {
        Neighbour other = Array.Find(call.Rules.neighbours ?? [], neighbour => neighbour.public_id == request.public_id)
            ?? throw new Refusal(enStatusCode.PlayerNotFound);
        return new() { guest_list = [Neighbours.Show(call, other, Neighbours.TieTo(call, other.player_id))] };
    }

    private static void MarkSeen(Call call, FriendKind kind)
    {
        foreach (FriendTie tie in call.Hidden.friends ?? [])
        {
            if (tie.kind == (int)kind) tie.new_flag = 0;
        }
        if (kind == FriendKind.Friend) Notices.Of(call).friend_flag = 0;
        else Notices.Of(call).friend_accept_flag = 0;
    }

    // The ties of the wanted kind among those named. When none is one, the answer tells why.
    private static (FriendTie[] Ties, bool IsPart) Pick(Call call, uint[]? playerIds, FriendKind kind)
    {
        uint[] wanted = playerIds ?? [];
        FriendTie[] ties = [.. (call.Hidden.friends ?? []).Where(tie => tie.kind == (int)kind && wanted.Contains(tie.player_id))];
        if (ties.Length == 0 && wanted.Length > 0)
        {
            throw new Refusal(wanted.Any(id => Neighbours.TieTo(call, id) is { kind: (int)FriendKind.Friend })
                ? enStatusCode.AlreadyFriend : enStatusCode.PlayerNotFound);
        }
        return (ties, ties.Length < wanted.Length);
    }

    private static void Part(Call call, FriendTie[] ties) => call.Hidden.friends = [.. (call.Hidden.friends ?? []).Except(ties)];

    private static string Marker(Call call) => ServerClock.Text(call.Now);
}
