/*
 * Switches the shop between a gem page and a set page, and keeps the sorted sets that the second
 * one shows. Init wires the lists and tabs and must come first. The Reset methods then refresh a
 * page and select it, while Fetch asks for the sets again and redraws when the answer arrives.
 * Show alone decides what is visible.
 */
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>The shop's two pages.</summary>
public sealed class UIDialogBuyAndSellSetMain : Component
{
    private const string PathSet = "Prefab/UI/Dialog/DialogContL_BuyJewel_Item_Pe";

    [Authored] private ShopPage m_diamond = new();
    [Authored] private ShopPage m_item = new();
    [Authored] private SceneObject m_blankText = null!;

    private GemList _gems = null!;

    // Kept here, for the stored list is gone while it is fetched again.
    private ProductsObject[] _sets = [];
    /// <summary>
    /// Remembers the chosen page, so a late answer redraws that one instead of switching.
    /// </summary>
    private bool _isOnSets;

    /// <summary>What is on sale comes first, and what can't be bought any more last.</summary>
    public static ProductsObject[] InOrder(ProductsObject[]? sets) =>
        [.. (sets ?? []).OrderBy(set => set.enable != 1 ? 2 : set.sale_flag == 1 ? 0 : 1)];

    public void Init(Action close, string? tagName)
    {
        _gems = new(m_diamond.m_camera, tagName);
        _sets = InOrder(SysRequestShopSet.Instance?.products);
        // The callback reads _sets when a row is filled, so after a fetch the rows take the new
        // array without being wired again.
        m_item.m_camera.OnStart(PathSet, _sets.Length, tagName, (index, item) =>
        {
            var row = item.GetComponent<UIDialogBuyAndSellSetItemMain>()!;
            row.m_finishDel = close;
            row.initProduct(_sets[index].box_id, _sets[index]);
        }, null);
        m_diamond.OnTap(() => Show(sets: false));
        m_item.OnTap(() => Show(sets: true));
    }

    public void ResetAll()
    {
        _gems.Reset();
        Fetch();
        // Judged by the sets held at this moment: with none, the shop opens on the gems.
        Show(sets: _sets.Length > 0);
    }

    public void ResetGem()
    {
        _gems.Reset();
        Show(sets: false);
    }

    public void ResetSell()
    {
        Fetch();
        Show(sets: true);
    }

    private void Fetch() => SysRequestShopSet.getShopList(() =>
    {
        // The answer may come after this component is gone.
        if (!IsAlive)
            return;
        _sets = InOrder(SysRequestShopSet.Instance?.products);
        // The count goes to the list after _sets is replaced, so no row index runs past the new
        // array.
        m_item.m_camera.OnFilter(_sets.Length, true);
        Show(_isOnSets);
    });

    private void Show(bool sets)
    {
        _isOnSets = sets;
        m_diamond.Select(!sets);
        m_item.Select(sets);
        m_item.m_parent.SetActive(sets && _sets.Length > 0);
        m_blankText.SetActive(sets && _sets.Length == 0);
    }
}
