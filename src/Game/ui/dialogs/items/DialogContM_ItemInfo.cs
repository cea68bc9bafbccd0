/*
 * Fills the item panel with picture, description and owned count. IsItem is the gate: Setup checks
 * it before it loads anything, and UIDialogContM_ItemInfo asks it before it opens at all.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>An item's picture, what it is good for, and how many the player has.</summary>
public sealed class DialogContM_ItemInfo : MonoAutoHierarchy
{
    [Part] private Picture? m_texture;
    [Part("Label_Text")] private Label? m_labelDetail;
    [Part("Label_PossessionNum")] private Label? m_labelHaveNum;

    public static bool IsItem(int type) =>
        Sys.CheckItemType(type, [Sys.ItemType.ConsumeItem, Sys.ItemType.TrainingItem, Sys.ItemType.OthersItem]);

    public void Setup(ItemEventInfoObject info, string tagName) => Setup(info.type, info.option_id, tagName);

    public void Setup(int type, int? option_id, string tagName)
    {
        // An unfit type or a missing id returns before anything is written, so the panel keeps
        // what it showed before.
        if (!IsItem(type) || option_id is not { } item)
            return;
        if (m_texture is not null)
            m_texture.Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(type, item), tagName);
        m_labelDetail?.Write(SysString.GetItemDetail(item));
        if (m_labelHaveNum is not null)
            m_labelHaveNum.Fill("x", SysUser.GetItemNum(item));
    }
}
