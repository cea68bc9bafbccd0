/*
 * Joins the player's place rows to their master rows and gathers the campaign texts, as a snapshot
 * that the rest of the screen reads. Create fills both collections from the loaded user and master
 * tables, with MasterOf doing the join. Areas and places keep the order of the user's rows, and
 * list rows are later addressed by that position.
 */
namespace K7.Game;

public sealed partial class ArbeitUnitSelData
{
    /// <summary>The player's places by their areas, and what the campaigns announce.</summary>
    public sealed class ArbeitData
    {
        public readonly List<string> campaignList = [];
        public readonly OrderedDictionary<int, AreaData> areaList = [];

        public sealed class AreaData(int areaId)
        {
            public readonly int areaId = areaId;
            public readonly OrderedDictionary<int, SpotData> spotDataList = [];
        }

        public sealed class SpotData(UWorkspotObject spot, MWorkspotObject master)
        {
            public readonly int areaId = spot.workarea_id;
            public readonly int spotId = spot.workspot_id;
            public readonly string spotName = SysString.GetD_ArbeitSpot(master.workspot_name_id);
            /// <summary>
            /// A missing status makes the comparison false, so the place counts as closed.
            /// </summary>
            public readonly bool openFlg = SysUser.Instance.u_status?.player_rank >= master.spot_open_rank;
            public readonly bool clearFlg = spot.new_flag < 1;
            public readonly DateTime enableTime = CoolDown.EndOf(spot);
            public readonly int maxCoin;
            public readonly ItemEventInfoObject[] itemList = master.random_reward_item?.item_event_info ?? [];
        }

        public static MWorkspotObject? MasterOf(UWorkspotObject spot) => Array.Find(SysMaster.Instance.m_workspot ?? [],
            row => row.workarea_id == spot.workarea_id && row.workspot_id == spot.workspot_id);

        /// <summary>
        /// Meant to run once per instance, since campaign texts are appended without clearing the
        /// list.
        /// </summary>
        public void Create()
        {
            foreach (var campaign in SysMaster.GetCampaignInfoArbeit())
                campaignList.Add(SysString.GetArbeitUnitSel(campaign.campaign_detail_name_id ?? 0));
            foreach (var spot in SysUser.Instance.u_workspot ?? [])
            {
                // The area goes in before the master lookup, so a place without a master row is
                // dropped while its area stays.
                areaList.TryAdd(spot.workarea_id, new AreaData(spot.workarea_id));
                if (MasterOf(spot) is { } master)
                    areaList[spot.workarea_id].spotDataList.TryAdd(spot.workspot_id, new SpotData(spot, master));
            }
        }

        public int GetCampaignCount() => campaignList.Count;

        /// <summary>
        /// An index out of range gives an empty text.
        /// </summary>
        public string GetCampaignString(int index) => campaignList.ElementAtOrDefault(index) ?? "";
    }
}
