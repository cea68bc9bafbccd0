namespace K7.Game;

/// <summary>The one card that the player has chosen from a list. Its icon wears a frame.</summary>
public sealed class CardChoice
{
    public UCardObject? Card { get; private set; }

    /// <summary>Chooses the card. The one that is chosen already, or none, takes the choice back.</summary>
    public void Toggle(UCardObject? card)
    {
        ReleaseSelectCard(Card);
        Card = card?.card_no == Card?.card_no ? null : card;
        SetSelectCard(Card);
    }

    private static void SetSelectCard(UCardObject? card) =>
        CardIconManager.Instance!.SetSelectFrame(card is null ? [] : [card], true);

    private static void ReleaseSelectCard(UCardObject? card) =>
        CardIconManager.Instance!.SetSelectFrame(card is null ? [] : [card], false);
}
