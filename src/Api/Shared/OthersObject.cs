namespace K7.Api.Shared;

/// <summary>Part of the schema, carried by no reply.</summary>
public sealed class OthersObject
{
    public ItemEventInfoRootObject? item_event_info_root;
    public ItemSaveInfoObject? item_save_info;
    public FriendListObject[]? friend_list;
    public BoxItemListObject? box_item_list;
    public RankingBorderInfoObject[]? ranking_border_info;
    public RankingListObject[]? ranking_list;
}
