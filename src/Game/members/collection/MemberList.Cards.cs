/*
 * Shows the troupe's cards for practice or bloom, sorted and filtered, with a button that hides
 * cards at their level cap. Init hands listSettingSortFilter to ShowCards as the callback that
 * sorts and shows them. A press on the button flips m_isLvMaxOff and then sorts again, because the
 * flag is read only during a sort.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

public sealed partial class MemberList
{
    /// <summary>The cards, and the switch that hides those at their last level.</summary>
    public sealed class ListScrollViewCtrl : SortedList
    {
        private const string m_kLevelMaxSpriteName = "Mb_BtnFilter_{0}";

        private readonly CommonButton m_btnLvMaxLevelUp;
        private bool m_isLvMaxOff;

        public ListScrollViewCtrl(SceneObject screen) : base(screen)
        {
            m_btnLvMaxLevelUp = screen.Part<CommonButton>("Btn_LvMax");
            m_btnLvMaxLevelUp.SetDelegate(_ =>
            {
                SetLvMaxOff(!m_isLvMaxOff);
                m_btnSort.Sort();
            });
        }

        public void Init(Action finishDel, Action<UCardObject> onClick)
        {
            m_btnLvMaxLevelUp.SetActive(!IsEvolution);
            // Bloom hides the button, so a filter left on from before could not be switched off
            // there.
            SetLvMaxOff(false);
            CardData.refreshPos = true;
            ShowCards(CardData.memberCardDataList, listSettingSortFilter, onClick, finishDel);
        }

        public int listSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData)
        {
            var cards = CardData.memberCardDataList.Sort(orderType, sortType, filterData);
            // With the switch on, a card at level 40 of 40 is dropped and one at 39 stays.
            if (m_isLvMaxOff)
                cards.RemoveAll(card => card.CardLevel >= card.LevelMax);
            // ShowSorted gets another sort type than the one sorted by: BloomCount for bloom, and
            // for practice whatever levelUpSortType maps it to, or CardLevel if it has no entry.
            return ShowSorted(
                cards.GetUCardObjList().GrayedOutLast(CardData.memberCardDataList.GetGrayedOutList()),
                IsEvolution ? SortType.BloomCount : Manager.levelUpSortType.GetValueOrDefault(sortType, SortType.CardLevel),
                filterData);
        }

        private void SetLvMaxOff(bool isOff)
        {
            m_isLvMaxOff = isOff;
            m_btnLvMaxLevelUp.SetSprite(SysString.Format(m_kLevelMaxSpriteName, isOff ? 1 : 0));
        }
    }
}
