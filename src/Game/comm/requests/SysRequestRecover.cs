namespace K7.Game;

/// <summary>Filling up stamina and experience with an item or paid currency; the recover type says which.</summary>
public static class SysRequestRecover
{
    public static void Lp(int recoverType, int? id, int count, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopLp, responseDel, new Api.Shop.Lp.Request.Main
        {
            consume_type = recoverType,
            id = id,
            count = count,
        });

    public static void Sp(int recoverType, int? id, int count, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopSp, responseDel, new Api.Shop.Sp.Request.Main
        {
            consume_type = recoverType,
            id = id,
            count = count,
        });

    public static void Exp(int recoverType, int? id, int count, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopExp, responseDel, new Api.Shop.Exp.Request.Main
        {
            consume_type = recoverType,
            id = id ?? 0,
            count = count,
        });
}
