using K7.Server.Events;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Scout;

using Change = Api.Scout.Change;
using Changelist = Api.Scout.Changelist;
using History = Api.Scout.History.Response;
using Play = Api.Scout.Play;

/// <summary>Draws cards and trades medals for them.</summary>
internal static class ScoutOperations
{
    private const int Premium = 1, Friend = 2, StartDash = 3, Compensation = 5, Choice = 6, Revival = 7, Decision = 10; // types
    private const int DiamondPurchase = 1, DiamondSingle = 2, DiamondContinuous = 3, Item = 4, FreeContinuous = 5, FreeSingle = 6;
    private const int Run = 10, LongestHistory = 100, StartDashDays = 7;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Play.Request.Main, Play.Response.Main>(ScoutPlay, AnswerPlay);
        handlers.Add<Changelist.Request.Main, Changelist.Response.Main>(ScoutChangelist,
            (call, request) =>
                new() { scout_card_id_list = Scouts.RuleOf(call, Find(call, request.scout_id).scout_id).choices ?? [] });
        handlers.Add<Change.Request.Main, Change.Response.Main>(ScoutChange, AnswerChange);
        handlers.Add(ScoutHistory, call => new History.Main { u_scout_history = call.User.u_scout_history ?? [] });
    }

    private static Play.Response.Main AnswerPlay(Call call, Play.Request.Main request)
    {
        var scout = Find(call, request.scout_id);
        var count = request.consume_type switch
        {
            DiamondContinuous or FreeContinuous => Run,
            DiamondPurchase => scout.scout_type == Premium ? 1 : Run,
            Item => scout.scout_type == Scouts.FreeMedal ? Run : 1,
            _ => 1,
        };
        Pay(call, scout, request.consume_type, count);
        var cards = Scouts.Draw(call, scout.scout_id, count);
        if (scout.scout_type == Decision && count == Run)
            cards = Decide(call, scout.scout_id, cards);
        var answer = new Play.Response.Main
        {
            scout = Give(call, scout, cards),
            u_scout_limited = call.User.u_scout_limited ?? [],
        };
        if (request.consume_type == DiamondPurchase && scout is { scout_type: StartDash or Choice, ticket_item_id1: { } medal })
        {
            answer.ticket = Goods.Give(call, new()
            {
                item_event_info = [new() { type = (int)ItemType.OthersItem, num = 1, option_id = medal }],
            }, "Tryout bonus");
        }
        ItemEventInfoObject[] bonus =
            [.. Bonus(scout, request.consume_type)?.item_event_info ?? [], .. Points(call, scout, count)];
        if (bonus.Length > 0)
            answer.bonus = Goods.Give(call, new() { item_event_info = bonus }, "Tryout bonus");
        return answer;
    }

    // What the screens announce for each way to pay.
    private static ItemEventInfoRootObject? Bonus(MScoutObject scout, int consumeType) => consumeType switch
    {
        DiamondSingle or FreeSingle => scout.bonus_once,
        DiamondContinuous or FreeContinuous => scout.bonus_continuously,
        DiamondPurchase when scout.scout_type == Compensation => scout.bonus_once,
        _ => null,
    };

    // Not part of the scout's own bonus, whose first entry clients take for an item.
    private static IEnumerable<ItemEventInfoObject> Points(Call call, MScoutObject scout, int count)
    {
        var points = Scouts.RuleOf(call, scout.scout_id).event_points * count;
        if (points > 0 && EventRuns.Find(call, EventKind.Vote) is { event_ed_flag: 0 })
            yield return new() { type = (int)ItemType.VotePoint, num = points };
        if (points > 0 && EventRuns.Find(call, EventKind.Anniversary) is { event_ed_flag: 0 })
            yield return new() { type = (int)ItemType.TrackPoint, num = points };
    }

    private static Change.Response.Main AnswerChange(Call call, Change.Request.Main request)
    {
        var scout = Find(call, request.scout_id);
        if (Scouts.RuleOf(call, scout.scout_id).choices?.Contains(request.card_id) != true)
            throw new Refusal(enStatusCode.BadRequest);
        var card = Cards.Kind(call, request.card_id);
        // A revival has a medal for each rarity and gives each card once; the others trade once in all.
        var revival = scout.scout_type == Revival;
        (var item, var num) = (revival ? card.rarity : 2) switch
        {
            2 => (scout.ticket_item_id1, scout.ticket_consume_num1),
            3 => (scout.ticket_item_id2, scout.ticket_consume_num2),
            4 => (scout.ticket_item_id3, scout.ticket_consume_num3),
            _ => (null, null),
        };
        if (item is null || item != request.item_id)
            throw new Refusal(enStatusCode.NotEnoughItem);
        Limit(call, scout.scout_id, revival ? Scouts.RevivalTrade : Scouts.Trade, revival ? card.card_id : null);
        Goods.PayItem(call, item.Value, num ?? 1);
        return new() { scout = Give(call, scout, [card]), u_scout_limited = call.User.u_scout_limited ?? [] };
    }

    private static MScoutObject Find(Call call, int scoutId)
    {
        if (!(call.World.Master.m_scout ?? []).Any(row => row.scout_id == scoutId))
            throw new Refusal(enStatusCode.BadRequest, "No such scout.");
        var scout = Array.Find(call.Master.m_scout!, row => row.scout_id == scoutId) ?? throw new Refusal(enStatusCode.Closed);
        var extended = (call.User.u_scout_extend ?? []).Any(row => row.scout_id == scoutId);
        var isLate = scout.scout_type == StartDash
            && ServerClock.Parse(call.User.in_date) is { } registered && (call.Now - registered.Date).Days > StartDashDays;
        if (isLate || ServerClock.Parse(scout.early_ed_date) < call.Now && !extended)
            throw new Refusal(enStatusCode.Closed);
        return scout;
    }

    private static void Pay(Call call, MScoutObject scout, int consumeType, int count)
    {
        switch (consumeType)
        {
            case DiamondPurchase when scout.purchase_consume is { } price:
                Limit(call, scout.scout_id, count == 1 ? Scouts.PurchaseSingle : Scouts.PurchaseContinuous, null);
                Goods.PayDiamonds(call, price, DiamondUse.Scout, scout.scout_name_id, onlyBought: true);
                break;
            case DiamondSingle when scout.consume_once is { } price:
                PayDiamonds(call, scout, price);
                break;
            case DiamondContinuous when scout.consume_continuously is { } price:
                PayDiamonds(call, scout, price);
                break;
            case Item when scout.ticket_item_id1 is { } ticket:
                if (scout.scout_type == Scouts.FreeMedal)
                    Limit(call, scout.scout_id, Scouts.PurchaseContinuous, null);
                Goods.PayItem(call, ticket, scout.ticket_consume_num1 ?? 1);
                break;
            case FreeContinuous or FreeSingle when Array.Find(call.Master.m_scout_free ?? [],
                row => row.scout_id == scout.scout_id && row.consume_type == consumeType) is { } free:
                if (Used(call, scout.scout_id, Scouts.Free) >= free.max_count)
                    throw new Refusal(enStatusCode.NotEnoughItem);
                Note(call, scout.scout_id, Scouts.Free, null);
                break;
            default:
                throw new Refusal(enStatusCode.BadRequest, "The scout isn't paid like this.");
        }
    }

    private static void PayDiamonds(Call call, MScoutObject scout, int price)
    {
        if (price == 0)
            TakeTutorialDraw(call);
        else if (scout.scout_type == Friend)
            Goods.PayFriendPoints(call, price);
        else
            Goods.PayDiamonds(call, price, DiamondUse.Scout, scout.scout_name_id);
    }

    // The only draw without a price is the tutorial's. It moves the player a step on, so there is no second one.
    private static void TakeTutorialDraw(Call call)
    {
        if (call.User is not { main_tutorial_clear_flag: 0, main_tutorial_id: Tutorial.AtScout })
            throw new Refusal(enStatusCode.Closed, "The tutorial is not at its draw.");
        Tutorial.Reach(call, Tutorial.Scouted);
    }

    private static ItemEventInfoRootObject Give(Call call, MScoutObject scout, MCardObject[] cards)
    {
        var now = ServerClock.Text(call.Now);
        call.User.u_scout_history =
        [
            .. cards.Select(card => new UScoutHistoryObject
            {
                scout_id = scout.scout_id, scout_name_id = scout.scout_name_id, card_id = card.card_id, in_date = now,
            }),
            .. (call.User.u_scout_history ?? []).Take(LongestHistory - cards.Length),
        ];
        Missions.Count(call, Deed.Scout, cards.Length);
        if (scout.scout_type == Friend)
            Missions.Count(call, Deed.FriendScout, cards.Length);
        return Goods.Give(call, new()
        {
            item_event_info = [.. cards
                .Select(card => new ItemEventInfoObject { type = (int)ItemType.Card, num = 1, option_id = card.card_id })],
        }, "Tryout");
    }

    // A decision scout counts rounds of ten, and some of them end with a certain card.
    private static MCardObject[] Decide(Call call, int scoutId, MCardObject[] cards)
    {
        var round = ++Rows.Open(ref call.User.u_scout_decision, row => row.scout_id, new() { scout_id = scoutId }).decision_count;
        return Array.Find(call.Master.m_scout_decision ?? [], row => row.scout_id == scoutId && row.decision_count == round)
            is { } promise ? [.. cards[1..], Cards.Kind(call, promise.card_id)] : cards;
    }

    private static void Limit(Call call, int scoutId, int period, int? cardId)
    {
        if (Scouts.RuleOf(call, scoutId).repeatable_flag == 1)
            return;
        if ((call.User.u_scout_limited ?? []).Any(row =>
            row.scout_id == scoutId && row.limited_period_type == period && row.option_id == cardId))
            throw new Refusal(enStatusCode.NotEnoughItem, "The draw is used up.");
        Note(call, scoutId, period, cardId);
    }

    private static int Used(Call call, int scoutId, int period) =>
        (call.User.u_scout_limited ?? []).Count(row => row.scout_id == scoutId && row.limited_period_type == period);

    private static void Note(Call call, int scoutId, int period, int? cardId) => call.User.u_scout_limited =
    [
        .. call.User.u_scout_limited ?? [],
        new UScoutLimitedObject
        {
            scout_id = scoutId, limited_period_type = period, scout_date = ServerClock.Text(call.Now), option_id = cardId,
        },
    ];
}
