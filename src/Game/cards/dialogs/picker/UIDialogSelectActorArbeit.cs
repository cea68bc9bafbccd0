/*
 * Offers the main card list for one place of a working pair and greys out what can't go there. The
 * partner comes from the first work deck and is looked up in getGreyedOutList. getSameList reads
 * that m_partner, so it has to run afterwards.
 */
namespace K7.Game;

/// <summary>Chooses one of the two members who go to work. Nobody works beside himself.</summary>
public sealed class UIDialogSelectActorArbeit : UIDialogSelectActor
{
    private UCardObject? m_partner;

    protected override List<UCardObject> getDisplayList() => SysUser.GetMainList();

    protected override List<UCardObject> getGreyedOutList(bool isLead)
    {
        m_partner = FindPartner();
        var greyedOut = m_u_card is null ? [] : new List<UCardObject> { m_u_card };
        // With card 7 in this place and partner 9, whose character also has card 12, the result is
        // 7, 9 and 12. Without a known character nothing is added. The current card may share that
        // character, hence the DistinctBy.
        if (CharacterOf(m_partner) is { } character)
            greyedOut.AddRange(getDisplayList().FindAll(card => CharacterOf(card) == character));
        return [.. greyedOut.DistinctBy(card => card.card_no)];
    }

    /// <summary>
    /// Leaves the cards that are greyed out for their character alone: 12 in the example of 7, 9
    /// and 12.
    /// </summary>
    protected override List<UCardObject> getSameList() =>
        m_grayedOutList.FindAll(card => card.card_no != m_u_card?.card_no && card.card_no != m_partner?.card_no);

    /// <summary>Who has the other place, if the player changes one of the two.</summary>
    private UCardObject? FindPartner()
    {
        if (SysUser.Instance.u_deck_workspot is not [var deck, ..])
            return null;
        var (first, second) = (SysUser.GetCardObject(deck.card_no_1), SysUser.GetCardObject(deck.card_no_2));
        // With a place empty, the partner is the card in the other place, but only if the player
        // is filling the empty one; changing the sole card leaves no partner.
        if (first is null || second is null)
            return m_u_card is null ? first ?? second : null;
        return m_u_card?.card_no == first.card_no ? second : m_u_card?.card_no == second.card_no ? first : null;
    }

    private static int? CharacterOf(UCardObject? card) => card is null ? null : SysMaster.GetCardObject(card.card_id)?.chara_id;
}
