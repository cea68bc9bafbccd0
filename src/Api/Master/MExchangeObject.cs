namespace K7.Api.Master;

/// <summary>An offer of the exchange shop.</summary>
public sealed class MExchangeObject
{
    public int exchange_id; // key; sent with the exchange operation
    public uint exchange_explanation_id; // text (D_VoiceText for voice sets, else D_ItemText)
    public int exchange_category; // exchange tab, Sys.kExchangeCategory: Card 1, Item 2, Voice 3
    public int exchange_type; // AppSceneExchange.LimitType_Ex: Normal 1, Limited 2
    public uint sort_no; // display order within the tab
    public int max_count; // how many times the player may make the exchange; 0: no limit
    public string? ed_date; // end of the exchange; a null, empty or passed end keeps the exchange out of the list
    public int monthly_reset_flag; // unused
    public int special_exchange_flag; // 1: a special exchange that the normal exchange list leaves out
    public ItemEventInfoRootObject? from; // what the exchange costs
    public ItemEventInfoRootObject? to; // what the exchange gives
}
