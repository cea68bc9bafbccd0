using K7.Server.Events;
using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>Drawing cards, and which limited draws a player has used up.</summary>
internal static class Scouts
{
    /// <summary>What a row of u_scout_limited says is used up.</summary>
    public const int PurchaseSingle = 1, PurchaseContinuous = 2, Trade = 3, RevivalTrade = 5, Free = 6;

    public const int FreeMedal = 9; // scout type

    /// <summary>Draws that come back every day are dropped from the player's list; the others stay used.</summary>
    public static UScoutLimitedObject[] KeepOverNight(Call call) =>
        [.. (call.User.u_scout_limited ?? []).Where(row => row.limited_period_type is not (PurchaseSingle or Free))];

    /// <summary>
    /// What has ended or come again since the player's last day. Who held a scout's medal at its early end may still use it;
    /// after the last day it is taken back at the price for which the exchange gives it.
    /// </summary>
    public static void End(Call call, int lastDay)
    {
        foreach (var each in call.World.Master.m_scout ?? [])
        {
            Renew(call, each);
            var medals = Array.Find(call.User.u_item ?? [], item => item.item_id == each.ticket_item_id1)?.num ?? 0;
            if (medals > 0 && HasPassed(each.early_ed_date))
                Rows.Open(ref call.User.u_scout_extend, row => row.scout_id, new() { scout_id = each.scout_id });
            if (!HasPassed(each.ed_date))
                continue;
            call.User.u_scout_extend = Array.FindAll(call.User.u_scout_extend ?? [], row => row.scout_id != each.scout_id);
            if (medals > 0)
                TakeBack(call, each.ticket_item_id1!.Value, medals);

            bool HasPassed(string? date) => ServerClock.Parse(Seasons.Date(date, each.ed_date, call.Now)) is { } end
                && end < call.Now && Call.DayNumber(end) >= lastDay;
        }
    }

    /// <summary>What was used up when a yearly tryout last came is there again, and so is the offer of its medal.</summary>
    private static void Renew(Call call, MScoutObject scout)
    {
        var season = Season(call.Now);
        var used = call.User.u_scout_limited ?? [];
        call.User.u_scout_limited = Array.FindAll(used,
            row => row.scout_id != scout.scout_id || Season(ServerClock.Parse(row.scout_date) ?? call.Now) == season);
        if (call.User.u_scout_limited.Length < used.Length && OfferOf(call, scout.ticket_item_id1) is { } offer)
            call.User.u_exchange = Array.FindAll(call.User.u_exchange ?? [], row => row.exchange_id != offer.exchange_id);

        string? Season(DateTime day) => Seasons.Date(scout.ed_date, scout.ed_date, day);
    }

    private static void TakeBack(Call call, int medal, int num)
    {
        var offer = OfferOf(call, medal);
        if (offer?.from?.item_event_info is not [{ option_id: { } letter } price])
            return;
        Goods.PayItem(call, medal, num);
        // What was given back can be bought again.
        if (Array.Find(call.User.u_exchange ?? [], row => row.exchange_id == offer.exchange_id) is { } bought)
            bought.get_count = Math.Max(0, bought.get_count - num);
        var letters = new ItemEventInfoObject { type = price.type, option_id = letter, num = checked(price.num * num) };
        Presents.Put(call, letters, "For medals whose tryout is over");
        Notices.Of(call).change_item =
        [
            .. Notices.Of(call).change_item ?? [],
            new() { change_type = 1, item_id = medal, change_item_id = letter, num = (uint)letters.num },
        ];
    }

    private static MExchangeObject? OfferOf(Call call, int? medal) => Array.Find(call.Master.m_exchange ?? [],
        row => row.to?.item_event_info is [{ num: 1, type: (int)ItemType.OthersItem } one] && one.option_id == medal);

    public static ScoutRule RuleOf(Call call, int scoutId) =>
        Array.Find(call.Rules.scouts ?? [], rule => rule.scout_id == 0 || rule.scout_id == scoutId) ?? new();

    /// <summary>Cards drawn at random, as the scout's rule weighs them.</summary>
    public static MCardObject[] Draw(Call call, int scoutId, int count)
    {
        var rule = RuleOf(call, scoutId);
        var cards = rule.cards is { } cardIds
            ? cardIds.Select(cardId => Cards.Kind(call, cardId))
            : (call.Master.m_card ?? []).Where(card => card.bloom == 0 && !Cards.IsMaterial(call, card));
        var pool = cards.ToLookup(card => card.rarity);
        (int Rarity, int Weight)[] rates = [.. (rule.rates ?? new() { [1] = 60, [2] = 30, [3] = 8, [4] = 2 })
            .Where(rate => pool.Contains(rate.Key)).Select(rate => (rate.Key, rate.Value))];
        if (rates.Length == 0)
            throw new InvalidOperationException($"Scout {scoutId} has no cards.");
        var drawn = new MCardObject[count];
        for (var i = 0; i < count; i++)
        {
            // The last card of a run may be promised to be a better one.
            var isBetter = count > 1 && i == count - 1 && rates.Any(rate => rate.Rarity >= rule.last_rarity);
            var rarity = call.Dice.Pick(rates, rate => isBetter && rate.Rarity < rule.last_rarity ? 0 : rate.Weight).Rarity;
            MCardObject[] left = rule.distinct_flag == 1 ? [.. pool[rarity].Except(drawn)] : [];
            drawn[i] = call.Dice.Pick(left is [] ? [.. pool[rarity]] : left,
                card => rule.featured?.Contains(card.card_id) == true ? rule.featured_rate : 1);
        }
        return drawn;
    }
}
