using UseItemInfo = K7.Game.UIDialogRecoverManager.UseItemInfo;

namespace K7.Game;

/// <summary>Filling up stamina and experience with an item or paid currency; the recover type says which.</summary>
public static class SysRequestRecover
{
    public static void Lp(UseItemInfo m_item, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopLp, responseDel, new Api.Shop.Lp.Request.Main
        {
            consume_type = (int)m_item.recoverType,
            id = m_item.ID,
            count = m_item.count,
        });

    /// <summary>Notes first how things stand, for the dialog that shows before and after.</summary>
    public static void Sp(UseItemInfo m_item, Action<enStatusCode>? responseDel)
    {
        if (UIDialogRecoverManager.Instance is { } manager)
            (manager.TempSpValue, manager.TempDiamondValue) = (AppUser.Sp, SysUser.DiamondCount);
        SysRequest.Request(enApiType.ShopSp, responseDel, new Api.Shop.Sp.Request.Main
        {
            consume_type = (int)m_item.recoverType,
            id = m_item.ID,
            count = m_item.count,
        });
    }

    public static void Exp(UseItemInfo m_item, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ShopExp, responseDel, new Api.Shop.Exp.Request.Main
        {
            consume_type = (int)m_item.recoverType,
            id = m_item.ID ?? 0,
            count = m_item.count,
        });
}
