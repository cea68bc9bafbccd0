/*
 * Titles the dialog with the type name of the item used, fills its result row from the same item,
 * and only then opens.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using UseItemInfo = K7.Game.UIDialogRecoverManager.UseItemInfo;

namespace K7.Game;

/// <summary>Shows how much experience some items have brought.</summary>
public sealed class UIDialogEXPResult : UIDialog
{
    public void In(UseItemInfo item)
    {
        SetTitleText(ShopText.Of(DialogId.Di_Dialog_Exp_Title02, item.typeString));
        ui!.GetComponent<UIDialogResultItem>()!.InitForExpItem(item);
        In();
    }
}
