/*
 * Routes a claim for mission rewards by mission type to one of three operations, each with its own
 * record and id field. The overload for a single id wraps it in a list and takes the same path.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>Rewards of finished missions.</summary>
public static class SysRequestChallenge
{
    public static void Receive(ChallengeType type, int taskId, Action<enStatusCode>? responseDel) =>
        Receive(type, [taskId], responseDel);

    /// <summary>Only daily, weekly and limited missions are claimed here: for others nothing is sent and nobody hears.</summary>
    public static void Receive(ChallengeType type, IEnumerable<int> taskId, Action<enStatusCode>? responseDel)
    {
        // The ids are read inside the matching case, so a lazy sequence isn't run for a type
        // without one.
        switch (type)
        {
            case ChallengeType.Daily:
                Send(enApiType.TaskDaily, new Api.Task.Daily.Request.Main { task_daily_id_list = [.. taskId] });
                break;
            case ChallengeType.Weekly:
                Send(enApiType.TaskWeekly, new Api.Task.Weekly.Request.Main { task_weekly_id_list = [.. taskId] });
                break;
            case ChallengeType.Limited:
                Send(enApiType.TaskLimited, new Api.Task.Limited.Request.Main { task_limited_id_list = [.. taskId] });
                break;
        }

        // Shares responseDel with the three cases, which then differ in operation and record
        // alone.
        void Send(enApiType operation, object body) => SysRequest.Request(operation, responseDel, body);
    }
}
