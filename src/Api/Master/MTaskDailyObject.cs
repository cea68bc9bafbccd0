namespace K7.Api.Master;

/// <summary>A daily mission.</summary>
public sealed class MTaskDailyObject
{
    public int task_daily_id; // key
    public int? task_explanation_id; // text (D_Challenge)
    public int task_type; // AppSceneChallenge.DailyType: Lesson 1, Digest 2, Arbeit 3, Clear 255
    public int? max_clear_count; // count the task asks for
    public long? transition_link; // screen where the task is done
    public ItemEventInfoRootObject? reward;
}
