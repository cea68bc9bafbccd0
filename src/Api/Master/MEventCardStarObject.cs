namespace K7.Api.Master;

/// <summary>What the training card of a camp event needs for a lead skill level.</summary>
public sealed class MEventCardStarObject
{
    public int event_id; // key with star_level
    public int star_level; // up to 10
    public int count; // performances needed in all
}
