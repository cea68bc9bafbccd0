using static K7.Api.enApiType;

namespace K7.Server.Shop;

using Androidcheck = Api.Shop.Androidcheck;
using Androidverify = Api.Shop.Androidverify;
using Check = Api.Shopset.Check;
using Ioscheck = Api.Shop.Ioscheck;
using Iosverify = Api.Shop.Iosverify;
using List = Api.Shopset.List.Response;
using SetAndroidverify = Api.Shopset.Androidverify;
using SetIosverify = Api.Shopset.Iosverify;

/// <summary>The real-money shop: what is on offer, the check before a purchase and the receipt after it.</summary>
internal static class PurchaseOperations
{
    private const int MostDiamonds = 99_999;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add(ShopsetList, call => new List.Main { products = Purchases.Sets(call) });
        handlers.Add<Androidcheck.Request.Main, Androidcheck.Response.Main>(ShopAndroidcheck,
            (call, request) => new() { token = AllowPack(call, request.product_id) });
        handlers.Add<Check.Request.Main, Check.Response.Main>(ShopsetCheck, AnswerSetCheck);
        handlers.Add<Androidverify.Request.Main, Androidverify.Response.Main>(ShopAndroidverify,
            (call, request) => new() { purchase_token = Purchases.Credit(call, request.purchase_data, request.signature) });
        handlers.Add<SetAndroidverify.Request.Main, SetAndroidverify.Response.Main>(ShopsetAndroidverify,
            (call, request) => new() { purchase_token = Purchases.Credit(call, request.purchase_data, request.signature) });

        // There is no store for the other platform, so nothing can be bought there.
        handlers.Add<Ioscheck.Request.Main>(ShopIoscheck, (_, _) => throw new Refusal(enStatusCode.PurchaseLimit));
        handlers.Add<Iosverify.Request.Main, Iosverify.Response.Main>(ShopIosverify,
            (_, _) => throw new Refusal(enStatusCode.InvalidReceipt));
        handlers.Add<SetIosverify.Request.Main, SetIosverify.Response.Main>(ShopsetIosverify,
            (_, _) => throw new Refusal(enStatusCode.InvalidReceipt));
    }

    private static string AllowPack(Call call, int productId)
    {
        var pack = Array.Find(call.Master.m_product ?? [], row => row.product_id == productId)
            ?? throw new Refusal(enStatusCode.BadRequest, "No such product.");
        if (call.Status.diamond_free + call.Status.diamond_purchase + pack.num > MostDiamonds)
            throw new Refusal(enStatusCode.PurchaseLimit);
        return Purchases.Allow(call, productId, 0);
    }

    private static Check.Response.Main AnswerSetCheck(Call call, Check.Request.Main request)
    {
        if (Array.Find(Purchases.Sets(call), set => set.box_id == request.box_id) is not { enable: 1 })
            throw new Refusal(enStatusCode.PurchaseLimit);
        var token = Purchases.Allow(call, 0, request.box_id);
        return new() { token = token, shop_unique = token };
    }
}
