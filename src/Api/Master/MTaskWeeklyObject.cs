namespace K7.Api.Master;

/// <summary>A weekly mission.</summary>
public sealed class MTaskWeeklyObject
{
    public int task_weekly_id; // key
    public int? task_explanation_id; // text (D_Challenge)
    public int task_type; // AppSceneChallenge.WeeklyType: Login 1, Lesson 2, Digest 3, Arbeit 4
    public int? max_clear_count; // count the task asks for
    public long? transition_link; // screen where the task is done
    public ItemEventInfoRootObject? reward;
}
