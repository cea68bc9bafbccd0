namespace K7.Game;

/// <summary>
/// How far a card can grow and what it can do on the way, by the server's rules for its rarity. Each is reckoned when asked, in
/// a fraction of a microsecond. What the rules or the tables lack counts as 0.
/// </summary>
public static partial class SysMaster
{
    /// <summary>What a card can do in each kind of acting.</summary>
    public readonly record struct CardParamator(int comedy, int action, int serious);

    private static Api.Info.Low.Response.Card.CardObject? Growth => InstanceLowData?.card;

    /// <summary>The level at which a card stops. A full bloom and the ultimate evolution raise it.</summary>
    public static int GetCardMaxLevel(int card_id, int ultimateValue) =>
        GetCardObject(card_id) is { } card ? MaxLevel(card, ultimateValue) : 0;

    public static int GetValueIncreaseLevelByUltimate(int rarity) =>
        rarity > (int)Sys.Rarity.N ? At(Growth?.evolution_ultimate?.add_level, rarity) : 0;

    public static bool IsCardLevelMax(int cardId, int ultimateValue, int cardLevel) =>
        cardLevel >= GetCardMaxLevel(cardId, ultimateValue);

    /// <summary>The experience that a card has gained when it reaches the level.</summary>
    public static uint GetLevelTotalExp(int cardlevel, int card_id) =>
        GetCardObject(card_id) is { } card ? TotalExp(card.rarity, cardlevel) : 0;

    /// <summary>The experience still missing for the next level; 0 for a card that stops here or has enough.</summary>
    public static uint GetCardNextLevelExp(int card_id, int currentLevel, uint currentCardExp, int ultimate)
    {
        if (GetCardObject(card_id) is not { } card || currentLevel >= MaxLevel(card, ultimate))
            return 0;
        var needed = TotalExp(card.rarity, currentLevel + 1);
        return needed > currentCardExp ? needed - currentCardExp : 0;
    }

    public static int GetIntimacyMax_01(int card_id) => GetCardObject(card_id) is { } card ? GetIntimacyMax_02(card.rarity) : 0;

    public static int GetIntimacyMax_02(int rarity) => At(Growth?.param?.intimacy_max, rarity);

    /// <param name="specialtraining">How many special trainings the card has had.</param>
    /// <param name="parameter_coefficient">What an event multiplies them by.</param>
    public static CardParamator GetCardParamator(
        int card_id, int card_level, int specialtraining, double? parameter_coefficient = null)
    {
        if (GetCardObject(card_id) is not { } card)
            return default;
        var cap = MaxLevel(card, ultimateValue: 0);
        var levels = Math.Min(cap, card_level) - 1;
        var ultimateLevels = Math.Max(0, card_level - cap);
        var gain = At(Growth?.param?.levelup_param_add, card.rarity);
        var ultimateGain = card.rarity > (int)Sys.Rarity.N ? At(Growth?.param?.ultimate_levelup_param_add, card.rarity) : 0;
        var training = specialtraining * At(Growth?.specialtraining?.add_parameter, card.rarity);
        double total = card.comedy + card.action + card.serious;
        return new CardParamator(Value(card.comedy), Value(card.action), Value(card.serious));

        // A level brings so much in all, and each kind of acting gets its share of it in whole points.
        int Value(int start)
        {
            var share = total == 0 ? 0 : start / total;
            var value = start + levels * (int)(share * gain) + ultimateLevels * (int)(share * ultimateGain) + training;
            return parameter_coefficient is { } factor ? (int)(factor * value) : value;
        }
    }

    private static int MaxLevel(MCardObject card, int ultimateValue)
    {
        var level = At(Growth?.param?.level_max, card.rarity);
        if (card.bloom != 0)
            level += At(Growth?.bloom?.add_level, card.bloom);
        return ultimateValue >= 1 ? level + GetValueIncreaseLevelByUltimate(card.rarity) : level;
    }

    /// <summary>Level k costs a base and k times a step; this is the sum from level 2 on.</summary>
    private static uint TotalExp(int rarity, int level)
    {
        if (level < 2)
            return 0;
        var curve = Growth?.param?.levelup_exp;
        var sumOfLevels = level * (level + 1L) / 2 - 1;
        return (uint)((level - 1L) * At(curve?.basic_val, rarity) + sumOfLevels * At(curve?.level_coefficient, rarity));
    }

    private static int At(Dictionary<int, int>? table, int key) => table?.GetValueOrDefault(key) ?? 0;
}
