namespace K7.Api.Master;

/// <summary>A place for part-time jobs.</summary>
public sealed class MWorkspotObject
{
    public int workarea_id; // key with workspot_id
    public int workspot_id;
    public int workspot_name_id; // text (D_ArbeitSpot)
    public int spot_open_rank; // player rank from which the spot is open
    public int standby_time; // unused
    public ItemEventInfoRootObject? random_reward_item; // items that may turn up there
}
