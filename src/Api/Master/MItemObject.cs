namespace K7.Api.Master;

/// <summary>An item.</summary>
public sealed class MItemObject
{
    public int item_id; // key
    public int item_name_id; // text (D_Item)
    public int item_category; // Sys.ItemCategory: Consume 1, Training 2, Others 3
    public int detail_name_id; // text (D_ItemText)
    public int sort_no; // unused
    public int num_max_limit; // how many the player can hold
    public int limit_flag; // 1: the item expires
    public int? limit_date_type; // unused
    public int? limit_option_id; // unused
    public int effect_type; // for consume items Sys.ItemEffectType: LP 1, SP 2, EXP 3
    public int? effect_value; // SP or EXP it gives; for LP a percentage of the maximum
    public int unit_id; // text (Cmn) of the counting word
    public long? transition_link; // screen id where it is used; null: none
    public int change_type; // unused
    public int? change_item_id; // unused
}
