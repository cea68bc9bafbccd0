using System.Globalization;
using static K7.Api.enApiType;

namespace K7.Server.Shop;

using Callback = Api.Offerwall.Callback;
using Get = Api.Offerwall.Get;
using List = Api.Offerwall.List.Response;
using Refresh = Api.Offerwall.Refresh.Response;
using Register = Api.Offerwall.Register;

/// <summary>Rewarded videos.</summary>
internal static class VideoOperations
{
    public static void AddTo(Handlers handlers)
    {
        handlers.Add(OfferwallList, call => new List.Main { offerwall_leave = Videos.Left(call) });
        handlers.Add<Register.Request.Main, Register.Response.Main>(OfferwallRegister, AnswerRegister);
        handlers.Add<Callback.Request.Main, Callback.Response.Main>(OfferwallCallback, AnswerCallback);
        handlers.Add<Get.Request.Main, Get.Response.Main>(OfferwallGet,
            (call, _) => new() { offerwall_leave = Videos.Left(call) });
        handlers.Add(OfferwallRefresh, call => new Refresh.Main
        {
            diamond_purchase = call.Status.diamond_purchase,
            diamond_free = call.Status.diamond_free,
        });
    }

    private static Register.Response.Main AnswerRegister(Call call, Register.Request.Main request)
    {
        if (!int.TryParse(request.place, NumberStyles.None, CultureInfo.InvariantCulture, out var place))
            throw new Refusal(enStatusCode.BadRequest);
        var pseudo = Videos.Announce(call, place, request.story_id);
        return new() { reg_id = pseudo, pseudo = pseudo };
    }

    private static Callback.Response.Main AnswerCallback(Call call, Callback.Request.Main request)
    {
        Videos.Pay(call, request.token);
        return new() { offerwall_leave = Videos.Left(call) };
    }
}
