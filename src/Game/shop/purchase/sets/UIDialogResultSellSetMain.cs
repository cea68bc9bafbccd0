namespace K7.Game;

/// <summary>The set that was just bought, and where its things went.</summary>
public sealed class UIDialogResultSellSetMain : Component
{
    [Authored] private Picture imgIcon = null!;
    [Authored] private Label labelTitle = null!;
    [Authored] private Label labelInfo = null!;

    public void SetSellResult(int boxId)
    {
        if (SysRequestShopSet.GetProductObject(boxId) is not { } set)
            return;
        FetchedPicture.Show(imgIcon, SysPath.GetItem(set.box_img ?? ""), UIDialogBuyManager.TagName);
        labelTitle.Write($"[323232FF] You purchased [FF0099FF]{set.box_name}.");
        labelInfo.Write(
            "*Purchased Gems are automatically added to your Gem Count.\n*Items from the set will be sent to your Prizes");
    }
}
