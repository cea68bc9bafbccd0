using static K7.Rules.Tables;

namespace K7.Rules;

/// <summary>How far a card can grow, what it can do on the way, and what that costs, by the rules for its rarity.</summary>
public static class CardGrowth
{
    private const int Common = 1; // the rarity that has no ultimate evolution

    /// <summary>The level at which a card stops. Bloom and the ultimate evolution raise it.</summary>
    public static int MaxLevel(GrowthRules? rules, MCardObject card, int ultimate)
    {
        var level = At(rules?.param?.level_max, card.rarity);
        if (card.bloom != 0)
            level += At(rules?.bloom?.add_level, card.bloom);
        return ultimate >= 1 ? level + UltimateLevels(rules, card.rarity) : level;
    }

    public static int UltimateLevels(GrowthRules? rules, int rarity) =>
        rarity > Common ? At(rules?.evolution_ultimate?.add_level, rarity) : 0;

    /// <summary>Level k costs a base and k times a step; this is the sum from level 2 on.</summary>
    public static uint TotalExp(GrowthRules? rules, int rarity, int level)
    {
        if (level < 2)
            return 0;
        var curve = rules?.param?.levelup_exp;
        var sumOfLevels = level * (level + 1L) / 2 - 1;
        return (uint)((level - 1L) * At(curve?.basic_val, rarity) + sumOfLevels * At(curve?.level_coefficient, rarity));
    }

    /// <summary>The experience still missing for the next level; 0 for a card that stops here or has enough.</summary>
    public static uint NextLevelExp(GrowthRules? rules, MCardObject card, int level, uint exp, int ultimate) =>
        level >= MaxLevel(rules, card, ultimate) ? 0 : Math.Max(exp, TotalExp(rules, card.rarity, level + 1)) - exp;

    /// <summary>The experience that a card can still take before it stops.</summary>
    public static uint Room(GrowthRules? rules, MCardObject kind, UCardObject card)
    {
        var last = MaxLevel(rules, kind, card.ultimate);
        return card.card_level >= last ? 0 : Math.Max(card.card_exp, TotalExp(rules, kind.rarity, last)) - card.card_exp;
    }

    /// <summary>Where a card stands with so much more experience. What goes beyond its last level is lost.</summary>
    public static (int Level, uint Exp) After(GrowthRules? rules, MCardObject kind, UCardObject card, long gain)
    {
        var (level, exp) = (card.card_level, card.card_exp + (uint)Math.Min(gain, Room(rules, kind, card)));
        while (level < MaxLevel(rules, kind, card.ultimate) && TotalExp(rules, kind.rarity, level + 1) <= exp)
            level++;
        return (level, exp);
    }

    /// <param name="trainings">How many special trainings the card has had.</param>
    /// <param name="coefficient">What an event multiplies them by.</param>
    public static CardValues Values(GrowthRules? rules, MCardObject card, int level, int trainings, double? coefficient = null)
    {
        var cap = MaxLevel(rules, card, ultimate: 0);
        var levels = Math.Min(cap, level) - 1;
        var ultimateLevels = Math.Max(0, level - cap);
        var gain = At(rules?.param?.levelup_param_add, card.rarity);
        var ultimateGain = card.rarity > Common ? At(rules?.param?.ultimate_levelup_param_add, card.rarity) : 0;
        var training = trainings * At(rules?.specialtraining?.add_parameter, card.rarity);
        double total = card.comedy + card.action + card.serious;
        return new CardValues(Value(card.comedy), Value(card.action), Value(card.serious));

        // A level brings so much in all, and each kind of acting gets its share of it in whole points.
        int Value(int start)
        {
            var share = total == 0 ? 0 : start / total;
            var value = start + levels * (int)(share * gain) + ultimateLevels * (int)(share * ultimateGain) + training;
            return coefficient is { } factor ? (int)(factor * value) : value;
        }
    }

    public static int IntimacyMax(GrowthRules? rules, int rarity) => At(rules?.param?.intimacy_max, rarity);

    /// <param name="step">The training that is about to be done, from 1.</param>
    public static int TrainingCoins(GrowthRules? rules, int rarity, int step) =>
        At(rules?.specialtraining?.consume_coin, rarity, step);

    /// <param name="stage">The stage that is about to be reached, from 1.</param>
    public static int BloomCoins(GrowthRules? rules, int rarity, int stage) => At(rules?.bloom?.consume_coin, rarity, stage);

    public static int UltimateCoins(GrowthRules? rules, int rarity) => At(rules?.evolution_ultimate?.consume_coin, rarity);

    public static int SalePrice(GrowthRules? rules, int rarity, CharaKind chara, int level) => chara == CharaKind.SellOthers
        ? At(rules?.sales?.exclusive, rarity)
        : At(rules?.sales?.basic_val, rarity) + At(rules?.sales?.level_coefficient, rarity) * level;
}
