using static K7.Api.Mypage.Mypage.Response.Offerwall_leave;

namespace K7.Game;

/// <summary>Rewarded videos: how many are left today at each place, and the reward of one that was watched.</summary>
public static class SysRequestOfferwall
{
    /// <summary>The last list.</summary>
    public static Api.Offerwall.List.Response.Main? Instance => SysRequest.Store.OfferwallList?.body;

    /// <inheritdoc cref="Instance"/>
    public static Api.Offerwall.List.Response.Main? Master => Instance;

    /// <summary>The answer to the last reward.</summary>
    public static Api.Offerwall.Callback.Response.Main? MasterCallback => SysRequest.Store.OfferwallCallback?.body;

    public static Offerwall_leaveObject? GetOfferwallListObject(int placeId) =>
        Instance?.offerwall_leave?.FirstOrDefault(row => row.place == placeId);

    /// <summary>The place as it stands after the last reward.</summary>
    public static Offerwall_leaveObject? GetOfferwallCallBackListObject(int placeId) =>
        MasterCallback?.offerwall_leave?.FirstOrDefault(row => row.place == placeId);

    public static void List(Action<enStatusCode>? responseDel) => SysRequest.Request(enApiType.OfferwallList, responseDel);

    /// <summary>The same for callers who only go on when it worked; else the way leads back to the title.</summary>
    public static void getApplovinList(Action? finishDel) =>
        List(status =>
        {
            if (status == enStatusCode.OK)
                finishDel?.Invoke();
            else
                SysRequest.OpenTop(status);
        });

    /// <summary>Tells that a video begins.</summary>
    public static void Register(string vendor, string placement, string place, string story, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OfferwallRegister, responseDel, new Api.Offerwall.Register.Request.Main
        {
            vendor = vendor,
            placement = placement,
            place = place,
            story_id = story,
        });

    /// <summary>Claims the reward of a watched video.</summary>
    public static void Callback(string token, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OfferwallCallback, responseDel, new Api.Offerwall.Callback.Request.Main { token = token });

    public static void Get(string pseudo, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.OfferwallGet, responseDel, new Api.Offerwall.Get.Request.Main { pseudo = pseudo });

    public static void Refresh(Action<enStatusCode>? responseDel) => SysRequest.Request(enApiType.OfferwallRefresh, responseDel);
}
