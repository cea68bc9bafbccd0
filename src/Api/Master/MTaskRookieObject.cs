namespace K7.Api.Master;

/// <summary>A rookie mission.</summary>
public sealed class MTaskRookieObject
{
    public int task_rookie_id; // key
    public int task_rookie_explanation_id; // text (D_RookieText)
    public int task_rookie_type; // kind of rookie task
    public int? max_clear_count; // count the task asks for
    public long? transition_link; // screen where the task is done
    public ItemEventInfoRootObject? reward;
}
