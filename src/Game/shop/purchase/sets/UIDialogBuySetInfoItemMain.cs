/*
 * Fills one line of a set's details with the picture, name, amount and description of a single
 * item. The expiry notice depends on the item's master data.
 */
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>One thing that a set holds.</summary>
public sealed class UIDialogBuySetInfoItemMain : Component
{
    [Authored] private Picture m_img = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelInfo = null!;
    [Authored] private Label m_labelLimit = null!;

    public void Init(ProductsObject product, int index, string? tagName)
    {
        // The index stays in range because the list is given item_data's length as its count.
        var item = product.item_data![index];
        var name = SysString.GetRewardItem(
            item.type, item.option_id, SysString.CardNameType.CardName_CharaName_oneLine, SysString.TitleNameType.TwoLine);
        // Only types from ConsumeItem upwards are looked up, with a missing option_id read as 0;
        // an item that isn't found counts as not expiring.
        var expires =
            item.type >= (int)Sys.ItemType.ConsumeItem && SysMaster.GetItemObject(item.option_id ?? 0) is { limit_flag: 1 };
        FetchedPicture.Show(m_img, SysPath.GetIcon(item.type, item.option_id), tagName);
        m_labelName.Write($"{name} x {item.num}");
        m_labelInfo.Write(SysString.GetSellItemDetail(item.type, item.option_id));
        m_labelLimit.Write(expires ? "This item has an expiry date." : "");
        m_labelLimit.Object.SetActive(expires);
    }
}
