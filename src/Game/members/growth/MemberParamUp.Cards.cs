/*
 * Joins the card list, the step count and the train button of the training screen. The chosen card
 * is kept here, while the count and the two flags for items and coins live in MemberParamUpInfo. A
 * tap or a change of count is written there first, and onChangeParamUpCount then sets the buttons
 * from it. The train button leads by those flags to the confirmation and the request, or to one of
 * three shortage dialogs.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberParamUp
{
    /// <summary>The cards, the count of steps, and the way from them to the training.</summary>
    public sealed class ParamUpScrollViewCtrl : SortedList
    {
        private readonly MemberParamUpInfo m_paramInfo;
        private readonly CommonButton m_btnParamUp;
        private readonly CommonButton m_btnParamUpPlus;
        private readonly CommonButton m_btnParamUpMinus;
        private UCardObject? m_baseUCardObj;
        private Action<Action> m_onEndScreenDel = null!;

        public ParamUpScrollViewCtrl(SceneObject screen) : base(screen)
        {
            m_paramInfo = screen.Part<MemberParamUpInfo>("Preview");
            m_btnParamUp = screen.Part<CommonButton>("Btn_Train");
            m_btnParamUpPlus = screen.Part<CommonButton>("Btn_Plus");
            m_btnParamUpMinus = screen.Part<CommonButton>("Btn_Minus");
            m_btnParamUp.SetDelegate(_ => onParamUp());
            m_btnParamUpPlus.SetDelegate(_ => onClickPlusButton());
            m_btnParamUpMinus.SetDelegate(_ => onClickMinusButton());
        }

        public void Init(Action<Action> onEndScreenDel, Action finishDel)
        {
            m_onEndScreenDel = onEndScreenDel;
            CardData.refreshPos = true;
            ShowCards(CardData.memberCardDataList, paramUpSettingSortFilter, onTapCard, () =>
            {
                // Preselects the card that another screen left in the scene, then empties that
                // slot so it is used once. onTapCard toggles, so this needs an empty choice to
                // start from, which Release leaves behind.
                onTapCard(Scene.GetBaseUcardObj);
                Scene.GetBaseUcardObj = null;
                finishDel();
            });
        }

        /// <param name="card">Nothing takes the choice back.</param>
        public void onTapCard(UCardObject? card)
        {
            SetFrame(m_baseUCardObj, false);
            // The same card again, or null, ends with nothing chosen.
            m_baseUCardObj = card?.card_no == m_baseUCardObj?.card_no ? null : card;
            SetFrame(m_baseUCardObj, true);
            // Has to precede onChangeBaseCard: it puts the count back to one step and works out
            // the flags that the buttons are set from.
            m_paramInfo.SetBaseCard(m_baseUCardObj);
            onChangeBaseCard();
        }

        public void Release() => onTapCard(null);

        public void onChangeBaseCard() => onChangeParamUpCount();

        public void onClickPlusButton() => addSteps(1);

        public void onClickMinusButton() => addSteps(-1);

        public void onChangeParamUpCount()
        {
            var count = m_paramInfo.currentParamUpCount;
            m_btnParamUp.Offer(m_baseUCardObj is not null, m_paramInfo is { isEnoughItem: true, isEnoughCoin: true });
            // Plus looks one step ahead. For a card trained once with the count at 2, it asks for
            // 3, and 1 + 3 exceeds the limit of 3, so plus goes off. Without a card the comparison
            // with null is false, and plus is off too.
            m_btnParamUpPlus.SetAvailable(m_paramInfo.CanSetParamUpCount(count + 1));
            // Minus is on from 2 upward, which keeps the count at 1 or more.
            m_btnParamUpMinus.SetAvailable(count > 1);
            m_btnParamUp.SetFixedString(count);
        }

        public int paramUpSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData)
        {
            var cards = CardData.memberCardDataList;
            // The player's key decides the order only; ShowSorted is given the training level
            // whatever that key is.
            return ShowSorted(
                cards.Sort(orderType, sortType, filterData).GetUCardObjList().GrayedOutLast(cards.GetGrayedOutList()),
                SortType.SpecialTrainingLevel, filterData);
        }

        private void addSteps(int steps)
        {
            m_paramInfo.SetParamUpCount(m_paramInfo.currentParamUpCount + steps);
            onChangeParamUpCount();
        }

        private void onParamUp()
        {
            // Both values are fixed before a dialog opens, so the request and the staging scene
            // speak of the same card and count.
            var (cardNo, count) = (m_baseUCardObj!.card_no, m_paramInfo.currentParamUpCount);
            // Items come first in the pair, coins second. The default case is the lack of both.
            switch (m_paramInfo.isEnoughItem, m_paramInfo.isEnoughCoin)
            {
                case (true, true):
                    Dialogs.ParamUpConfirmDialogOpen(count, () => Requests.CardSpecialTraining(
                        cardNo, count, () => AppSceneMemberStaging.SceneNextToParamUp(cardNo, count)));
                    break;
                case (true, false):
                    ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text34, m_onEndScreenDel);
                    break;
                case (false, true):
                    ShortageDialogOpen(Text.Mb_Dialog_Title34, Text.Mb_Dialog_Text35, m_onEndScreenDel);
                    break;
                default:
                    ShortageDialogOpen(Text.Mb_Dialog_Title35, Text.Mb_Dialog_Text36, m_onEndScreenDel);
                    break;
            }
        }
    }
}
