using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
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
    private const int MostOpen = 20;

    /// <summary>Lets a player buy a pack or a set, and gives the payload for the store.</summary>
    public static string Allow(Call call, int productId, int boxId)
    {
        var purchase = new Purchase
        {
            token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            product_id = productId,
            box_id = boxId,
            date = ServerClock.Text(call.Now),
        };
        // Purchases never finished are forgotten in time; finished ones count towards limits.
        Purchase[] known = call.Hidden.purchases ?? [];
        Purchase[] open = [.. known.Where(row => row.purchase_token is null)];
        call.Hidden.purchases = [.. known.Except(open.SkipLast(MostOpen - 1)), purchase];
        return purchase.token;
    }

    /// <summary>What the store hands over for a payment: the purchase data and their signature.</summary>
    public static (string Data, string Signature) Sell(ServerContext server, string payload, string platformProductId)
    {
        string data = JsonSerializer.Serialize(new Dictionary<string, string>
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
        Dictionary<string, string> receipt = JsonSerializer.Deserialize<Dictionary<string, string>>(data)!;
        Purchase? purchase = Array.Find(call.Hidden.purchases ?? [], row => row.token == receipt["developerPayload"]);
        if (purchase is null || ProductName(call, purchase) != receipt["productId"])
            throw new Refusal(enStatusCode.InvalidReceipt);
        if (purchase.purchase_token is { } credited) return credited;

        purchase.purchase_token = receipt["purchaseToken"];
        purchase.date = ServerClock.Text(call.Now);
        if (purchase.box_id != 0) CreditSet(call, Array.Find(call.Rules.shop_sets!, set => set.box_id == purchase.box_id)!);
        else CreditPack(call, Array.Find(call.Master.m_product!, pack => pack.product_id == purchase.product_id)!);
        return purchase.purchase_token;
    }

    /// <summary>The sets on offer to the player.</summary>
    public static Offer[] Sets(Call call)
    {
        DateTime registered = ServerClock.Parse(call.User.in_date) ?? call.Now;
        return
        [
            .. from set in call.Rules.shop_sets ?? []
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
                   // Clients list no reduced set that can't be bought.
                   sale_flag = left == 0 ? 0 : set.sale_flag,
               },
        ];
    }

    /// <summary>How often the player may still buy a set; null for as often as they like.</summary>
    public static int? Left(Call call, Offer set) => set.limit_max == 0 ? null
        : Math.Max(0,
            set.limit_max - (call.Hidden.purchases ?? [])
                .Count(row => row.box_id == set.box_id && row.purchase_token is not null));

    private static string? ProductName(Call call, Purchase purchase) => purchase.box_id != 0
        ? Array.Find(call.Rules.shop_sets ?? [], set => set.box_id == purchase.box_id)?.product_id
        : Array.Find(call.Master.m_product ?? [], pack => pack.product_id == purchase.product_id)?.platform_product_id;

    private static void CreditPack(Call call, MProductObject pack)
    {
        call.Status.diamond_purchase += pack.num;
        DiamondHistory.Bought(call, pack.num, pack.price);
        UserObject user = call.User;
        int productId = (int)pack.product_id;
        Rows.Open(ref user.u_product, row => row.product_id, new() { product_id = productId }).get_count++;
        if (Array.Find(call.Master.m_product_bonus ?? [], row => row.product_id == pack.product_id) is not { } bonus) return;
        UProductBonusObject count = Rows.Open(ref user.u_product_bonus, row => (row.product_id, row.product_bonus_id),
            new() { product_id = productId, product_bonus_id = (int)bonus.product_bonus_id });
        if (count.get_bonus_count >= bonus.max_bonus_count) return;
        count.get_bonus_count++;
        Goods.Give(call, Array.Find(call.Rules.product_bonuses ?? [], row => row.product_id == productId)?.reward,
            "Purchase bonus");
    }

    private static void CreditSet(Call call, Offer set)
    {
        foreach (var item in set.item_data ?? [])
        {
            Goods.Give(call, new() { item_event_info = [new() { type = item.type, num = item.num, option_id = item.option_id }] },
                set.box_name ?? "Shop set");
        }
    }

    private static string Signed(string data) => "store\n" + data;
}
