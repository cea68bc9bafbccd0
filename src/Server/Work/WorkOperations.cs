/*
 * Answers the three calls of a part-time job, which AddTo registers: sending a pair of cards,
 * starting at a spot, and ending with a report of coins and items. The deck call stores the pair
 * in u_deck_workspot, the start call turns that pair into a WorkRun in call.Hidden.work, and the
 * end call compares the report with that run before Pay hands out the reward. The hash ties a
 * report to its run. Workers checks the pair both when it is stored and when the job starts.
 */
using System.Security.Cryptography;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Work;

using Deck = Api.Work.Deck;
using End = Api.Work.End;
using Start = Api.Work.Start;

/// <summary>
/// Part-time jobs. The client plays them and reports what it collected; what can't be true is refused, and changes nothing.
/// </summary>
internal static class WorkOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Deck.Request.Main, Deck.Response.Main>(WorkDeck, AnswerDeck);
        handlers.Add<Start.Request.Main, Start.Response.Main>(WorkStart, AnswerStart);
        handlers.Add<End.Request.Main, End.Response.Main>(WorkEnd, AnswerEnd);
    }

    private static Deck.Response.Main AnswerDeck(Call call, Deck.Request.Main request)
    {
        // Called only for its refusal; the bits are dropped. It stands before the row is opened,
        // so a pair that is refused leaves the deck as it was.
        Workers(call, request.card_no_1, request.card_no_2);
        var pair = Rows.Open(ref call.User.u_deck_workspot, row => row.deck_no,
            new() { deck_no = 1, deck_name = "1" });
        pair.card_no_1 = request.card_no_1;
        pair.card_no_2 = request.card_no_2;
        return new() { u_deck_workspot = call.User.u_deck_workspot };
    }

    private static Start.Response.Main AnswerStart(Call call, Start.Request.Main request)
    {
        var spot = Array.Find(call.User.u_workspot ?? [],
            row => row.workarea_id == request.workarea_id && row.workspot_id == request.workspot_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "The spot isn't open.");
        // A date that parses to null compares as false, so such a spot is free. With a limit of
        // 12:30, a start at 12:29 is refused and one at 12:30 goes through.
        if (ServerClock.Parse(spot.limited_date) > call.Now)
            throw new Refusal(enStatusCode.InPreparation);
        var pair = call.User.u_deck_workspot?.FirstOrDefault()
            ?? throw new Refusal(enStatusCode.BadRequest, "Nobody was sent to work.");
        // Replaces a run that wasn't ended, whose hash then no longer matches. Workers can still
        // refuse here, and as that happens before the assignment, the older run stays.
        call.Hidden.work = new WorkRun
        {
            hash = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            workarea_id = spot.workarea_id,
            workspot_id = spot.workspot_id,
            workers = Workers(call, pair.card_no_1, pair.card_no_2),
            start = Seconds(call),
        };
        Tutorial.Reach(call, Tutorial.AtWork);
        return new() { hash = call.Hidden.work.hash };
    }

    private static End.Response.Main AnswerEnd(Call call, End.Request.Main request)
    {
        // The first match wins and 0 stands for any area or spot, so a rule for one spot must come
        // before the general ones.
        var rule = Array.Find(call.Rules.works ?? [], row =>
            (row.workarea_id == 0 || row.workarea_id == request.workarea_id)
            && (row.workspot_id == 0 || row.workspot_id == request.workspot_id)) ?? new();
        // The first test must stay first, as the others read run. With work_seconds at 30, a
        // report after 29 seconds is refused and one after 30 is taken; a negative difference, as
        // after the clock is set back, doesn't count as too short.
        if (call.Hidden.work is not { } run || run.hash != request.hash
            || run.workarea_id != request.workarea_id || run.workspot_id != request.workspot_id
            || Seconds(call) - run.start is >= 0 and var worked && worked < call.Rules.work_seconds
            || request.get_coin < 0 || request.get_coin > rule.coin_max
            || request.get_item_count < 0 || request.get_item_count > rule.item_max)
        {
            call.Discard();
            return new() { injustice_flag = 1 };
        }
        // Cleared before paying, so the same hash can't be paid a second time.
        call.Hidden.work = null;
        var kind = Array.Find(call.Master.m_workspot ?? [],
            row => row.workarea_id == run.workarea_id && row.workspot_id == run.workspot_id)!;
        var answer = new End.Response.Main { work_clear = Pay(call, kind, request) };

        var workers = Rows.Open(ref call.User.u_workspot_chara, row => (row.workarea_id, row.workspot_id),
            new() { workarea_id = run.workarea_id, workspot_id = run.workspot_id });
        // Must be read before the bits are added below: a run's workers are never 0, so afterwards
        // the spot would no longer look new.
        if (workers.workspot_chara_bit == 0)
            answer.work_first_clear = Goods.Give(call, rule.first_clear, "First job");
        workers.workspot_chara_bit |= run.workers;
        answer.u_workspot_chara = call.User.u_workspot_chara;

        var spot = Array.Find(call.User.u_workspot!,
            row => row.workarea_id == run.workarea_id && row.workspot_id == run.workspot_id)!;
        spot.new_flag = 0;
        spot.limited_date = ServerClock.Text(call.Now.AddMinutes(kind.standby_time));
        call.Status.play_work_count++;
        Missions.Count(call, Deed.Work);
        Tutorial.Reach(call, Tutorial.WorkOver);
        return answer;
    }

    // The job that goes on over midnight ends on the day before, but takes no less time for that.
    private static long Seconds(Call call) => call.Server.Clock.Now.Ticks / TimeSpan.TicksPerSecond;

    /// <summary>One entry of coins, with as many as the purse took, and one for each kind of item.</summary>
    private static ItemEventInfoRootObject Pay(Call call, MWorkspotObject spot, End.Request.Main request)
    {
        var coins = new ItemEventInfoObject
        {
            type = (int)ItemType.Coin,
            num = Campaigns.Raise(call, Campaigns.Work, Campaigns.WorkCoins, request.get_coin),
        };
        var finds = spot.random_reward_item?.item_event_info ?? [];
        // Without finds there are no boxes, so the dice are never asked to pick from an empty
        // list.
        var boxes = finds.Length == 0 ? 0 : Campaigns.Raise(call, Campaigns.Work, Campaigns.WorkItems, request.get_item_count);
        // Lazy, so it may be enumerated only once: a second pass would roll the dice again. Groups
        // keep the order of first appearance, which puts the prepended coins at index 0.
        var goods = Enumerable.Range(0, boxes).Select(_ => call.Dice.Pick(finds)).Prepend(coins)
            .GroupBy(good => (good.type, good.option_id), (kind, equal) =>
                new ItemEventInfoObject { type = kind.type, option_id = kind.option_id, num = equal.Sum(good => good.num) });
        var before = call.Status.coin;
        var paid = Goods.Give(call, new() { item_event_info = [.. goods] }, "Part-time job");
        // Relies on the coins being first. If 50 are due but the purse goes only from 970 to 1000,
        // the entry says 30.
        paid.item_event_info![0].num = call.Status.coin - before;
        return paid;
    }

    /// <summary>
    /// A bit for each of the two. Only two different members of the troupe have something to say to each other.
    /// </summary>
    private static long Workers(Call call, long left, long right)
    {
        const int OfTheTroupe = 1;
        int[] members =
            [.. new[] { left, right }.Select(cardNo => Cards.Kind(call, Cards.FindActor(call, cardNo).card_id).chara_id)];
        // Counts characters, not cards, so two cards of the same character give 1 and are refused.
        if ((call.Master.m_chara ?? []).Count(row => row.chara_type == OfTheTroupe && members.Contains(row.chara_id)) != 2)
            throw new Refusal(enStatusCode.BadRequest, "A job takes two different members of the troupe.");
        // Character n takes bit n - 1: 1 and 3 give 1 | 4 = 5. Ids must lie between 1 and 64, as
        // the shift wraps beyond that.
        return 1L << (members[0] - 1) | 1L << (members[1] - 1);
    }
}
