using System.Globalization;
using K7.Server.Players;
using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Card;

using List = Api.Cardstorage.List;
using Lock = Api.Card.Lock;
using Move = Api.Cardstorage.Move;
using Sell = Api.Card.Sell;

/// <summary>Where cards lie: in the member list or in the storage, locked or not; and their sale.</summary>
internal static class StorageOperations
{
    private const int PutAway = 1, TakeOut = 2;
    private const int MostAtOnce = 20;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Lock.Request.Main, Lock.Response.Main>(CardLock, AnswerLock);
        handlers.Add<Sell.Request.Main, Sell.Response.Main>(CardSell, AnswerSell);
        handlers.Add<List.Request.Main, List.Response.Main>(CardstorageList, AnswerList);
        handlers.Add<Move.Request.Main, Move.Response.Main>(CardstorageMove, AnswerMove);
    }

    private static Lock.Response.Main AnswerLock(Call call, Lock.Request.Main request)
    {
        if (request.favorite_flag is not (0 or 1))
            throw new Refusal(enStatusCode.BadRequest);
        foreach (var cardNo in request.card_list ?? [])
        {
            var stored = Array.Find(call.Hidden.card_storage ?? [], card => card.card_no == cardNo);
            if (stored is not null)
                call.Hidden.card_storage_version++;
            (stored ?? Cards.Find(call, cardNo)).favorite_flag = request.favorite_flag;
        }
        return new() { hash = Version(call.Hidden) };
    }

    private static Sell.Response.Main AnswerSell(Call call, Sell.Request.Main request)
    {
        var hidden = call.Hidden;
        UCardObject[] sold =
        [
            .. Cards.Consume(call, 0, request.sell_card_list),
            .. Cards.Consume(call, 0, request.sell_card_storage_list, ref hidden.card_storage),
        ];
        if (sold.Length is 0 or > MostAtOnce)
            throw new Refusal(enStatusCode.BadRequest);
        Cards.CloseRanks(call);
        if (request.sell_card_storage_list is { Length: > 0 })
            hidden.card_storage_version++;
        var coins = sold.Sum(card => (long)CardGrowth.SalePrice(
            call.Rules.card, Cards.Kind(call, card.card_id).rarity, Cards.CharaOf(call, card.card_id), card.card_level));
        Goods.Give(call, new() { item_event_info = [new() { type = (int)ItemType.Coin, num = checked((int)coins) }] },
            "A goodbye");
        return new()
        {
            user = new() { card_storage_count = hidden.card_storage?.Length ?? 0 },
            hash = Version(hidden),
            out_card_list = [.. sold.Select(card => card.card_no)],
        };
    }

    private static List.Response.Main AnswerList(Call call, List.Request.Main request)
    {
        var version = Version(call.Hidden);
        return new() { hash = version, u_card_storage = request.hash == version ? null : call.Hidden.card_storage ?? [] };
    }

    private static Move.Response.Main AnswerMove(Call call, Move.Request.Main request)
    {
        var hidden = call.Hidden;
        var cards = request.move_card_list ?? [];
        if (cards.Length > MostAtOnce)
            throw new Refusal(enStatusCode.BadRequest);
        switch (request.move_type)
        {
            case PutAway:
                Carry(cards, ref call.User.u_card, ref hidden.card_storage, call.Rules.card_storage_count_max);
                if (cards.Any(cardNo => Cards.IsInDeck(call, cardNo)))
                    throw new Refusal(enStatusCode.Conflict, "A card stands in a deck.");
                Cards.CloseRanks(call);
                break;
            case TakeOut:
                Carry(cards, ref hidden.card_storage, ref call.User.u_card, call.Status.card_max);
                break;
            default:
                throw new Refusal(enStatusCode.BadRequest);
        }
        hidden.card_storage_version++;
        return new()
        {
            user = new() { card_storage_count = hidden.card_storage?.Length ?? 0 },
            hash = Version(hidden),
            in_card_list = request.move_type == TakeOut ? cards : [],
            out_card_list = request.move_type == PutAway ? cards : [],
        };
    }

    private static void Carry(long[] cards, ref UCardObject[]? from, ref UCardObject[]? to, int room)
    {
        UCardObject[] moved = [.. (from ?? []).Where(card => cards.Contains(card.card_no))];
        if (moved.Length == 0 || moved.Length != cards.Length)
            throw new Refusal(enStatusCode.BadRequest, "No such card.");
        from = [.. from!.Except(moved)];
        to = [.. (to ?? []).Concat(moved).OrderBy(card => card.card_no)];
        if (to.Length > room)
            throw new Refusal(enStatusCode.Conflict, "There is no room.");
    }

    private static string Version(HiddenState hidden) => hidden.card_storage_version.ToString(CultureInfo.InvariantCulture);
}
