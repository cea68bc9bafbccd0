using K7.Server.Events;
using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>What players are given and pay with.</summary>
internal static class Goods
{
    // Diamonds, coins and friend points have rows among the items, which tell how many a player can hold.
    private const int DiamondItem = 1, CoinItem = 2, FriendPointItem = 3;
    private const int MostDiamonds = 99_999, MostOfOthers = 999_999_999;

    /// <summary>Gives a reward and tells what it was. What the player has no room for goes to the present box.</summary>
    /// <param name="reason">The text beside it there.</param>
    public static ItemEventInfoRootObject Give(Call call, ItemEventInfoRootObject? reward, string reason, int times = 1)
    {
        var given = new ItemEventInfoRootObject { item_event_info = [] };
        foreach (var good in reward?.item_event_info ?? [])
        {
            var one = Copy(good, checked(good.num * times));
            var kept = Hold(call, one);
            if (kept < one.num)
            {
                given.over_flag = 1;
                Presents.Put(call, Copy(one, one.num - kept), reason);
            }
            given.item_event_info = [.. given.item_event_info, one];
        }
        return given;
    }

    /// <summary>Puts a reward into the present box, but for music, which needs no room.</summary>
    public static ItemEventInfoRootObject Send(Call call, ItemEventInfoRootObject? reward, string reason, bool isKept = false)
    {
        foreach (var good in reward?.item_event_info ?? [])
        {
            if (good.type == (int)ItemType.Music)
                Hold(call, good);
            else
                Presents.Put(call, good, reason, isKept);
        }
        return new() { item_event_info = [.. (reward?.item_event_info ?? []).Select(good => Copy(good, good.num))] };
    }

    public static void Join(ItemEventInfoRootObject all, ItemEventInfoRootObject more)
    {
        all.over_flag |= more.over_flag;
        all.item_event_info = [.. all.item_event_info ?? [], .. more.item_event_info ?? []];
    }

    /// <summary>How many of a good the player has room for.</summary>
    public static int Room(Call call, ItemEventInfoObject good)
    {
        var status = call.Status;
        var id = good.option_id ?? 0;
        var room = (ItemType)good.type switch
        {
            ItemType.FreeDiamond => Limit(call, DiamondItem, MostDiamonds) - status.diamond_purchase - status.diamond_free,
            ItemType.Coin => Limit(call, CoinItem, MostOfOthers) - status.coin,
            ItemType.FriendPoint => Limit(call, FriendPointItem, MostOfOthers) - status.friend_point,
            ItemType.Card => Cards.Room(call, id),
            ItemType.TrainingCard => EventRuns.Find(call, id)?.training_card_id is { } cardId ? Cards.Room(call, cardId) : 0,
            ItemType.ConsumeItem or ItemType.TrainingItem or ItemType.OthersItem =>
                Limit(call, id, MostOfOthers) - (Array.Find(call.User.u_item ?? [], row => row.item_id == id)?.num ?? 0),
            _ => int.MaxValue,
        };
        return Math.Max(0, room);
    }

    /// <summary>Adds a good to what the player has, as far as there is room, and tells how many found some.</summary>
    public static int Hold(Call call, ItemEventInfoObject good)
    {
        var user = call.User;
        int num = Math.Min(good.num, Room(call, good)), id = good.option_id ?? 0;
        if (num <= 0)
            return 0;
        switch ((ItemType)good.type)
        {
            case ItemType.FreeDiamond:
                call.Status.diamond_free += num;
                break;
            case ItemType.Coin:
                call.Status.coin += num;
                break;
            case ItemType.FriendPoint:
                call.Status.friend_point += num;
                break;
            case ItemType.Card:
                good.new_flag = Cards.Add(call, id, num) ? 1 : 0;
                break;
            case ItemType.TrainingCard:
                good.new_flag = Camps.Take(call, id) ? 1 : 0;
                break;
            case ItemType.TrainingCardTicket:
                Camps.Join(call);
                break;
            case ItemType.Music:
                Rows.Open(ref user.u_music, row => row.music_id, new UMusicObject { music_id = id, new_flag = 1 });
                break;
            case ItemType.Title:
                Titles.Earn(call, id, isTold: true);
                break;
            case ItemType.EventStory:
                break; // it only tells of an episode, which the points open
            case ItemType.VoiceSet:
                foreach (var voice in (call.Master.m_voice ?? []).Where(voice => voice.voice_package_id == id))
                    Rows.Open(ref user.u_voice, row => row.voice_id,
                        new UVoiceObject { voice_id = voice.voice_id, new_flag = 1 });
                // However it came, nobody is to pay for it again.
                foreach (var offer in call.Master.m_exchange ?? [])
                    if (offer.to?.item_event_info is [{ type: (int)ItemType.VoiceSet } set] && set.option_id == id)
                        Rows.Open(ref user.u_exchange, row => row.exchange_id, new() { exchange_id = offer.exchange_id })
                            .get_count = offer.max_count;
                break;
            case ItemType.VotePoint:
                MoveVotes(call, Votes(call, good), num);
                break;
            case ItemType.TrackPoint:
                Track(call, good).track_point += num;
                break;
            case ItemType.ConsumeItem or ItemType.TrainingItem or ItemType.OthersItem:
                AddItem(call, id, num);
                break;
            default:
                throw new InvalidOperationException($"Nobody knows how to hold something of type {good.type}.");
        }
        return num;
    }

    /// <summary>Takes a cost from the player, all of it or nothing.</summary>
    public static void Pay(Call call, ItemEventInfoRootObject? cost, int times = 1)
    {
        if (times < 1)
            throw new Refusal(enStatusCode.BadRequest);
        foreach (var part in cost?.item_event_info ?? [])
        {
            var num = (long)part.num * times;
            var id = part.option_id ?? 0;
            switch ((ItemType)part.type)
            {
                case ItemType.FreeDiamond:
                    PayDiamonds(call, num, DiamondUse.Exchange);
                    break;
                case ItemType.Coin:
                    PayCoins(call, num);
                    break;
                case ItemType.FriendPoint:
                    Take(ref call.Status.friend_point, num);
                    break;
                case ItemType.Card:
                    Cards.TakeMaterial(call, id, num);
                    break;
                case ItemType.VotePoint:
                    MoveVotes(call, Votes(call, part), -num);
                    break;
                case ItemType.TrackPoint:
                    Take(ref Track(call, part).track_point, num);
                    break;
                case ItemType.ConsumeItem or ItemType.TrainingItem or ItemType.OthersItem:
                    PayItem(call, id, num);
                    break;
                default:
                    throw new Refusal(enStatusCode.NotEnoughItem, $"Nobody can pay with type {part.type}.");
            }
        }
    }

    public static void PayCoins(Call call, long num) => Take(ref call.Status.coin, num);

    public static void PayFriendPoints(Call call, long num) => Take(ref call.Status.friend_point, num);

    /// <summary>Takes items, unless they are too few or have expired.</summary>
    public static void PayItem(Call call, int itemId, long num)
    {
        var item = Array.Find(call.User.u_item ?? [], row => row.item_id == itemId);
        if (item is null || ServerClock.Parse(item.consume_date) <= call.Now)
            throw new Refusal(enStatusCode.NotEnoughItem);
        Take(ref item.num, num);
        if (item.num == 0)
            call.User.u_item = Array.FindAll(call.User.u_item!, row => row != item);
    }

    /// <summary>Takes diamonds, free ones first, and writes the history.</summary>
    public static void PayDiamonds(Call call, long num, DiamondUse use, int? scoutNameId = null, bool onlyBought = false)
    {
        var status = call.Status;
        if (num < 0 || num > (onlyBought ? 0L : status.diamond_free) + status.diamond_purchase)
            throw new Refusal(enStatusCode.NotEnoughItem);
        var free = onlyBought ? 0 : (int)Math.Min(num, status.diamond_free);
        status.diamond_free -= free;
        status.diamond_purchase -= (int)num - free;
        DiamondHistory.Spent(call, (int)num, use, scoutNameId);
    }

    /// <summary>Takes items away whose time is over.</summary>
    public static void DropExpired(Call call) =>
        call.User.u_item = [.. (call.User.u_item ?? []).Where(item => !(ServerClock.Parse(item.consume_date) <= call.Now))];

    /// <summary>
    /// Adds votes, or takes them away. They are kept as track points, too: by those the result of an act tells how many there are.
    /// </summary>
    public static void MoveVotes(Call call, UCheerPointObject votes, long num)
    {
        if (votes.cheer_point + num < 0)
            throw new Refusal(enStatusCode.NotEnoughItem);
        votes.cheer_point += num;
        Rows.Open(ref call.User.u_track_point, row => row.event_id, new() { event_id = votes.event_id }).track_point =
            votes.cheer_point;
    }

    // These two name no event unless it is another than the world's vote or anniversary.
    private static UCheerPointObject Votes(Call call, ItemEventInfoObject good) => Rows.Open(ref call.User.u_cheer_point,
        row => row.event_id, new() { event_id = good.option_id ?? EventRuns.Find(call, EventKind.Vote)?.event_id ?? 0 });

    private static UTrackPointObject Track(Call call, ItemEventInfoObject good) => Rows.Open(ref call.User.u_track_point,
        row => row.event_id, new() { event_id = good.option_id ?? EventRuns.Find(call, EventKind.Anniversary)?.event_id ?? 0 });

    private static int Limit(Call call, int itemId, int most) =>
        call.World.Item(itemId) is { num_max_limit: > 0 } item ? Math.Min(item.num_max_limit, most) : most;

    private static void AddItem(Call call, int itemId, int num)
    {
        var item = Rows.Open(ref call.User.u_item, row => row.item_id, new UItemObject { item_id = itemId });
        item.num += num;
        if (call.World.Item(itemId) is { limit_flag: 1 } kind)
            item.consume_date = ServerClock.Text(call.Now.Date.AddDays(Math.Max(1, kind.limit_option_id ?? 30)).AddSeconds(-1));
    }

    private static void Take(ref int held, long num)
    {
        if (num < 0 || num > held)
            throw new Refusal(enStatusCode.NotEnoughItem);
        held -= (int)num;
    }

    private static void Take(ref long held, long num)
    {
        if (num < 0 || num > held)
            throw new Refusal(enStatusCode.NotEnoughItem);
        held -= num;
    }

    private static ItemEventInfoObject Copy(ItemEventInfoObject good, int num) => new()
    {
        type = good.type,
        num = num,
        option_id = good.option_id,
        option2_id = good.option2_id,
        new_flag = good.new_flag,
        min_event_point = good.min_event_point,
    };
}
