namespace K7.Game;

/// <summary>
/// What the start-up chain asks for: addresses, the player with the master data, and the parts of these that seldom
/// change.
/// </summary>
public static class SysRequestInfo
{
    private static readonly PerGame<Action?> Listeners = new();

    /// <summary>The products that can be bought are known. The store's service starts then.</summary>
    public static event Action? ProductsKnown { add => Listeners.Value += value; remove => Listeners.Value -= value; }

    public static void Config(Action<enStatusCode>? responseDel) => SysRequest.Request(enApiType.InfoConfig, responseDel);

    public static void Basic(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.InfoBasic, status =>
        {
            if (status is enStatusCode.OK or enStatusCode.RequiredPlayerInfo)
                AppUser.IsRequiredPlayerInfo = status == enStatusCode.RequiredPlayerInfo;
            if (status == enStatusCode.OK)
                AppUser.RefreshStatus();
            responseDel?.Invoke(status);
        });

    /// <summary>Comes from the disk while the server has nothing newer; so does <see cref="Event"/>.</summary>
    public static void Low(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.InfoLow, status =>
        {
            if (status == enStatusCode.OK)
            {
                AppUser.Instance?.LocalPush_lp();
                if (SysRequest.Store is { masterData.m_product: [_, ..], lowData.master.m_product_set: not null })
                    Listeners.Value?.Invoke();
            }
            responseDel?.Invoke(status);
        });

    public static void Event(Action<enStatusCode>? responseDel) => SysRequest.Request(enApiType.InfoEvent, responseDel);

    /// <summary>Asks for suggested players, or for these and all friend lists.</summary>
    public static void Friend(bool isAll, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(
            enApiType.InfoFriend,
            status =>
            {
                if (status == enStatusCode.OK && isAll)
                {
                    AppUser.DateFriendList = SysRequest.Store.InfoFriend?.body?.friend_list_date;
                    AppUser.DateFriendAccept = SysRequest.Store.InfoFriend?.body?.friend_accept_list_date;
                }
                responseDel?.Invoke(status);
            },
            new Api.Info.Friend.Request.Main { all_flag = isAll ? 1 : 0 });
}
