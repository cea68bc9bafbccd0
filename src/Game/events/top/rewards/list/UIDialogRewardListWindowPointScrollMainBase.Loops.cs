/*
 * Adds repeating rewards after the fixed ones. One of the two Set methods loads the repeating rows
 * and their spacing first; AddLoopRewardItem then works out how many rounds to show and turns the
 * steps of the ladder into rows.
 */
namespace K7.Game;

public abstract partial class UIDialogRewardListWindowPointScrollMainBase
{
    /// <summary>Continues a list beyond its last reward, to the end of the round that the player is in.</summary>
    public sealed class LoopRewardItemList
    {
        private const long MostPoints = 999_999_999;

        private List<MEventPointLoopRewardObject> m_loopRewardItemList = [];
        private int? pointSpacing;

        /// <summary>The points of one round.</summary>
        private long itemAdditionPoint => (long)(pointSpacing ?? 0) * m_loopRewardItemList.Count;

        public void SetLoopRewardItem(int event_id)
        {
            pointSpacing = SysMaster.GetEventObjectPassEventId(event_id)?.loop_interval_point;
            // Rows without items are dropped and do not lengthen a round: three rows left at a
            // spacing of 1,000 make 3,000 points.
            m_loopRewardItemList = SysMaster.GetEventPointLoopRewardObjectList(event_id)
                ?.FindAll(row => row.reward?.item_event_info is [_, ..]) ?? [];
        }

        public void SetLoopSpotRewardItem(int event_id, Sys.OutingSpot spot)
        {
            SetLoopRewardItem(event_id);
            // FindAll has made a new list, so this removal leaves the master data whole.
            m_loopRewardItemList.RemoveAll(row => row.spot_id != (int)spot);
        }

        public List<MEventPointRewardObjectExtension> AddLoopRewardItem(
            List<MEventPointRewardObjectExtension> list, int event_id, long eventPoint, Sys.OutingSpot? spot)
        {
            // The list comes back unchanged if there is no round to add, no reward to start from,
            // or the top one is not reached yet.
            if (itemAdditionPoint < 1 || list.MaxBy(row => row.min_event_point) is not { } top
                || eventPoint < top.min_event_point)
                return list;
            // Whole division plus one includes the current round. With the top at 10,000, rounds
            // of 3,000 and 14,500 points, it gives 2, so the list ends at 16,000.
            var rounds = (Math.Min(eventPoint, MostPoints) - top.min_event_point) / itemAdditionPoint + 1;
            var ladder = new RewardLadder([top], m_loopRewardItemList, pointSpacing);
            return [.. list, .. ladder.Between(ladder.Top, ladder.Top + rounds * itemAdditionPoint).Select(Row)];

            MEventPointRewardObjectExtension Row(MEventPointRewardObject step)
            {
                var row = new MEventPointRewardObjectExtension(step) { event_id = event_id, spot_id = (int?)spot ?? 0 };
                row.SetSpotEnable(true);
                return row;
            }
        }
    }
}
