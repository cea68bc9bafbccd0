namespace K7.Api.User;

/// <summary>A stock of one item.</summary>
public sealed class UItemObject
{
    public int item_id; // key
    public int num;
    public string? consume_date; // until when they can be used; null: without end
}
