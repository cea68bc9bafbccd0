using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using K7.Server.Events;
using K7.Server.Players;
using K7.Server.Rules;

namespace K7.Server.Shop;

using Offer = Api.Shopset.List.Response.Products.ProductsObject;

/// <summary>
/// Purchases with real money. The server is its own store too: it signs what was bought for a payload it has issued, and pays
/// once for each such receipt, however often it comes.
/// </summary>
internal static class Purchases
{
    /// <summary>
    /// Lets a player buy a pack or a set, and gives the payload for the store. It says all there is to know, so that a receipt is
    /// good however late it comes.
    /// </summary>
    public static string Allow(Call call, int productId, int boxId)
    {
        var order = $"{call.User.player_id}.{productId}.{boxId}.{RandomNumberGenerator.GetHexString(16, lowercase: true)}";
        return $"{order}.{call.Server.Vault.Sign(Allowed(order))}";
    }

    /// <summary>What the store hands over for a payment: the purchase data and their signature.</summary>
    public static (string Data, string Signature) Sell(ServerContext server, string payload, string platformProductId)
    {
        var data = JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["productId"] = platformProductId,
            ["developerPayload"] = payload,
            ["purchaseToken"] = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            ["purchaseTime"] = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture),
        });
        return (data, server.Vault.Sign(Signed(data)));
    }

    /// <summary>
    /// Credits what a receipt says was bought, unless that was done before. Gives the store's name for the purchase.
    /// </summary>
    public static string Credit(Call call, string? data, string? signature)
    {
        if (data is null || signature is null || !call.Server.Vault.IsSigned(Signed(data), signature))
            throw new Refusal(enStatusCode.InvalidReceipt);
        var receipt = JsonSerializer.Deserialize<Dictionary<string, string>>(data)!;
        var purchase = OrderOf(call, receipt["developerPayload"]);
        if (ProductName(call, purchase) != receipt["productId"])
            throw new Refusal(enStatusCode.InvalidReceipt);
        var name = purchase.purchase_token = receipt["purchaseToken"];
        if ((call.Hidden.purchases ?? []).Any(row => row.purchase_token == name))
            return name;

        if (Array.Find(call.Rules.shop_sets ?? [], row => row.box_id == purchase.box_id) is not { } set)
            CreditPack(call, Array.Find(call.Master.m_product!, pack => pack.product_id == purchase.product_id)!);
        else if (Left(call, set) != 0)
            CreditSet(call, set);
        else
        {
            CreditWorth(call, set);
            purchase.box_id = 0;
        }
        call.Hidden.purchases = [.. call.Hidden.purchases ?? [], purchase];
        return name;
    }

    /// <summary>The sets on offer to the player.</summary>
    public static Offer[] Sets(Call call)
    {
        var registered = ServerClock.Parse(call.User.in_date) ?? call.Now;
        return
        [
            .. from each in call.Rules.shop_sets ?? []
               let set = DatedTables.With(each, copy => (copy.op_date, copy.ed_date) =
                   (Seasons.Date(each.op_date, each.ed_date, call.Now), Seasons.Date(each.ed_date, each.ed_date, call.Now)))
               where !(ServerClock.Parse(set.op_date) > call.Now) && !(ServerClock.Parse(set.ed_date) <= call.Now)
               let forWhom = set.certification ?? new()
               where forWhom.rank_inside == 0 || call.Status.player_rank <= forWhom.rank_inside
               where forWhom.player_time_inside == 0 || call.Now <= registered.AddHours(forWhom.player_time_inside)
               let left = Left(call, set)
               select new Offer
               {
                   box_id = set.box_id, product_id = set.product_id, box_name = set.box_name, shelves_id = set.shelves_id,
                   op_date = set.op_date, ed_date = set.ed_date, box_img = set.box_img, sort = set.sort, price = set.price,
                   item_data = set.item_data, limit_max = set.limit_max, conditions_restrictions = set.conditions_restrictions,
                   certification = forWhom, body = set.body, left = left, enable = left == 0 ? 0 : 1,
                   next_buy_datetime = IsMonthly(call, set) ? ServerClock.Text(MonthOf(call).AddMonths(1)) : "",
                   // What can't be bought isn't on sale.
                   sale_flag = left == 0 ? 0 : set.sale_flag,
               },
        ];
    }

    /// <summary>How often the player may still buy a set; null for as often as they like.</summary>
    public static int? Left(Call call, Offer set) => set.limit_max == 0 ? null
        : Math.Max(0,
            set.limit_max - (call.Hidden.purchases ?? [])
                .Count(row => row.box_id == set.box_id && row.purchase_token is not null
                    && !(IsMonthly(call, set) && row.date?.StartsWith($"{call.Now:yyyy-MM}", StringComparison.Ordinal) == false)));

    private static bool IsMonthly(Call call, Offer set) => call.Rules.monthly_sets?.Contains(set.box_id) == true;

    private static DateTime MonthOf(Call call) => call.Now.Date.AddDays(1 - call.Now.Day);

    private static Purchase OrderOf(Call call, string payload)
    {
        if (payload.Split('.') is not [var player, var product, var box, _, var signature]
            || !call.Server.Vault.IsSigned(Allowed(payload[..payload.LastIndexOf('.')]), signature)
            || player != $"{call.User.player_id}")
            throw new Refusal(enStatusCode.InvalidReceipt);
        return new() { product_id = int.Parse(product), box_id = int.Parse(box), date = ServerClock.Text(call.Now) };
    }

    private static string? ProductName(Call call, Purchase purchase) => purchase.box_id != 0
        ? Array.Find(call.Rules.shop_sets ?? [], set => set.box_id == purchase.box_id)?.product_id
        : Array.Find(call.Master.m_product ?? [], pack => pack.product_id == purchase.product_id)?.platform_product_id;

    private static void CreditPack(Call call, MProductObject pack)
    {
        call.Status.diamond_purchase += pack.num;
        DiamondHistory.Bought(call, pack.num, pack.price);
        var user = call.User;
        var productId = (int)pack.product_id;
        Rows.Open(ref user.u_product, row => row.product_id, new() { product_id = productId }).get_count++;
        if (Array.Find(call.Master.m_product_bonus ?? [], row => row.product_id == pack.product_id) is not { } bonus)
            return;
        var count = Rows.Open(ref user.u_product_bonus, row => (row.product_id, row.product_bonus_id),
            new() { product_id = productId, product_bonus_id = (int)bonus.product_bonus_id });
        if (count.get_bonus_count >= bonus.max_bonus_count)
            return;
        count.get_bonus_count++;
        Deliver(call, Array.Find(call.Rules.product_bonuses ?? [], row => row.product_id == productId)?.reward?.item_event_info,
            "Purchase bonus", price: 0);
    }

    private static void CreditSet(Call call, Offer set) => Deliver(call,
        Array.ConvertAll(set.item_data ?? [],
            item => new ItemEventInfoObject { type = item.type, num = item.num, option_id = item.option_id }),
        set.box_name ?? "Shop set", set.price);

    // Diamonds are counted at once and written into the history; all else waits in the present box.
    private static void Deliver(Call call, ItemEventInfoObject[]? goods, string reason, float price)
    {
        var byKind = (goods ?? []).ToLookup(good => good.type == (int)ItemType.FreeDiamond);
        Goods.Give(call, new() { item_event_info = [.. byKind[true]] }, reason);
        Goods.Send(call, new() { item_event_info = [.. byKind[false]] }, reason, isKept: true);
        if (byKind[true].Sum(good => good.num) is > 0 and var diamonds)
            DiamondHistory.Bought(call, diamonds, price);
    }

    // Several checks can pass before the first receipt comes. Who paid for a set beyond its limit gets the money's worth in
    // diamonds, at the rate of the best pack.
    private static void CreditWorth(Call call, Offer set)
    {
        var num = (call.Master.m_product ?? []).Where(pack => pack.price > 0)
            .Select(pack => (int)Math.Ceiling((double)set.price * pack.num / pack.price)).Append(1).Max();
        call.Status.diamond_purchase += num;
        DiamondHistory.Bought(call, num, set.price);
    }

    private static string Allowed(string order) => "order\n" + order;

    private static string Signed(string data) => "store\n" + data;
}
