namespace K7.Api.Master;

/// <summary>A prize in such a box.</summary>
public sealed class MEventDudiduvSheetObject
{
    public int event_id;
    public int dudiduv_type; // the box
    public int dudiduv_id;
    public int max_count; // how many the box holds
    public ItemEventInfoRootObject? reward;
}
