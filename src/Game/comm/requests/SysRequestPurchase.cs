/*
 * Offers a check and a verify call for each of the two platforms. The check carries only the
 * product id, the verify call what the store handed back. Nothing here links the two, so the
 * caller has to keep the order.
 */
namespace K7.Game;

/// <summary>Buying paid currency: before the store is asked, and after it took the money.</summary>
public static class SysRequestPurchase
{
    public static void Androidcheck(int productId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopAndroidcheck, responseDel, new Api.Shop.Androidcheck.Request.Main
        {
            product_id = productId,
        });

    /// <summary>
    /// Pass the purchase data on unchanged: a signature fits only the exact text that was signed.
    /// </summary>
    public static void Androidverify(string purchaseData, string signature, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopAndroidverify, responseDel, new Api.Shop.Androidverify.Request.Main
        {
            purchase_data = purchaseData,
            signature = signature,
        });

    public static void Ioscheck(int productId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopIoscheck, responseDel, new Api.Shop.Ioscheck.Request.Main { product_id = productId });

    /// <summary>
    /// The receipt is a single string, with no separate signature as on Android.
    /// </summary>
    public static void Iosverify(string receipt, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopIosverify, responseDel, new Api.Shop.Iosverify.Request.Main { receipt = receipt });
}
