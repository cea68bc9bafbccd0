/*
 * Fills one row of a gem list from the master data of a product and sends its button to
 * UIDialogBuyManager.Buy. The bonus badge combines the product's bonus limit with the count this
 * player has already received.
 */
namespace K7.Game;

/// <summary>A pack of gems in a list, with its bonus while there is one left.</summary>
public sealed class UIDialogBuyItemMain : Component
{
    [Authored] private Picture imgItem = null!;
    [Authored] private Label labelNum = null!;
    [Authored] private Label labelGems = null!;
    [Authored] private Label labelPrice = null!;
    [Authored] private SceneObject badgeObject = null!;
    [Authored] private Label labelBadge = null!;
    [Authored] private CommonButton buttonCol = null!;

    public void Init(int productId)
    {
        var product = SysMaster.GetProductObject(productId)!;
        FetchedPicture.Show(imgItem, SysPath.GetItem(product.icon_file_name ?? ""), UIDialogBuyManager.TagName);
        labelNum.Fill(SysString.GetCommon(product.product_name_id), "");
        labelGems.Fill(product.num);
        labelPrice.Text = SysString.LabelColor_Black + labelPrice.With(product.price);
        ShowBonus(productId);
        buttonCol.SetDelegate(_ => pressBuy(productId));
    }

    /// <summary>
    /// The gem count goes along because Buy refuses a pack that would lift the balance above the
    /// maximum.
    /// </summary>
    public void pressBuy(int productId) =>
        UIDialogBuyManager.Instance?.Buy(productId, SysMaster.GetProductObject(productId)!.num, isSet: false);

    private void ShowBonus(int productId)
    {
        var bonus = SysMaster.GetProductBonusObject(productId);
        // A player without a record has taken none. With a limit of 3 and 1 taken, 2 are left and
        // the badge says so; with 3 taken it is hidden.
        var taken = bonus is null ? 0 : SysUser.GetProductBonusObject(productId, bonus.product_bonus_id)?.get_bonus_count ?? 0;
        var left = (bonus?.max_bonus_count ?? 0) - taken;
        badgeObject.SetActive(left > 0 || bonus is { max_bonus_count: 0 });
        // A limit of 0 shows the badge whatever was taken, and leaves its label as it stands.
        if (bonus is not { max_bonus_count: 0 })
            labelBadge.Write(left > 0 ? SysString.Format(SysString.GetCommon(bonus!.product_bonus_name_id), left) : "");
    }
}
