namespace K7.Game;

/// <summary>The packs of gems in a list, for both dialogs that sell them.</summary>
public sealed class GemList
{
    public const string PathItem = "Prefab/UI/Dialog/DialogContL_BuyJewel_Item";

    private readonly UIScrollViewCamera m_camera;
    private readonly List<uint> m_viewProductIdArray = ProductIds(SysMaster.Instance.m_product ?? []);

    public GemList(UIScrollViewCamera camera, string? tagName)
    {
        m_camera = camera;
        camera.OnStart(PathItem, m_viewProductIdArray.Count, tagName, (index, row) =>
            row.GetComponent<UIDialogBuyItemMain>()!.Init((int)m_viewProductIdArray[index]), null);
    }

    /// <summary>A pack that names an earlier one takes its place; one that names none of those is left out.</summary>
    public static List<uint> ProductIds(MProductObject[] products)
    {
        List<uint> ids = [];
        foreach (var product in products)
        {
            if (product.target_product_id is not { } target)
                ids.Add(product.product_id);
            else if (ids.IndexOf((uint)target) is >= 0 and var place)
                ids[place] = product.product_id;
        }
        return ids;
    }

    public void Reset() => m_camera.OnFilter(m_viewProductIdArray.Count, true);
}
