namespace K7.Game;

/// <summary>The kind of acting and the three values of a card on offer, as they are when it is new.</summary>
public sealed class ExchangeCardParam : CommonCardParamObject
{
    [Authored] private Sprite m_sprite = null!;

    public void SetTypeIcon(Sys.AttrType type) => m_sprite.SpriteName = $"Icon_Type0{(int)type}";

    public void Show(int cardId, bool isBoosted)
    {
        var values = SysMaster.GetCardParamator(cardId, 1, 0);
        SetTypeIcon((Sys.AttrType)(SysMaster.GetCardObject(cardId)?.attr_type ?? 0));
        SetBoostColor(isBoosted);
        SetNum(values.comedy, values.action, values.serious);
    }
}
