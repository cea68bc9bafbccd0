namespace K7.Api.Master;

/// <summary>A scout: a draw of cards.</summary>
public sealed class MScoutObject
{
    public int scout_id; // key
    public int scout_name_id; // text (D_Scout)
    public int sort_no; // display order of the scout in the scout list
    public int scout_type; // Sys.ScoutType: Premium 1, Friend 2, StartDush 3, Event 4, Compensation 5, Choice 6, Revival 7
    public int scout_resource_no; // unused
    public string? banner_url; // list picture, below base_url_image
    public string? banner_url_detail; // detail picture, below base_url_image
    public int? scout_explanation_id; // text (D_ScoutText)
    public int[]? card_resources; // cards featured
    public int? purchase_consume; // paid diamonds one draw costs when only paid ones may be used; null: not offered
    // cost of one draw (DiamondSingle 2): diamonds, or friend points for friend scouts; null: not offered
    public int? consume_once;
    public int? consume_continuously; // cost of a run of ten draws (DiamondContinuous 3); null: not offered
    public int? ticket_item_id1; // first item (m_item, a scout ticket or medal) that pays for a draw; null: none
    public int? ticket_consume_num1; // how many of the first item one draw costs
    public int? ticket_item_id2; // second item that pays for a draw; null: none
    public int? ticket_consume_num2; // how many of the second item one draw costs
    public int? ticket_item_id3; // third item that pays for a draw; null: none
    public int? ticket_consume_num3; // how many of the third item one draw costs
    public string? early_ed_date; // end of birthday revival and free medal scouts
    public string? ed_date; // unused
    public ItemEventInfoRootObject? bonus_once; // bonus items of a single draw
    public ItemEventInfoRootObject? bonus_continuously; // bonus items of a run of ten draws
}
