using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Box;

using Get = Api.Box.Get;
using History = Api.Box.History.Response;
using List = Api.Box.List.Response;

/// <summary>The present box.</summary>
internal static class BoxOperations
{
    private const int MostAtOnce = 100, LongestHistory = 500;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add(BoxList, AnswerList);
        handlers.Add<Get.Request.Main, Get.Response.Main>(BoxGet, AnswerGet);
        handlers.Add(BoxHistory, call => new History.Main { u_box_history = call.User.u_box_history ?? [] });
    }

    private static List.Main AnswerList(Call call)
    {
        var expired = TakeExpired(call);
        var box = call.User.u_box ?? [];
        var actors = box.Where(IsActor).Sum(present => present.num);
        var answer = new List.Main
        {
            // Clients take the first hundred at once. What has no room, such as many actors, mustn't keep the others from it.
            u_box =
            [
                .. box.OrderBy(present => Goods.Room(call, Good(present)) < (IsActor(present) ? actors : 1))
                    .ThenByDescending(present => present.box_no).Select(present => Show(call, present)),
            ],
            expired_list = [.. expired.Select(Entry)],
        };
        // Once listed, a present is no longer new.
        foreach (var present in box)
            present.new_flag = 0;
        return answer;
    }

    /// <summary>A present as its row has it. A card that only a newer world knows has no name here, so the row says why it stays.</summary>
    private static UBoxObject Show(Call call, UBoxObject present)
    {
        var row = Copy(present);
        if (IsActor(present) && call.World.Card(present.option_id ?? 0) is null)
            row.message = "Waits for a newer version of the game";
        return row;
    }

    private static bool IsActor(UBoxObject present) => present.type == (int)ItemType.Card;

    private static Get.Response.Main AnswerGet(Call call, Get.Request.Main request)
    {
        var wanted = request.box_no_list ?? [];
        if (wanted.Length > MostAtOnce)
            throw new Refusal(enStatusCode.BadRequest, "Too many presents at once.");
        var expired = TakeExpired(call);
        var taken = new List<BoxItemListObject>();
        var left = new List<BoxItemListObject>();
        foreach (var boxNo in wanted.Distinct())
        {
            // A present that isn't there any more was taken or has expired.
            if (Array.Find(call.User.u_box ?? [], row => row.box_no == boxNo) is not { } present)
                continue;
            var good = Good(present);
            if (Goods.Room(call, good) is var room && room < good.num)
            {
                // Of many cards in one present, those come that find room; they might never do so all at once. They go as a present
                // of their own, and the others keep their place.
                good.num = good.type == (int)ItemType.Card ? room : 0;
                present.num -= good.num;
                left.Add(Entry(present));
                if (good.num == 0)
                    continue;
                present = Copy(present);
                (present.box_no, present.num) = (++call.Hidden.last_box_no, good.num);
            }
            Goods.Hold(call, good);
            taken.Add(Entry(present));
            call.User.u_box = [.. call.User.u_box!.Where(row => row != present)];
            call.User.u_box_history =
            [
                new UBoxHistoryObject
                {
                    type = present.type, num = present.num, option_id = present.option_id, message = present.message,
                    in_date = ServerClock.Text(call.Now),
                },
                .. (call.User.u_box_history ?? []).Take(LongestHistory - 1),
            ];
        }
        Presents.Count(call);
        return new() { get_list = [.. taken], failure_list = [.. left], expired_list = [.. expired.Select(Entry)] };
    }

    private static ItemEventInfoObject Good(UBoxObject present) =>
        new() { type = present.type, num = present.num, option_id = present.option_id };

    private static UBoxObject[] TakeExpired(Call call)
    {
        var box = call.User.u_box ?? [];
        UBoxObject[] expired = [.. box.Where(present => Presents.IsTooLate(call, present))];
        if (expired.Length == 0)
            return expired;
        call.User.u_box = [.. box.Except(expired)];
        Presents.Count(call);
        return expired;
    }

    private static BoxItemListObject Entry(UBoxObject present) => new()
    {
        box_no = present.box_no,
        type = present.type,
        num = present.num,
        option_id = present.option_id,
    };

    private static UBoxObject Copy(UBoxObject present) => new()
    {
        box_no = present.box_no,
        type = present.type,
        num = present.num,
        option_id = present.option_id,
        message = present.message,
        new_flag = present.new_flag,
        in_date = present.in_date,
        limit_date = present.limit_date,
    };
}
