using K7.Server.Rules;
using static K7.Api.enApiType;

namespace K7.Server.Home;

using Daily = Api.Task.Daily;
using Limited = Api.Task.Limited;
using Rookie = Api.Task.Rookie.Response;
using Weekly = Api.Task.Weekly;

/// <summary>Sends the rewards of missions to the present box. Those that can't be claimed are passed over.</summary>
internal static class MissionOperations
{
    private const int RookiePanels = 9;

    public static void AddTo(Handlers handlers)
    {
        handlers.Add<Daily.Request.Main, Daily.Response.Main>(TaskDaily,
            (call, request) => new() { task_daily_achievement = Claim(call, MissionKind.Daily, request.task_daily_id_list) });
        handlers.Add<Weekly.Request.Main, Weekly.Response.Main>(TaskWeekly,
            (call, request) => new() { task_weekly_achievement = Claim(call, MissionKind.Weekly, request.task_weekly_id_list) });
        handlers.Add<Limited.Request.Main, Limited.Response.Main>(TaskLimited,
            (call, request) =>
                new() { task_limited_achievement = Claim(call, MissionKind.Limited, request.task_limited_id_list) });
        handlers.Add(TaskRookie, AnswerRookie);
    }

    private static Rookie.Main AnswerRookie(Call call)
    {
        var answer = new Rookie.Main
        {
            task_rookie_achievement = Pay(call, MissionKind.Rookie, [.. Enumerable.Range(1, RookiePanels)]),
        };
        // Mission 10 stands for the whole board. Once it is received, the player is no beginner any more.
        var board = Rows.Open(ref call.User.u_task_rookie, row => row.task_rookie_id,
            new() { task_rookie_id = RookiePanels + 1 });
        if (board.receipt_flag == 1
            || call.User.u_task_rookie!.Count(row => row != board && row.receipt_flag == 1) < RookiePanels)
            return answer;
        board.clear_flag = board.receipt_flag = 1;
        answer.task_rookie_all_achievement = Goods.Send(call, call.Rules.rookie_all_reward, "Rookie missions");
        return answer;
    }

    // Clients show the reward after any success, so a claim that pays nothing must fail.
    private static ItemEventInfoRootObject Claim(Call call, MissionKind kind, int[]? ids) =>
        Missions.All(call).Any(mission => IsDue(mission, kind, ids))
            ? Pay(call, kind, ids)
            : throw new Refusal(enStatusCode.BadRequest, "Nothing is due.");

    private static bool IsDue(Mission mission, MissionKind kind, int[]? ids) =>
        mission.Kind == kind && mission.Row is { clear_flag: 1, receipt_flag: 0 } && ids?.Contains(mission.Id) == true;

    private static ItemEventInfoRootObject Pay(Call call, MissionKind kind, int[]? ids)
    {
        var rewards = new ItemEventInfoRootObject { item_event_info = [] };
        foreach (var mission in Missions.All(call).ToArray())
        {
            if (!IsDue(mission, kind, ids))
                continue;
            mission.Row.receipt_flag = 1;
            Goods.Join(rewards, Goods.Send(call, mission.Reward, "Mission reward"));
        }
        return rewards;
    }
}
