using System.Collections;
using TovarLib;
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>A set in the shop's list. Its button leads to the details, where it is bought.</summary>
public sealed class UIDialogBuyAndSellSetItemMain : Component
{
    /// <summary>Closes the shop.</summary>
    public Action? m_finishDel;

    [Authored] private SceneObject badgeObject = null!;
    [Authored] private Label labelBadge = null!;
    [Authored] private CommonButton buttonCol = null!;
    [Authored] private WidgetColorContainer m_baseColorContainer = null!;

    // A late answer of the server may give the row another set while the details of the first are open.
    private ProductsObject _set = null!, _opened = null!;

    public void initProduct(int boxId, ProductsObject product)
    {
        _set = product;
        GetComponent<SetTerms>()!.Show(product);
        var isSold = product.enable == 1;
        badgeObject.SetActive(!isSold);
        labelBadge.Write(isSold ? "" : string.IsNullOrEmpty(product.next_buy_datetime) ? "Purchase limit reached."
            : $"Purchase limit reached.\nLimit to be reset on: {Comm.Utils.ToLocalString(product.next_buy_datetime, "MM/dd HH:mm")}");
        buttonCol.SetActive(isSold);
        m_baseColorContainer.ApplyColorIndex = isSold ? 0 : 1;

        // The row is hidden with the shop, and would take the routine with it.
        buttonCol.SetDelegate(_ => AppUICollider.While(UIDialogBuyManager.Instance!.Run(inSellInfo(boxId))));
    }

    /// <param name="finishDel">Runs once the result, or the refusal, is closed.</param>
    public void pressBuy(Action finishDel)
    {
        var manager = UIDialogBuyManager.Instance!;
        manager.m_FinishDel = finishDel;
        var gems = (_opened.item_data ?? []).Where(item => item.type == (int)Sys.ItemType.FreeDiamond).Sum(item => item.num);
        manager.Buy(_opened.box_id, gems, isSet: true);
    }

    public IEnumerator inSellInfo(int boxId)
    {
        _opened = _set;
        m_finishDel?.Invoke();
        yield return Wait.Seconds(0.5f);
        UIDialogBuyAndSellSetInfo details = null!;
        details = UIDialogManager.CreateBuySellInfo(
            BackToShop, () => pressBuy(() => details.Out(_ => BackToShop())), App.UI.Front, UIDialogBuyManager.TagName, boxId);
        details.In();

        void BackToShop()
        {
            details.Object.Destroy();
            UIDialogBuyManager.Instance?.InBuyJewel();
        }
    }
}
