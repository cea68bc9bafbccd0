namespace K7.Api.Master;

/// <summary>What the training card of a camp event needs for a special training step.</summary>
public sealed class MEventCardSpecialtrainingObject
{
    public int event_id; // key with specialtraining
    public int specialtraining; // 1 to 3
    public int count; // cut-ins needed in all
}
