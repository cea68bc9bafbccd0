/*
 * Lists the player's cards for full bloom and keeps the grayed-out ones at the end under whatever
 * key the player sorts by. Init hands the cards and the sorting method to the inherited ShowCards.
 * Taps go to the delegate given to the constructor, and its owner marks the result through
 * SetSelectCard and ReleaseSelectCard, so this list holds no choice of its own.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

public sealed partial class MemberEvolutionUltimate
{
    /// <summary>The cards, with those first that are ready.</summary>
    public sealed class ScrollViewCtrlWithSortFilterButton(SceneObject screen, Action<UCardObject> m_onSelectCardDel)
        : SortedList(screen)
    {
        /// <summary>What decides among cards that the player's own key finds equal.</summary>
        private static readonly (SortType Key, OrderType Order)[] m_kDefaultSortTypeList =
        [
            (SortType.Rarity, OrderType.Descending), (SortType.BloomCount, OrderType.Descending),
            (SortType.CardLevel, OrderType.Descending), (SortType.CharaId, OrderType.Ascending),
            (SortType.CardId, OrderType.Ascending), (SortType.GetDate, OrderType.Ascending),
        ];

        public void Init(List<UCardObject> uCardObjList, List<UCardObject> grayedOutList, Action finishDel) =>
            ShowCards(uCardObjList, grayedOutList, ultimateSettingSortFilter, m_onSelectCardDel, finishDel);

        /// <summary>A filter that lets nobody through is not kept for the next visit.</summary>
        public void OnFinishScreen()
        {
            if (m_btnSort.Sort() == 0)
                m_btnSort.RefreshSortFilterSetting();
        }

        public void SetSelectCard(UCardObject? uCardObj) => SetFrame(uCardObj, true);

        public void ReleaseSelectCard(UCardObject? uCardObj) => SetFrame(uCardObj, false);

        private int ultimateSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData)
        {
            // The player's key leads and is taken out of the defaults, so it is not compared
            // twice. With CardLevel chosen the keys run CardLevel, Rarity, BloomCount, CharaId,
            // CardId, GetDate.
            List<(SortType Key, OrderType Order)> keys =
                [(sortType, orderType), .. m_kDefaultSortTypeList.Where(key => key.Key != sortType)];
            var cards = CardData.memberCardDataList.Sort(
                keys.ConvertAll(key => key.Order), keys.ConvertAll(key => key.Key), filterData, Manager.MEventBoostObjList);
            // The grayed-out cards are moved back after the sort, so being ready outweighs even
            // the player's own key.
            return ShowSorted(cards.GetUCardObjList().GrayedOutLast(cards.GetGrayedOutList()), sortType, filterData);
        }
    }
}
