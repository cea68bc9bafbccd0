namespace K7.Api.User;

/// <summary>A present waiting in the present box.</summary>
public sealed class UBoxObject
{
    public int type; // Sys.ItemType
    public int num;
    public int? option_id; // which card, item, title or the like; may be null
    public long box_no; // key; names the present when it is taken
    public string? limit_date; // until when it can be taken
    public string? message; // why it was given
    public int new_flag; // above 0 while new
    public string? in_date; // when it arrived
}
