/*
 * Shows one set's terms through SetTerms and lists its contents, one line per entry of item_data.
 */
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>A set's terms and description, and the list of what it holds.</summary>
public sealed class UIDialogBuyAndSellSetInfoMain : Component
{
    private const string PathLine = "Prefab/UI/Dialog/DialogContL_SellSetInfo";

    [Authored] private UIScrollViewCamera m_camera = null!;

    private int _count;

    public void Init(ProductsObject set, string? tagName)
    {
        GetComponent<SetTerms>()!.Show(set);
        // The count is kept for ResetList, which must pass the same number again; a set without
        // item_data gives 0 lines.
        m_camera.OnStart(PathLine, _count = set.item_data?.Length ?? 0, tagName, (index, line) =>
            line.GetComponent<UIDialogBuySetInfoItemMain>()!.Init(set, index, tagName), null);
    }

    public void ResetList() => m_camera.OnFilter(_count, true);
}
