using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using UseItemInfo = K7.Game.UIDialogRecoverManager.UseItemInfo;

namespace K7.Game;

/// <summary>Shows how LP or SP have grown, and what that took.</summary>
public sealed class UIDialogLPResult : UIDialog
{
    public void In(UseItemInfo item)
    {
        SetTitleText(ShopText.Of(DialogId.Di_Dialog_Recov_Title03, item.typeString));
        ui!.GetComponent<UIDialogResultItem>()!.Init(item);
        In();
    }
}
