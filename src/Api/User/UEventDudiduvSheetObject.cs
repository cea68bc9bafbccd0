namespace K7.Api.User;

/// <summary>One prize of a box.</summary>
public sealed class UEventDudiduvSheetObject
{
    public int event_id;
    public int dudiduv_type;
    public int dudiduv_id; // the prize
    public int count; // how many are drawn
}
