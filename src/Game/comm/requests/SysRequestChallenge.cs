namespace K7.Game;

/// <summary>Rewards of finished missions.</summary>
public static class SysRequestChallenge
{
    public static void Daily(int[] taskIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TaskDaily, responseDel, new Api.Task.Daily.Request.Main { task_daily_id_list = taskIdList });

    public static void Weekly(int[] taskIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TaskWeekly, responseDel, new Api.Task.Weekly.Request.Main
        {
            task_weekly_id_list = taskIdList,
        });

    public static void Limited(int[] taskIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.TaskLimited, responseDel, new Api.Task.Limited.Request.Main
        {
            task_limited_id_list = taskIdList,
        });
}
