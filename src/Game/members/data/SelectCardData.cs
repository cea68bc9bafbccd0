namespace K7.Game;

/// <summary>One partner of a level up: a card of the troupe, or one of a stack.</summary>
public sealed class SelectCardData
{
    public SelectCardData(UCardObject uCardObj_) => Set(uCardObj_);

    public SelectCardData(int cardId_) => Set(cardId_);

    /// <summary>Nothing for one of a stack.</summary>
    public UCardObject? uCardObj { get; private set; }

    public int cardId { get; private set; }

    public int ultimate => uCardObj?.ultimate ?? 0;

    public int Rarity => SysMaster.GetCardObject(cardId)?.rarity ?? 0;

    public void Set(UCardObject uCardObj_) => (uCardObj, cardId) = (uCardObj_, uCardObj_.card_id);

    public void Set(int cardId_) => (uCardObj, cardId) = (null, cardId_);
}
