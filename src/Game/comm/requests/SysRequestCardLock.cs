namespace K7.Game;

/// <summary>Locking cards, so that none is sold or used up by mistake.</summary>
public static class SysRequestCardLock
{
    public static void Lock(long cardNo, int favoriteFlag, Action<enStatusCode>? responseDel) =>
        Lock([cardNo], favoriteFlag, responseDel);

    public static void Lock(long[] cardNoList, int favoriteFlag, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.CardLock, responseDel, new Api.Card.Lock.Request.Main
        {
            card_list = cardNoList,
            favorite_flag = favoriteFlag,
        });
}
