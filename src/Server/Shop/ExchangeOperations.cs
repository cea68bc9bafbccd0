using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Shop;

using Change = Api.Exchange.Change;

/// <summary>The exchange shop.</summary>
internal static class ExchangeOperations
{
    public static void AddTo(Handlers handlers) =>
        handlers.Add<Change.Request.Main, Change.Response.Main>(ExchangeChange, AnswerChange);

    /// <summary>Some offers can be taken again every month.</summary>
    public static void BeginMonth(Call call) => call.User.u_exchange = [.. (call.User.u_exchange ?? []).Where(row =>
        Array.Find(call.Master.m_exchange ?? [], offer => offer.exchange_id == row.exchange_id) is { monthly_reset_flag: 0 })];

    private static Change.Response.Main AnswerChange(Call call, Change.Request.Main request)
    {
        var offer = Array.Find(call.Master.m_exchange ?? [], row => row.exchange_id == request.exchange_id)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such offer.");
        if (!(ServerClock.Parse(offer.ed_date) > call.Now))
            throw new Refusal(enStatusCode.Closed);
        var count = Rows.Open(ref call.User.u_exchange, row => row.exchange_id,
            new() { exchange_id = offer.exchange_id });
        if (request.count < 1 || offer.max_count > 0 && request.count > offer.max_count - count.get_count)
            throw new Refusal(enStatusCode.BadRequest, "The offer can't be taken so often.");
        count.get_count += request.count;
        Goods.Pay(call, offer.from, request.count);
        if (offer.to?.item_event_info is not [{ type: (int)ItemType.Card } card])
            return new() { exchange_reward = Goods.Give(call, offer.to, "Exchange", request.count) };

        // The client says of every card that it waits in the present box.
        ItemEventInfoObject cards =
            new() { type = card.type, option_id = card.option_id, num = checked(card.num * request.count) };
        return new() { exchange_reward = Goods.Send(call, new() { item_event_info = [cards] }, "Exchange") };
    }
}
