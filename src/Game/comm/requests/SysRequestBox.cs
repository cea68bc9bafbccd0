/*
 * Names the wanted presents by number in Get's request record, while List and History are sent
 * without one. SysRequest reports the outcome to the caller's callback.
 */
namespace K7.Game;

/// <summary>The present box.</summary>
public static class SysRequestBox
{
    public static void Get(long[] boxNoList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.BoxGet, responseDel, new Api.Box.Get.Request.Main { box_no_list = boxNoList });

    public static void List(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.BoxList, responseDel);

    public static void History(Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.BoxHistory, responseDel);
}
