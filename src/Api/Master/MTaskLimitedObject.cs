namespace K7.Api.Master;

/// <summary>A limited mission.</summary>
public sealed class MTaskLimitedObject
{
    public int task_limited_id; // key
    public int? task_explanation_id; // text (D_Challenge)
    public int task_type; // AppSceneChallenge.LimitedType: Login 1, Lesson 2, Digest 3, Arbeit 4, Flower 5
    public int option_id; // unused
    public int? max_clear_count; // count the task asks for
    public long? transition_link; // screen where the task is done
    public ItemEventInfoRootObject? reward;
}
