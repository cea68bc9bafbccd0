namespace K7.Api.Master;

/// <summary>A talk between two members on an outing.</summary>
public sealed class MEventSdTalkObject
{
    public int event_id;
    public int talk_id;
    public int bloom_group_id1; // both groups have to be in the cast
    public int bloom_group_id2;
    public int talk_rate; // chance in thousandths
}
