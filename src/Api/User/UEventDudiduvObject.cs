namespace K7.Api.User;

/// <summary>One event gacha box of the player.</summary>
public sealed class UEventDudiduvObject
{
    public int event_id;
    public int dudiduv_type; // Sys.DudiduvType: BoxA 1 to BoxF 6
    public int loop_count; // how often the box has been filled, from 1
    public int lottery_flag; // unused
    public int complete_flag; // 1 when the box is empty
}
