using System.Globalization;
using K7.Server.Rules;

namespace K7.Server.Card;

using CardRules = Api.Info.Low.Response.Card;

/// <summary>
/// How cards grow and what that costs. Clients show the same numbers beforehand, so every sum is cut to whole numbers where
/// theirs are.
/// </summary>
internal static class Growth
{
    private const int SkillPointsALevel = 100, HighestSkillLevel = 10;
    private const int MemberCampaign = 1, SkillCampaign = 2;
    private const int ExpOthers = 4, SkillOthers = 5, SellOthers = 6; // character types of material cards

    /// <summary>A card about to be fed to another.</summary>
    /// <param name="Experience">What it has gathered itself; 0 for cards kept by count.</param>
    public readonly record struct Material(MCardObject Kind, uint Experience);

    public static int MaxLevel(Call call, MCardObject card, int ultimate)
    {
        CardRules.CardObject? rules = call.Rules.card;
        int level = At(rules?.param?.level_max, card.rarity);
        if (card.bloom != 0) level += At(rules?.bloom?.add_level, card.bloom);
        if (ultimate > 0 && card.rarity > 1) level += At(rules?.evolution_ultimate?.add_level, card.rarity);
        return level;
    }

    /// <summary>All the experience that a card of a rarity needs for a level.</summary>
    public static long TotalExperience(Call call, int rarity, int level)
    {
        CardRules.Param.LevelupExp.LevelupExpObject? curve = call.Rules.card?.param?.levelup_exp;
        long basis = At(curve?.basic_val, rarity), slope = At(curve?.level_coefficient, rarity);
        // The sum over the levels from 2 on, each of which costs basis + level × slope.
        return level < 2 ? 0 : (level - 1) * basis + slope * ((long)level * (level + 1) / 2 - 1);
    }

    /// <summary>Feeds cards to a card and gives the coins that costs.</summary>
    /// <param name="bonus">Multiplies the experience, for free.</param>
    public static long Feed(Call call, UCardObject card, IEnumerable<Material> materials, double bonus, double skillBonus)
    {
        MCardObject kind = Cards.Kind(call, card.card_id);
        CardRules.Selftraining.SelftrainingObject rules = call.Rules.card?.selftraining ?? new();
        long needed = TotalExperience(call, kind.rarity, MaxLevel(call, kind, card.ultimate));
        long room = Math.Max(0, needed - card.card_exp), gained = 0, coins = 0;
        double price = Number(rules.coin_coefficient?.coefficient), skillFactor = SkillFactor(call) * skillBonus;
        foreach (Material material in materials.OrderByDescending(material => SkillWeight(call, rules, material)))
        {
            double value = Value(call, rules, kind, material);
            long experience = (long)value, used = Math.Min(experience, room);
            // What goes beyond the highest level isn't charged, and later cards only cost their fixed share.
            double cost = room == 0 ? 0 : value * price - (experience - used) * price;
            coins += (long)MathF.Floor((float)(cost + card.card_level * FixedPrice(call, rules, material)));
            room -= used;
            gained += used;
            Practise(kind, card,
                (int)MathF.Floor((float)((11 - card.star_level) * SkillWeight(call, rules, material) * skillFactor)));
        }
        AddExperience(call, card, (long)(gained * bonus));
        return coins;
    }

    /// <summary>Gives a card experience, up to what its highest level needs.</summary>
    public static void AddExperience(Call call, UCardObject card, long experience)
    {
        MCardObject kind = Cards.Kind(call, card.card_id);
        int maxLevel = MaxLevel(call, kind, card.ultimate);
        card.card_exp = (uint)Math.Min(card.card_exp + experience,
            Math.Max(card.card_exp, TotalExperience(call, kind.rarity, maxLevel)));
        while (card.card_level < maxLevel && TotalExperience(call, kind.rarity, card.card_level + 1) <= card.card_exp)
            card.card_level++;
    }

    /// <summary>What a card sells for.</summary>
    public static int SalePrice(Call call, UCardObject card)
    {
        MCardObject kind = Cards.Kind(call, card.card_id);
        CardRules.Sales.SalesObject? prices = call.Rules.card?.sales;
        return TypeOf(call, kind) == SellOthers ? At(prices?.exclusive, kind.rarity)
            : At(prices?.basic_val, kind.rarity) + At(prices?.level_coefficient, kind.rarity) * card.card_level;
    }

    public static int At(Dictionary<int, int>? table, int key) => table?.GetValueOrDefault(key) ?? 0;

    public static int At(Dictionary<int, Dictionary<int, int>>? table, int key, int second) =>
        At(table?.GetValueOrDefault(key), second);

    /// <summary>A number that tables hold as text.</summary>
    public static double Number(string? text, double without = 0) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : without;

    private static void Practise(MCardObject kind, UCardObject card, int points)
    {
        if (kind.skill_star_id is null || card.star_level >= HighestSkillLevel) return;
        card.star_exp = Math.Min(card.star_exp + points, SkillPointsALevel * (HighestSkillLevel - 1));
        card.star_level = 1 + card.star_exp / SkillPointsALevel;
    }

    private static double Value(Call call, CardRules.Selftraining.SelftrainingObject rules, MCardObject card, Material material)
    {
        int rarity = material.Kind.rarity, value = At(rules.exp?.basic_val, rarity);
        if (TypeOf(call, material.Kind) == ExpOthers) value = At(rules.exp?.exclusive, rarity);
        else if (material.Experience > value)
        {
            double share = Number(rules.exp?.carry_exp_coefficient?.GetValueOrDefault(rarity));
            value = Math.Max(value, (int)MathF.Floor((float)(share * material.Experience)));
        }
        return material.Kind.attr_type == card.attr_type ? Number(rules.exp?.attr_bonus, 1) * value : value;
    }

    private static int FixedPrice(Call call, CardRules.Selftraining.SelftrainingObject rules, Material material) => At(
        TypeOf(call, material.Kind) is ExpOthers or SkillOthers ? rules.coin_coefficient?.exclusive
            : rules.coin_coefficient?.card,
        material.Kind.rarity);

    private static double SkillWeight(Call call, CardRules.Selftraining.SelftrainingObject rules, Material material) => At(
        TypeOf(call, material.Kind) == SkillOthers ? rules.skill_exp?.exclusive : rules.skill_exp?.rarity_coefficient,
        material.Kind.rarity);

    // The last campaign for members that bears this number, as clients have it.
    private static double SkillFactor(Call call) => Number((call.Master.m_campaign ?? []).LastOrDefault(campaign =>
        campaign.campaign_target == MemberCampaign && campaign.campaign_id == SkillCampaign)?.campaign_effect, 1);

    private static int TypeOf(Call call, MCardObject card) => call.World.Chara(card.chara_id)?.chara_type ?? 0;
}
