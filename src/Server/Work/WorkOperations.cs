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
        if (request.card_no_1 == request.card_no_2) throw new Refusal(enStatusCode.BadRequest, "A card can't work with itself.");
        UDeckWorkspotObject pair = Rows.Open(ref call.User.u_deck_workspot, row => row.deck_no,
            new() { deck_no = 1, deck_name = "1" });
        pair.card_no_1 = Cards.Find(call, request.card_no_1).card_no;
        pair.card_no_2 = Cards.Find(call, request.card_no_2).card_no;
        return new() { u_deck_workspot = call.User.u_deck_workspot };
    }

    private static Start.Response.Main AnswerStart(Call call, Start.Request.Main request)
    {
        UWorkspotObject spot = Array.Find(call.User.u_workspot ?? [],
            row => row.workarea_id == request.workarea_id && row.workspot_id == request.workspot_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "The spot isn't open.");
        if (ServerClock.Parse(spot.limited_date) > call.Now) throw new Refusal(enStatusCode.InPreparation);
        call.Hidden.work = new WorkRun
        {
            hash = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            workarea_id = spot.workarea_id,
            workspot_id = spot.workspot_id,
            start = call.Hidden.status_time,
        };
        Tutorial.Reach(call, Tutorial.AtWork);
        return new() { hash = call.Hidden.work.hash };
    }

    private static End.Response.Main AnswerEnd(Call call, End.Request.Main request)
    {
        WorldRules rules = call.Rules;
        if (call.Hidden.work is not { } run || run.hash != request.hash
            || run.workarea_id != request.workarea_id || run.workspot_id != request.workspot_id
            || call.Hidden.status_time - run.start < rules.work_seconds
            || request.get_coin < 0 || request.get_coin > rules.work_coin_max
            || request.get_item_count < 0 || request.get_item_count > rules.work_item_max)
        {
            call.Discard();
            return new() { injustice_flag = 1 };
        }
        call.Hidden.work = null;
        MWorkspotObject kind = Array.Find(call.Master.m_workspot ?? [],
            row => row.workarea_id == run.workarea_id && row.workspot_id == run.workspot_id)!;
        int coins = Campaigns.Raise(call, Campaigns.Work, Campaigns.WorkCoins, request.get_coin);
        ItemEventInfoObject[] finds = kind.random_reward_item?.item_event_info ?? [];
        var answer = new End.Response.Main
        {
            work_clear = Goods.Give(call, new()
            {
                item_event_info =
                [
                    new() { type = (int)ItemType.Coin, num = coins },
                    .. Enumerable.Range(0, finds.Length == 0 ? 0 : request.get_item_count).Select(_ => call.Dice.Pick(finds)),
                ],
            }, "Part-time job"),
        };

        UWorkspotCharaObject workers = Rows.Open(ref call.User.u_workspot_chara, row => (row.workarea_id, row.workspot_id),
            new() { workarea_id = run.workarea_id, workspot_id = run.workspot_id });
        if (workers.workspot_chara_bit == 0) answer.work_first_clear = Goods.Give(call, rules.work_first_clear, "First job");
        foreach (UDeckWorkspotObject pair in call.User.u_deck_workspot ?? [])
            workers.workspot_chara_bit |= BitOf(call, pair.card_no_1) | BitOf(call, pair.card_no_2);
        answer.u_workspot_chara = call.User.u_workspot_chara;

        UWorkspotObject spot = Array.Find(call.User.u_workspot!,
            row => row.workarea_id == run.workarea_id && row.workspot_id == run.workspot_id)!;
        spot.new_flag = 0;
        spot.limited_date = ServerClock.Text(call.Now.AddMinutes(kind.standby_time));
        call.Status.play_work_count++;
        Missions.Count(call, Deed.Work);
        Tutorial.Reach(call, Tutorial.WorkOver);
        return answer;
    }

    private static long BitOf(Call call, long cardNo) =>
        Array.Find(call.User.u_card ?? [], card => card.card_no == cardNo) is { } card
            ? 1L << (Cards.Kind(call, card.card_id).chara_id - 1) : 0;
}
