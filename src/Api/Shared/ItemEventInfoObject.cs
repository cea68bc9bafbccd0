namespace K7.Api.Shared;

/// <summary>One kind of item and how many.</summary>
public sealed class ItemEventInfoObject
{
    public int type; // Sys.ItemType
    public int num;
    public int? option_id; // which card, item, title or the like; null for kinds that need none
    public int option2_id; // capsule rarity of an event gacha result, 1 to 4
    public int min_event_point; // for event point rewards: the points that reach it
    public int new_flag; // 1 when it is new to the player
}
