namespace K7.Game;

/// <summary>Somebody on stage, by all that a link skill may ask for.</summary>
public class LinkMember
{
    public readonly int cardId, charId, bloomId, ultimate;

    public LinkMember(int cardId, int ultimate)
    {
        var card = SysMaster.GetCardObject(cardId);
        (this.cardId, charId, bloomId, this.ultimate) = (cardId, card?.chara_id ?? 0, card?.bloom_group_id ?? 0, ultimate);
    }

    /// <summary>The five of a unit in the order of its slots, then the guest.</summary>
    public static LinkMember[] Of(UDeckPerformanceObject unit, DigestData.GuestInfo guest) =>
        [.. unit.GetCards().Select(Own), new(guest.cardId, guest.ultimate)];

    /// <summary>One of the player's cards.</summary>
    public static LinkMember Own(long? cardNo) =>
        SysUser.GetCardObject(cardNo ?? 0) is { } card ? new(card.card_id, card.ultimate) : new(0, 0);
}
