namespace K7.Game;

/// <summary>
/// What events do for cards, by card. The rows are gone through once and keep their order, which counts: of two badges of a
/// kind a card wears the later one.
/// </summary>
public sealed class CardBoosts(List<MEventBoostCardObject>? rows)
{
    private readonly ILookup<int, MEventBoostCardObject> _rows = (rows ?? []).ToLookup(row => row.card_id);

    public MEventBoostCardObject? Find(int card_id) => _rows[card_id].FirstOrDefault();

    public List<UICardIcon.SeasonBadge> BadgesOf(int card_id) =>
        [.. _rows[card_id].Select(row => (UICardIcon.SeasonBadge)row.boost_type)];

    /// <summary>What the card's values are multiplied by; nothing for one that no event favours.</summary>
    public double? CoefficientOf(int card_id) => Tables.Number(Find(card_id)?.parameter_coefficient);
}
