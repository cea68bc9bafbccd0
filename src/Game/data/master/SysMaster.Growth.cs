namespace K7.Game;

/// <summary>
/// How far a card can grow and what it can do on the way, by the server's rules for its rarity. Each is reckoned when asked, in
/// a fraction of a microsecond. What the rules or the tables lack counts as 0.
/// </summary>
public static partial class SysMaster
{
    /// <summary>What a card can do in each kind of acting.</summary>
    public readonly record struct CardParamator(int comedy, int action, int serious);

    /// <summary>The numbers that the shared rules reckon with.</summary>
    public static Api.Info.Low.Response.Card.CardObject? Growth => InstanceLowData?.card;

    /// <summary>The level at which a card stops. A full bloom and the ultimate evolution raise it.</summary>
    public static int GetCardMaxLevel(int card_id, int ultimateValue) =>
        GetCardObject(card_id) is { } card ? CardGrowth.MaxLevel(Growth, card, ultimateValue) : 0;

    public static int GetValueIncreaseLevelByUltimate(int rarity) => CardGrowth.UltimateLevels(Growth, rarity);

    public static bool IsCardLevelMax(int cardId, int ultimateValue, int cardLevel) =>
        cardLevel >= GetCardMaxLevel(cardId, ultimateValue);

    /// <summary>The experience that a card has gained when it reaches the level.</summary>
    public static uint GetLevelTotalExp(int cardlevel, int card_id) =>
        GetCardObject(card_id) is { } card ? CardGrowth.TotalExp(Growth, card.rarity, cardlevel) : 0;

    /// <summary>The experience still missing for the next level; 0 for a card that stops here or has enough.</summary>
    public static uint GetCardNextLevelExp(int card_id, int currentLevel, uint currentCardExp, int ultimate) =>
        GetCardObject(card_id) is { } card ? CardGrowth.NextLevelExp(Growth, card, currentLevel, currentCardExp, ultimate) : 0;

    public static int GetIntimacyMax_01(int card_id) => GetCardObject(card_id) is { } card ? GetIntimacyMax_02(card.rarity) : 0;

    public static int GetIntimacyMax_02(int rarity) => CardGrowth.IntimacyMax(Growth, rarity);

    /// <param name="specialtraining">How many special trainings the card has had.</param>
    /// <param name="parameter_coefficient">What an event multiplies them by.</param>
    public static CardParamator GetCardParamator(
        int card_id, int card_level, int specialtraining, double? parameter_coefficient = null)
    {
        if (GetCardObject(card_id) is not { } card)
            return default;
        var (comedy, action, serious) = CardGrowth.Values(Growth, card, card_level, specialtraining, parameter_coefficient);
        return new CardParamator(comedy, action, serious);
    }
}
