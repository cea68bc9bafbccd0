using K7.Server.Events;
using K7.Server.Rules;
using K7.Server.World;
using static K7.Api.enApiType;

namespace K7.Server.Shop;

using Cardmax = Api.Shop.Cardmax;
using Exp = Api.Shop.Exp;
using Lp = Api.Shop.Lp;
using Sp = Api.Shop.Sp;
using Support = Api.Shop.Support.Response;

/// <summary>What players buy with diamonds and items they have: stamina, experience, room for cards.</summary>
internal static class RecoveryOperations
{
    private const int ByItem = 1, ByDiamonds = 2;
    private const int FullLpPrice = 5, CardMaxStep = 5;
    private const int GivesLp = 1, GivesSp = 2, GivesExp = 3; // effects of items

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Lp.Request.Main, Lp.Response.Main>(ShopLp, AnswerLp);
        handlers.Add<Sp.Request.Main, Sp.Response.Main>(ShopSp, AnswerSp);
        handlers.Add<Exp.Request.Main, Exp.Response.Main>(ShopExp, AnswerExp);
        handlers.Add<Cardmax.Request.Main, Cardmax.Response.Main>(ShopCardmax, AnswerCardmax);
        handlers.Add(ShopSupport, AnswerSupport);
    }

    private static Lp.Response.Main AnswerLp(Call call, Lp.Request.Main request)
    {
        var max = Stamina.LpMax(call);
        if (call.Status.lp >= max)
            throw new Refusal(enStatusCode.UpperLimit);
        if (request.consume_type == ByDiamonds)
        {
            if (request.count != FullLpPrice)
                throw new Refusal(enStatusCode.BadRequest);
            Goods.PayDiamonds(call, FullLpPrice, DiamondUse.Lp);
            Stamina.AddLp(call, max);
        }
        else
            Stamina.AddLp(call, Items.LpOf(Use(call, request.consume_type, request.id, request.count, GivesLp), max));
        return new();
    }

    private static Sp.Response.Main AnswerSp(Call call, Sp.Request.Main request)
    {
        if (call.Status.sp >= Stamina.SpMax)
            throw new Refusal(enStatusCode.UpperLimit);
        if (request.consume_type == ByDiamonds)
        {
            if (request.count < 1 || request.count > Stamina.SpMax)
                throw new Refusal(enStatusCode.BadRequest);
            Goods.PayDiamonds(call, request.count, DiamondUse.Sp);
            Stamina.AddSp(call, request.count);
        }
        else
            Stamina.AddSp(call, Use(call, request.consume_type, request.id, request.count, GivesSp));
        return new();
    }

    private static Exp.Response.Main AnswerExp(Call call, Exp.Request.Main request)
    {
        var experience = Use(call, request.consume_type, request.id, request.count, GivesExp);
        var gain = Ranks.AddExperience(call, experience);
        return new()
        {
            event_point_achievement = EventPoints.AddExperience(call, experience),
            rank_up_flag = gain.Up ? 1 : 0,
            rank_up_event_info = new()
            {
                story_open_flag = gain.OpenedStory ? 1 : 0,
                program_open_flag = gain.OpenedProgram ? 1 : 0,
                spot_open_flag = gain.OpenedSpot ? 1 : 0,
                friend_open_flag = gain.OpenedFriends ? 1 : 0,
            },
            rank_up = gain.Rewards,
            loop_rank_up_flag = gain.Looped ? 1 : 0,
            rank_exp_story_open_flag = Stories.AsksForExperience(call) ? 1 : 0,
        };
    }

    private static Cardmax.Response.Main AnswerCardmax(Call call, Cardmax.Request.Main request)
    {
        var more = request.open_card_max_count;
        if (more < CardMaxStep || more % CardMaxStep != 0 || more > call.Rules.card_max_extension - call.Status.card_max)
            throw new Refusal(enStatusCode.BadRequest);
        Goods.PayDiamonds(call, more, DiamondUse.CardMax);
        call.Status.card_max += more;
        return new();
    }

    private static Support.Main AnswerSupport(Call call)
    {
        var entries = call.Hidden.diamonds ?? [];
        return new()
        {
            get_list =
            [
                .. from entry in entries
                   where entry.num > 0
                   select new Support.GetList.GetListObject { in_date = entry.date, price = entry.price, num = (uint)entry.num },
            ],
            consume_list =
            [
                .. from entry in entries
                   where entry.num < 0
                   select new Support.ConsumeList.ConsumeListObject
                   {
                       in_date = entry.date, consume_message_id = entry.text_id, option_name_id = entry.format_id,
                       num = (uint)-entry.num,
                   },
            ],
        };
    }

    // Uses items up and gives what they bring in all.
    private static int Use(Call call, int consumeType, int? itemId, int count, int effect)
    {
        if (consumeType != ByItem || count < 1 || itemId is not { } id
            || call.World.Item(id) is not { effect_value: > 0 and var value } item
            || item.effect_type != effect)
            throw new Refusal(enStatusCode.BadRequest);
        // What expired overnight was taken away before this request was looked at.
        var held = Array.Find(call.User.u_item ?? [], row => row.item_id == id);
        if (held is null ? item.limit_flag == 1 : ServerClock.Parse(held.consume_date) <= call.Now)
            throw new Refusal(enStatusCode.ConsumeLimit);
        Goods.PayItem(call, id, count);
        return checked(value * count);
    }
}
