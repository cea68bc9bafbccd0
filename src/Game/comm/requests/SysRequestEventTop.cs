namespace K7.Game;

/// <summary>The top screen of an event.</summary>
public static class SysRequestEventTop
{
    /// <param name="onErrorDel">Hears the statuses that lead back to the title, before their dialog opens.</param>
    public static void Event(int eventId, Action<enStatusCode>? responseDel, Action<enStatusCode>? onErrorDel) =>
        SysRequest.Request(
            enApiType.MypageEventmypage,
            responseDel,
            onErrorDel,
            new Api.Mypage.Eventmypage.Request.Main { event_id = eventId });
}
