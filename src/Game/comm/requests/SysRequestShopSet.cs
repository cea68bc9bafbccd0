/*
 * Fetches the list of sets, looks products up in it and sends the calls around a purchase.
 * GetShopList fills the stored list that Instance and GetProductObject read, so these give null
 * until a list has come. For a purchase there is Check with the box id, then one verify call per
 * platform.
 */
using static K7.Api.Shopset.List.Response.Products;

namespace K7.Game;

/// <summary>The shop's sets: what is on sale, and buying one.</summary>
public static class SysRequestShopSet
{
    /// <summary>The last list.</summary>
    public static Api.Shopset.List.Response.Main? Instance => SysRequest.Store.ShopsetList?.body;

    /// <inheritdoc cref="Instance"/>
    public static Api.Shopset.List.Response.Main? Master => Instance;

    /// <summary>
    /// Gives null both when no list is there and when the box isn't in it; of several matches the
    /// first one wins.
    /// </summary>
    public static ProductsObject? GetProductObject(int boxId) =>
        Instance?.products?.FirstOrDefault(product => product.box_id == boxId);

    /// <summary>
    /// Differs from getShopList only by the case of one letter; this one leaves failures to the
    /// caller.
    /// </summary>
    public static void GetShopList(Action<enStatusCode>? responseDel) => SysRequest.Request(enApiType.ShopsetList, responseDel);

    /// <summary>
    /// The same for callers that hold a blocker level: a failure gives it back and leads to the title.
    /// </summary>
    public static void getShopList(Action? finishDel) =>
        GetShopList(status =>
        {
            if (status == enStatusCode.OK)
            {
                // The blocker level is still held here, so finishDel has to give it back.
                finishDel?.Invoke();
                return;
            }
            // Given back before the title opens, as finishDel doesn't run on this path and nobody
            // else would do it.
            AppLoading.NOUI_Off();
            SysRequest.OpenTop(status);
        });

    public static void Check(int boxId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopsetCheck, responseDel, new Api.Shopset.Check.Request.Main { box_id = boxId });

    /// <summary>
    /// Unlike its namesake in SysRequestPurchase, it also sends a token.
    /// </summary>
    public static void Androidverify(string purchaseData, string signature, string token, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopsetAndroidverify, responseDel, new Api.Shopset.Androidverify.Request.Main
        {
            purchase_data = purchaseData,
            signature = signature,
            token = token,
        });

    /// <summary>
    /// Takes the token too, next to the receipt.
    /// </summary>
    public static void Iosverify(string receipt, string token, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopsetIosverify, responseDel, new Api.Shopset.Iosverify.Request.Main
        {
            receipt = receipt,
            token = token,
        });
}
