namespace K7.Api.Master;

/// <summary>A box of an event's capsule gacha.</summary>
public sealed class MEventDudiduvObject
{
    public int event_id; // key with dudiduv_type
    public int dudiduv_type; // Sys.DudiduvType: BoxA 1 to BoxF 6
    public int consume_once; // event points one draw costs
    public int loop_flag; // 1: filled again when empty
    public int add_point; // event points a draw costs more with each filling
}
