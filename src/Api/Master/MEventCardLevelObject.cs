namespace K7.Api.Master;

/// <summary>What the training card of a camp event needs for a level.</summary>
public sealed class MEventCardLevelObject
{
    public int event_id; // key with card_level
    public int card_level;
    public long point; // training points needed in all
}
