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

    /// <summary>Who held a scout's medal when it ended early, some time since their last day, may still use it.</summary>
    public static void Extend(Call call, int lastDay)
    {
        foreach (var scout in call.Master.m_scout ?? [])
        {
            if (ServerClock.Parse(scout.early_ed_date) is { } end && end < call.Now && Call.DayNumber(end) >= lastDay
                && (call.User.u_item ?? []).Any(item => item.item_id == scout.ticket_item_id1 && item.num > 0))
                Rows.Open(ref call.User.u_scout_extend, row => row.scout_id, new() { scout_id = scout.scout_id });
        }
    }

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
