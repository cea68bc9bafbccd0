namespace K7.Game;

/// <summary>Things for paid currency.</summary>
public static class SysRequestShop
{
    public static void Cardmax(int openCardMaxCount, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopCardmax, responseDel, new Api.Shop.Cardmax.Request.Main
        {
            open_card_max_count = openCardMaxCount,
        });

    /// <summary>Asks for the history of the paid currency.</summary>
    public static void Support(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopSupport, responseDel);
}
