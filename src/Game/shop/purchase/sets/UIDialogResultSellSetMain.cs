/*
 * Fills the result dialog of a set purchase, with the set looked up by its box id in the fetched
 * shop list.
 */
namespace K7.Game;

/// <summary>The set that was just bought, and where its things went.</summary>
public sealed class UIDialogResultSellSetMain : Component
{
    [Authored] private Label labelTitle = null!;
    [Authored] private Label labelInfo = null!;

    public void SetSellResult(int boxId)
    {
        // A set no longer in the list leaves the labels as they are and skips the celebration.
        if (SysRequestShopSet.GetProductObject(boxId) is not { } set)
            return;
        Object.GetComponentInSelfOrParent<UIDialog>()?.Celebrate(
            new Win { Picture = SysPath.GetItem(set.box_img ?? ""), Size = Vector2.One });
        labelTitle.Write($"[323232FF] You purchased [FF0099FF]{set.box_name}.");
        labelInfo.Write(
            "*Purchased Gems are automatically added to your Gem Count.\n*Items from the set will be sent to your Prizes");
    }
}
