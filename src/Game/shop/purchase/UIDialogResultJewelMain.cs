/*
 * Fills the result dialog of a gem purchase from the product's master data and the player's
 * current balance.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>The gems that were just bought, and how many there are now.</summary>
public sealed class UIDialogResultJewelMain : Component
{
    [Authored] private Label labelText = null!;
    [Authored] private Label labelHaveNum = null!;

    public void SetResult(int productId)
    {
        // The id must exist in the master data; the manager turns 0 away before it calls this.
        var product = SysMaster.GetProductObject(productId)!;
        Object.GetComponentInSelfOrParent<UIDialog>()?.Celebrate(
            new Win { Picture = SysPath.GetItem(product.icon_file_name ?? ""), Size = Vector2.One });
        labelText.Write(ShopText.Of(DialogId.Di_Buy_Text_01, product.num));
        // Read now, so the balance must already include the purchase.
        labelHaveNum.Fill(SysUser.DiamondCount);
    }
}
