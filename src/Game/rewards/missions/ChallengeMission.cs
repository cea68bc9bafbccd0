/*
 * Gives daily, weekly and limited missions one shape, so that lists, claims and notices need not
 * know which table a mission came from. All builds fresh records from the master tables, and Find
 * searches them by id. Progress is not stored in the record: Row looks it up in the player's data
 * at each access.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>A daily, weekly or limited mission. Their tables are alike but for their names.</summary>
public sealed record ChallengeMission(
    ChallengeType Kind, int Id, int TaskType, int? ExplanationId, int? MaxCount, long? Link, ItemEventInfoObject[] Rewards)
{
    /// <summary>The player's row, once the server counts.</summary>
    public UTask? Row => Kind switch
    {
        ChallengeType.Daily => SysUser.GetTaskDailyObject(Id),
        ChallengeType.Weekly => SysUser.GetTaskWeeklyObject(Id),
        _ => SysUser.GetTaskLimitedObject(Id),
    };

    /// <summary>
    /// Without a row both flags tests fail, so the mission counts as open. Flags 1/0 mean it can be
    /// claimed, 1/1 that it is done.
    /// </summary>
    public bool IsUnclaimed => Row is { clear_flag: 1, receipt_flag: 0 };
    public bool IsDone => Row is { clear_flag: 1, receipt_flag: 1 };

    /// <summary>Whether it asks for all others of its tab.</summary>
    public bool AsksForAll => Kind != ChallengeType.Weekly && TaskType == (int)AppSceneChallenge.DailyType.Clear;

    public string Description => ExplanationId is { } id ? SysString.Format(SysString.GetD_Challenge(id), MaxCount) : "";

    /// <summary>
    /// A null id equals no mission's id, so the result is then null.
    /// </summary>
    public static ChallengeMission? Find(ChallengeType kind, int? id) => All(kind).Find(mission => mission.Id == id);

    /// <summary>
    /// A missing table gives an empty list, and so does a kind without a table, such as Videos.
    /// </summary>
    public static List<ChallengeMission> All(ChallengeType kind) => kind switch
    {
        ChallengeType.Daily => [.. (SysMaster.Instance.m_task_daily ?? []).Select(task => new ChallengeMission(
            kind, task.task_daily_id, task.task_type, task.task_explanation_id, task.max_clear_count, task.transition_link,
            task.reward?.item_event_info ?? []))],
        ChallengeType.Weekly => [.. (SysMaster.Instance.m_task_weekly ?? []).Select(task => new ChallengeMission(
            kind, task.task_weekly_id, task.task_type, task.task_explanation_id, task.max_clear_count, task.transition_link,
            task.reward?.item_event_info ?? []))],
        ChallengeType.Limited => [.. (SysMaster.Instance.m_task_limited ?? []).Select(task => new ChallengeMission(
            kind, task.task_limited_id, task.task_type, task.task_explanation_id, task.max_clear_count, task.transition_link,
            task.reward?.item_event_info ?? []))],
        _ => [],
    };
}
