using K7.Server.Rules;

namespace K7.Server.Events;

using Draw = Api.Scout.Dudiduv;

/// <summary>Draws from the prize boxes of an etude. They stay open for as long as the event can be visited.</summary>
internal static class PrizeBoxOperations
{
    private const int One = 1, Several = 2;

    public static void AddTo(Handlers handlers) =>
        handlers.Add<Draw.Request.Main, Draw.Response.Main>(enApiType.ScoutDudiduv, AnswerDraw);

    private static Draw.Response.Main AnswerDraw(Call call, Draw.Request.Main request)
    {
        (var eventId, var type) = (request.event_id, request.dudiduv_type);
        var kind =
            Array.Find(call.Master.m_event_dudiduv ?? [], row => (row.event_id, row.dudiduv_type) == (eventId, type))
            ?? throw new Refusal(enStatusCode.BadRequest, "No such box.");
        if (request.consume_type is not (One or Several))
            throw new Refusal(enStatusCode.BadRequest, "No such draw.");
        if (!call.Events.IsOpen(eventId))
            throw new Refusal(enStatusCode.Closed);
        if (PrizeBoxes.TypeOf(call.User.u_event_dudiduv, eventId, (type - 1) % PrizeBoxes.Colours + 1) != type)
            throw new Refusal(enStatusCode.NotEnoughItem, "Another box stands there now.");

        var box = BoxOf(call, eventId, type);
        var purse = EventPoints.RowOf(call, eventId);
        var points = purse.remaining_event_point ?? 0;
        List<MEventDudiduvSheetObject> copies = [.. CopiesLeft(call, box)];
        (var count, var price) = request.consume_type == One
            ? (1, PrizeBoxes.PriceOfOne(kind, box.loop_count))
            : (PrizeBoxes.Several(kind, box.loop_count, points, copies.Count),
                PrizeBoxes.PriceOfSeveral(kind, box.loop_count, points, copies.Count));
        if (count > copies.Count || price > points)
            throw new Refusal(enStatusCode.NotEnoughItem);
        purse.remaining_event_point = points - price;

        List<ItemEventInfoObject> drawn = [];
        while (drawn.Count < count)
        {
            var place = call.Dice.Next(copies.Count);
            drawn.Add(Take(call, copies[place]));
            copies.RemoveAt(place);
        }
        if (copies.Count == 0)
            Complete(call, box);
        return new() { dudiduv = new() { item_event_info = [.. drawn] }, complete_flag = copies.Count == 0 ? 1 : 0 };
    }

    private static UEventDudiduvObject BoxOf(Call call, int eventId, int type) => Rows.Open(ref call.User.u_event_dudiduv,
        row => (row.event_id, row.dudiduv_type), new() { event_id = eventId, dudiduv_type = type, loop_count = 1 });

    /// <summary>Each prize as often as it is still in the box.</summary>
    private static IEnumerable<MEventDudiduvSheetObject> CopiesLeft(Call call, UEventDudiduvObject box) =>
        from prize in call.Master.m_event_dudiduv_sheet ?? []
        where (prize.event_id, prize.dudiduv_type) == (box.event_id, box.dudiduv_type)
        let taken = Array.Find(call.User.u_event_dudiduv_sheet ?? [],
            row => KeyOf(row) == (prize.event_id, prize.dudiduv_type, prize.dudiduv_id))?.count ?? 0
        from copy in Enumerable.Repeat(prize, Math.Max(0, prize.max_count - taken))
        select copy;

    private static ItemEventInfoObject Take(Call call, MEventDudiduvSheetObject prize)
    {
        Rows.Open(ref call.User.u_event_dudiduv_sheet, KeyOf,
            new() { event_id = prize.event_id, dudiduv_type = prize.dudiduv_type, dudiduv_id = prize.dudiduv_id }).count++;
        var good = prize.reward!.item_event_info![0];
        var isNew = IsNew(call.User, good);
        Goods.Send(call, prize.reward, "From a prize box");
        return DatedTables.With(good, copy => copy.new_flag = isNew ? 1 : 0);
    }

    /// <summary>A card that the player has never had, and that doesn't wait among the presents.</summary>
    private static bool IsNew(UserObject user, ItemEventInfoObject good) => good.type == (int)ItemType.Card
        && user.u_box?.Any(present => (present.type, present.option_id) == (good.type, good.option_id)) != true
        && user.u_card_album?.Any(card => card.card_id == good.option_id) != true
        && user.u_card_material?.Any(card => card.card_id == good.option_id) != true;

    /// <summary>With the last of three boxes the second set comes, and after that it is filled again and again.</summary>
    private static void Complete(Call call, UEventDudiduvObject box)
    {
        box.complete_flag = 1;
        int first = box.dudiduv_type > PrizeBoxes.Colours ? PrizeBoxes.Colours + 1 : 1, eventId = box.event_id;
        if (!Enumerable.Range(first, PrizeBoxes.Colours)
            .All(type => PrizeBoxes.IsEmptied(call.User.u_event_dudiduv, eventId, type)))
            return;
        foreach (var type in Enumerable.Range(PrizeBoxes.Colours + 1, PrizeBoxes.Colours))
        {
            var next = BoxOf(call, eventId, type);
            (next.loop_count, next.complete_flag) = (next.loop_count + next.complete_flag, 0);
        }
        call.User.u_event_dudiduv_sheet =
            [.. call.User.u_event_dudiduv_sheet!.Where(row => row.event_id != eventId || row.dudiduv_type <= PrizeBoxes.Colours)];
    }

    private static (int, int, int) KeyOf(UEventDudiduvSheetObject row) => (row.event_id, row.dudiduv_type, row.dudiduv_id);
}
