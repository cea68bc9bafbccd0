using static K7.Rules.Tables;

namespace K7.Rules;

/// <summary>What feeding cards to a card comes to: the preview on the screen, and what the server then does.</summary>
/// <param name="Materials">In the order in which they are used up.</param>
/// <param name="Gain">The experience that the card takes of them.</param>
/// <param name="Level">The card's level afterwards; its experience and its lead skill's follow.</param>
public sealed record LevelUp(
    IReadOnlyList<LevelUpMaterial> Materials, int Coins, uint Gain, int Level, uint Exp, int StarLevel, int StarExp)
{
    public const int MostMaterials = 20, StarExpALevel = 100;

    /// <param name="starMax">The last level of the card's lead skill; 0 when it has none.</param>
    /// <param name="skillFactor">What a campaign multiplies the lead skill's gain by.</param>
    /// <param name="isGreat">Whether it succeeds greatly, which costs no more; nothing for a preview.</param>
    public static LevelUp Of(GrowthRules? rules, MCardObject kind, UCardObject card, IEnumerable<LevelUpMaterial> materials,
        int starMax, double skillFactor = 1, bool? isGreat = null)
    {
        var (expBonus, skillBonus) = (rules?.selftraining?.exp?.result_bonus, rules?.selftraining?.skill_exp?.result_bonus);
        double Bonus(string? normal, string? great) => isGreat is null ? 1 : Number(isGreat.Value ? great : normal) ?? 1;
        skillFactor *= Bonus(skillBonus?.normal, skillBonus?.great);

        // A lead skill gains less the higher it is, so the best teachers come first. Rounding depends on the order of the
        // others, which is why it must not depend on the order in which they were chosen.
        LevelUpMaterial[] used =
        [
            .. materials.OrderByDescending(material => SkillWeight(rules, material))
                .ThenBy(material => material.Kind.card_id).ThenBy(material => material.Owned?.card_no),
        ];
        var price = Number(rules?.selftraining?.coin_coefficient?.coefficient) ?? 0;
        var (room, gain, coins) = (CardGrowth.Room(rules, kind, card), 0u, 0);
        var (starLevel, starExp) = (card.star_level, card.star_exp);
        foreach (var material in used)
        {
            // What goes beyond the last level isn't charged, and later cards only cost their fixed share.
            var worth = Worth(rules, kind, material);
            var taken = Math.Min((uint)worth, room - gain);
            var cost = gain == room ? 0 : worth * price - price * ((uint)worth - taken);
            coins += Whole(cost + card.card_level * CoinsALevel(rules, material));
            gain += taken;
            if (starLevel < 1 || starLevel >= starMax)
                continue;
            starExp = Math.Min(starExp + SkillGain(SkillWeight(rules, material), starLevel, skillFactor),
                StarExpALevel * (starMax - 1));
            starLevel = Math.Max(starLevel, 1 + starExp / StarExpALevel);
        }
        var (level, exp) = CardGrowth.After(rules, kind, card, (long)(gain * Bonus(expBonus?.normal, expBonus?.great)));
        return new LevelUp(used, coins, exp - card.card_exp, level, exp, starLevel, starExp);
    }

    /// <summary>The experience that a material has to give to a card, before it is cut to a whole number.</summary>
    public static double Worth(GrowthRules? rules, MCardObject kind, LevelUpMaterial material)
    {
        var (exp, rarity) = (rules?.selftraining?.exp, material.Kind.rarity);
        var value = At(exp?.basic_val, rarity);
        if (material.Chara == CharaKind.ExpOthers)
            value = At(exp?.exclusive, rarity);
        else if (material.Owned is { card_exp: var own } && own > value)
            value = Math.Max(value, Whole((Number(exp?.carry_exp_coefficient?.GetValueOrDefault(rarity)) ?? 0) * own));
        return material.Kind.attr_type == kind.attr_type ? (Number(exp?.attr_bonus) ?? 1) * value : value;
    }

    /// <summary>What a material costs for each level of the card, whatever it gives.</summary>
    public static int CoinsALevel(GrowthRules? rules, LevelUpMaterial material) => At(
        material.Chara is CharaKind.ExpOthers or CharaKind.SkillOthers
            ? rules?.selftraining?.coin_coefficient?.exclusive
            : rules?.selftraining?.coin_coefficient?.card,
        material.Kind.rarity);

    public static int SkillWeight(GrowthRules? rules, LevelUpMaterial material) => At(
        material.Chara == CharaKind.SkillOthers
            ? rules?.selftraining?.skill_exp?.exclusive
            : rules?.selftraining?.skill_exp?.rarity_coefficient,
        material.Kind.rarity);

    public static int SkillGain(double weight, int starLevel, double factor) => Whole((11 - starLevel) * weight * factor);

    // Through single precision, so that 28.999999999999996 is 29.
    private static int Whole(double number) => (int)MathF.Floor((float)number);
}
