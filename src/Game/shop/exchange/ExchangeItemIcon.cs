/*
 * Shows one good of an offer as a picture with an optional count and card type. The count label
 * and type icon may be absent from a prefab, so each use of them allows for null.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The picture of something that is given or taken, with its count and, for a card, its kind of acting.</summary>
public sealed class ExchangeItemIcon : MonoAutoHierarchy
{
    [Authored] private Picture m_texture = null!;
    [Authored] private Label? m_labelNum;
    [Authored] private CommonSpriteObject? m_typeIcon;

    public void Setup(ItemEventInfoObject good, string tagName) => Setup(good.type, good.num, good.option_id, tagName);

    public void Setup(int type, int num, int? optionId, string tagName)
    {
        m_texture.Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(type, optionId), tagName);
        m_labelNum?.Write($"{num}");
        if (m_labelNum is not null)
            GoodsIcon.PlaceCount(m_labelNum, type);
        // Only a card found in the master data shows its type; for other goods the icon is hidden,
        // which also clears what an earlier Setup left.
        var card = type == (int)Sys.ItemType.Card ? SysMaster.GetCardObject(optionId ?? 0) : null;
        m_typeIcon?.SetActive(card is not null);
        if (card is not null)
            m_typeIcon?.SetSpriteInt(card.attr_type);
    }

    public void SetDelegate(Action onClick) => Object.OnSilentTap(onClick);
}
