using K7.Game;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Play.Scenes;

/// <summary>The shop's notices that neither the local server nor the stand-in store gives an occasion for.</summary>
public static class Shops
{
    public static void ShopOffline() => Failure(DialogId.Di_Buy_Text_12);

    public static void ShopStoreUnavailable() => Failure(DialogId.Di_Buy_Text_14);

    public static void ShopStoreBusy() => Failure(DialogId.Di_Buy_Text_15);

    public static void ShopProductUnavailable() => Failure(DialogId.Di_Buy_Text_16);

    public static void ShopSignatureInvalid() => Failure(DialogId.Di_Buy_Text_17);

    public static void ShopInterrupted() => InAppPurchaseManager.Instance!.ExceptionDialog(Gallery.Tag, null);

    public static void ShopRestricted()
    {
        // An earlier scene may have made the manager, for another tag.
        var manager = UIDialogRecoverManager.Of(Gallery.Tag);
        manager.TagName = Gallery.Tag;
        manager.InError();
    }

    private static void Failure(DialogId text) => new ShopNotice(() => Gallery.Tag).In(DialogId.Di_BuyInfo_04, text);
}
