namespace K7.Game;

/// <summary>
/// The cards that the player has chosen from a list. Their icons wear a frame and their number in the order of choosing. Cards
/// that the list doesn't show at the moment, such as those of another tab, keep their numbers.
/// </summary>
public sealed class CardSelection
{
    /// <summary>So many cards can be used up, sold or moved at once.</summary>
    public const int MaxSelect = LevelUp.MostMaterials;

    public int Limit { get; set; } = MaxSelect;

    /// <summary>In the order of choosing.</summary>
    public List<UCardObject> Cards { get; } = [];

    public int Count => Cards.Count;

    public bool IsFull => Count >= Limit;

    private static CardIconManager Icons => CardIconManager.Instance!;

    public bool Contains(UCardObject card) => Cards.Exists(chosen => chosen.card_no == card.card_no);

    /// <summary>Chooses the card, or takes it back if it is chosen.</summary>
    public void Toggle(UCardObject card)
    {
        if (!Remove(card))
            Add(card);
    }

    /// <summary>Does nothing when the selection is full.</summary>
    public void Add(UCardObject card)
    {
        if (!IsFull && !Contains(card))
            Cards.Add(card);
        Show();
    }

    /// <summary>Tells whether the card was chosen. Those after it move up.</summary>
    public bool Remove(UCardObject card)
    {
        if (Cards.RemoveAll(chosen => chosen.card_no == card.card_no) == 0)
            return false;
        Unmark([card]);
        Show();
        return true;
    }

    public void Clear()
    {
        Unmark(Cards);
        Cards.Clear();
    }

    /// <summary>Puts the frames and numbers on the icons.</summary>
    public void Show()
    {
        Icons.SetSelectFrame(Cards, true);
        Icons.SetBadgeCount(Cards);
    }

    /// <summary>Greys out what can't be chosen, and only that: when the selection is full, everything that isn't in it.</summary>
    /// <param name="cards">All that the list shows.</param>
    /// <param name="isFull">Whether it is full for a reason of the screen's, before its limit.</param>
    public void GrayOut(List<MemberCardData> cards, bool isFull = false)
    {
        var all = cards.GetUCardObjList();
        Icons.SetGreyedOut(all, false);
        Icons.SetGreyedOut(IsFull || isFull ? all.FindAll(card => !Contains(card)) : cards.GetGrayedOutList(), true);
    }

    /// <summary>A count and its limit, for a dark plate. It is pink while cards are chosen.</summary>
    public string Counter(int count, int limit) =>
        $"{(Count > 0 ? SysString.LabelColor_Positive : "[ffffff]")}{count}[ffffff]/{limit}";

    private static void Unmark(List<UCardObject> cards)
    {
        Icons.SetSelectFrame(cards, false);
        Icons.SetBadgeCount(cards, CardIconManager.NoBadge);
    }
}
