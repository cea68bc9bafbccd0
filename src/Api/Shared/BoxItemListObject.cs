namespace K7.Api.Shared;

/// <summary>A present as the box operations report it.</summary>
public sealed class BoxItemListObject
{
    public long box_no; // the present's number in the box
    public int type; // Sys.ItemType
    public int num;
    public int? option_id; // which of that kind, as in ItemEventInfoObject
}
