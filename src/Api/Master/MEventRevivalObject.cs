namespace K7.Api.Master;

/// <summary>An earlier event that a revival can bring back.</summary>
public sealed class MEventRevivalObject
{
    public int event_revival_id; // the revival that offers it
    public int event_id; // key
    public int original_event_id; // the event as it first ran
    public int original_program_id;
    public int original_event_type; // EventKind
    public string? original_op_date;
}
