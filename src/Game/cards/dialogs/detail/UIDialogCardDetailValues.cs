namespace K7.Game;

/// <summary>What the card detail shows, whoever owns the card.</summary>
/// <param name="Paramator">Comedy, action and serious, as they count where the card is looked at.</param>
/// <param name="SpecialTraining">How many special trainings the card has had.</param>
public sealed record UIDialogCardDetailValues(
    MCardObject Card, int Level, SysMaster.CardParamator Paramator, int Intimacy, int Ultimate, int SpecialTraining,
    int StarSkillLevel, int AdlibSkillLevel)
{
    /// <summary>What an event multiplies the values by.</summary>
    public double? Coefficient { get; init; }

    public List<UICardIcon.SeasonBadge>? SeasonBadges { get; init; }

    /// <summary>How far the card is on its way to the next level; nothing for a card of which that isn't known.</summary>
    public float? LevelGauge { get; init; }

    /// <summary>The player's own card, which can be locked.</summary>
    public UCardObject? OwnCard { get; init; }

    public bool IsMyCard { get; init; }

    /// <summary>A card that the player has.</summary>
    public static UIDialogCardDetailValues? Of(UCardObject u_card, double? coefficient) =>
        SysMaster.GetCardObject(u_card.card_id) is { } card
            ? new(
                card, u_card.card_level,
                SysMaster.GetCardParamator(u_card.card_id, u_card.card_level, u_card.specialtraining, coefficient),
                SysUser.GetIntimacy(u_card.card_id), u_card.ultimate, u_card.specialtraining, u_card.star_level,
                SysUser.GetAdlibSkillLevel(u_card.specialtraining))
            {
                Coefficient = coefficient,
                LevelGauge = SysUser.CardNextLevelGauge(u_card, 0, 0),
                OwnCard = u_card,
                IsMyCard = true,
            }
            : null;

    /// <summary>A card as it is when it joins.</summary>
    public static UIDialogCardDetailValues? Of(int cardID, int ultimate) =>
        SysMaster.GetCardObject(cardID) is { } card
            ? new(
                card, 1, new(card.comedy, card.action, card.serious), SysUser.GetIntimacy(cardID), ultimate, 0, 1,
                SysUser.GetAdlibSkillLevel(0))
            {
                LevelGauge = 0,
                IsMyCard = true,
            }
            : null;
}
