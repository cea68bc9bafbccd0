namespace K7.Game;

/// <summary>
/// Chooses a card for a place in a deck after a look at both: the one that has the place, and the one that would take it. OK
/// takes it.
/// </summary>
public sealed class UIDialogCompareActor : UIDialogMemberChange
{
    private UIDialogCompareActorMain m_compare = null!;

    /// <summary>The card that would take the place.</summary>
    public UCardObject? Targer_u_card { get; private set; }

    public override void Additional(Action<long>? selectFinishDel, Action? finishDel, string tagName)
    {
        base.Additional(selectFinishDel, finishDel, tagName);
        m_compare = ui!.GetComponentInChildren<UIDialogCompareActorMain>(includeInactive: true)!;
        m_compare.Setup(tagName, inDialog);
    }

    /// <summary>Shows one of the two in detail.</summary>
    public void inDialog(UCardObject u_card) => onLongTap(u_card);

    protected override void beforeIn() => Choose(null);

    /// <summary>A second tap takes the choice back.</summary>
    protected override void onClick(UCardObject u_card) => Choose(u_card.card_no == Targer_u_card?.card_no ? null : u_card);

    private void Choose(UCardObject? u_card)
    {
        if (Targer_u_card is { } last)
            IconGrid.SetSelectFrame([last], false);
        if (u_card is not null)
            IconGrid.SetSelectFrame([u_card], true);
        Targer_u_card = u_card;
        button.EnableRight(u_card is not null);
        m_compare.DrawBefore(m_u_card, m_eventBoostCardObjectList, m_isBoostParam);
        m_compare.DrawAfrer(u_card, m_eventBoostCardObjectList, m_isBoostParam);
    }
}
