using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>Reads the last info/low reply.</summary>
public static class SysRequestLow
{
    public static Api.Info.Low.Response.Main? Instance => SysRequest.Store.lowData;

    public static Api.Info.Low.Response.Main? Master => Instance;

    /// <summary>The store product of a set.</summary>
    public static LowProductsObject? GetLowProductObject(int boxId) =>
        Instance?.master?.m_product_set?.FirstOrDefault(product => product.box_id == boxId);
}
