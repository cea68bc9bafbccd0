using K7.Api.Shared;
using K7.Api.User;
using K7.Game;
using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for the home screen: above all the notices that the local server has no reason to give.</summary>
internal static class Homes
{
    /// <summary>The home screen's help has been seen.</summary>
    public static void Settled(Call call) => call.User.scene_tutorial_id |= 1L << (int)TutorialSubDef.ScreenType.MyPage;

    /// <summary>The ranks were renumbered, and the player got so many gems and medals for it.</summary>
    public static void Reranked(Call call, int oldRank, int gems = 0, int medals = 0)
    {
        ItemEventInfoObject[] goods =
        [
            new() { type = (int)ItemType.FreeDiamond, num = gems },
            new() { type = (int)ItemType.OthersItem, option_id = Sys.ItemID.PremiumMedal, num = medals },
        ];
        Notices.Of(call).rank_replace_old_rank = oldRank;
        Notices.Of(call).rank_replace_reward = new() { item_event_info = Array.FindAll(goods, good => good.num > 0) };
    }

    /// <summary>Letters of one kind ran out and were exchanged for others.</summary>
    public static void Exchanged(Call call, int itemId, int forItemId, int count) => Notices.Of(call).change_item =
    [
        new ChangeItemObject
        {
            change_type = 1,
            item_id = itemId,
            change_item_id = forItemId,
            num = (uint)count,
        },
    ];

    /// <summary>The card that was trained in an event has joined the troupe.</summary>
    public static void Graduated(Call call, int eventId)
    {
        call.User.u_event_training_card =
        [
            new UEventTrainingCardObject
            {
                event_id = eventId,
                card_id = call.User.u_card![0].card_id,
                get_flag = 1,
            },
        ];
        Notices.Of(call).event_reward_receipt_flag = 1;
    }

    /// <summary>Friends have taken the player on stage and given flowers since the last visit.</summary>
    public static void Cheered(Call call, int stages, int flowers) =>
        (call.Hidden.friend_support_count, call.Hidden.friend_flower_count, call.Hidden.friend_point_gain) =
            (stages, flowers, (stages + flowers) * 10);

    /// <summary>The last rookie mission has paid.</summary>
    public static void Veteran(Call call) => call.User.u_task_rookie =
    [
        .. call.Master.m_task_rookie!.Select(task => new UTaskRookieObject
        {
            task_rookie_id = task.task_rookie_id,
            clear_flag = 1,
            receipt_flag = 1,
        }),
    ];

    /// <summary>So many presents wait.</summary>
    public static void Showered(Call call, int count)
    {
        for (var i = 0; i < count; i++)
            Basics.Present(call, ItemType.Coin, 100);
    }

    /// <summary>
    /// The player's first cards stand in these slots of the favourites, counted from 1; the first slot keeps its own.
    /// </summary>
    public static void Favorites(Call call, string slots)
    {
        var deck = call.User.u_deck_favorite![0];
        var others = new Queue<long>(call.User.u_card!.Select(card => card.card_no).Where(number => number != deck.card_no_1));
        (deck.card_no_2, deck.card_no_3, deck.card_no_4, deck.card_no_5, deck.card_no_6) = (At(2), At(3), At(4), At(5), At(6));

        long? At(int slot) => slots.Contains($"{slot}") ? others.Dequeue() : null;
    }
}
