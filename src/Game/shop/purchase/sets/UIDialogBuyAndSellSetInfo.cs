/*
 * Ties the details of one set to its screen's manager and hands the content to
 * UIDialogBuyAndSellSetInfoMain; Additional fills it, and each In resets the list before opening.
 */
namespace K7.Game;

/// <summary>All about one set, before it is bought.</summary>
public sealed class UIDialogBuyAndSellSetInfo : UIDialog
{
    private UIDialogBuyAndSellSetInfoMain Main => ui!.GetComponent<UIDialogBuyAndSellSetInfoMain>()!;

    public void Additional(string? tagName, int product_id)
    {
        UIDialogBuyManager.Of(tagName).UIDialogBuyAndSellSetInfo = this;
        // An id that isn't found becomes a blank set, as Init can't take null.
        Main.Init(SysRequestShopSet.GetProductObject(product_id) ?? new(), tagName);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        OnFilter();
        base.In(finishDel, updateDel);
    }

    public void OnFilter() => Main.ResetList();
}
