/*
 * Lets the player select stored cards and move them back into the troupe. Init fills the list, a
 * tap toggles a card in m_selection, and selectCard brings greying, buttons and counters in line
 * with it. onMemberList asks for confirmation and sends the request, and onMoved then makes the
 * same move in the local lists. The selection must last until cardReset, since the request and
 * onMoved both read it.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberStorage
{
    /// <summary>The stored cards, and which of them are chosen to come back.</summary>
    public sealed class StorageScrollViewCtrl : SortedList
    {
        private readonly CardSelection m_selection = new();
        private readonly CommonButton m_btnClear;
        private readonly CommonButton m_btnMemberList;
        private readonly Label m_memberNum;
        private readonly Label m_selectNum;
        private Action? m_jumpMemberTop;
        private Action? m_jumpShop;
        private Action? m_jumpMemberList;

        public StorageScrollViewCtrl(SceneObject screen) : base(screen)
        {
            (m_memberNum, m_selectNum) = (screen.Part<Label>("Label_MemberNum"), screen.Part<Label>("Label_SelectNum"));
            (m_btnClear, m_btnMemberList) = (screen.Part<CommonButton>("Btn_Clear"), screen.Part<CommonButton>("Btn_TakeOut"));
            m_btnClear.SetDelegate(_ => onClear());
            m_btnMemberList.SetDelegate(_ => onMemberList());
        }

        /// <summary>How many the troupe would have with those who are chosen.</summary>
        public int MemberCardCount => Manager.MemberCardCount + m_selection.Count;

        public void Init(Action finishDel, Action jumpMemberTop, Action jumpShop, Action jumpMemberList)
        {
            (m_jumpMemberTop, m_jumpShop, m_jumpMemberList) = (jumpMemberTop, jumpShop, jumpMemberList);
            CardData.refreshPos = true;
            m_selection.Clear();
            // The selection state is applied before finishDel, so greying and counters are set
            // when the screen comes in.
            ShowCards(CardData.storageCardDataList, storageSettingSortFilter, onClick, () =>
            {
                selectCard();
                finishDel();
            }, onGrayedOutClick: onGrayedOutClick);
        }

        public int storageSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData) => ShowSorted(
            CardData.storageCardDataList.Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

        public void onClick(UCardObject card)
        {
            m_selection.Toggle(card);
            selectCard();
        }

        /// <summary>Says so if the card is grey because the troupe is full.</summary>
        public void onGrayedOutClick(UCardObject card)
        {
            // A full selection or a set listStorage already accounts for the grey, so the tap is
            // ignored; the dialog is left for the full troupe.
            if (m_selection.IsFull || CardData.storageCardDataList.GetCardData(card) is { grayedOutData.listStorage: true })
                return;
            AppBasicCueSheet.ClickPlay();
            Dialogs.StorageCardLimitDialog(null, m_jumpMemberTop, m_jumpShop);
        }

        public void onClear()
        {
            m_selection.Clear();
            selectCard();
        }

        /// <summary>
        /// The card numbers are collected when the player confirms, not when the dialog opens.
        /// </summary>
        public void onMemberList() => Dialogs.ListConfirmPartnerDialogOpen(
            m_selection.Cards, MemberConfirmMove.DialogType.StorageList,
            () => Requests.CardStorageMoveTakeOut(m_selection.Cards.GetCardNoList(), onMoved));

        private void selectCard()
        {
            var hasChosen = m_selection.Count > 0;
            // Selected cards count as if they had moved: 97 in the troupe and 3 selected reach a
            // capacity of 100, and isFull becomes true.
            m_selection.GrayOut(CardData.storageCardDataList, isFull: MemberCardCount >= Manager.MaxPossessionMember);
            m_btnClear.SetAvailable(hasChosen);
            m_btnMemberList.SetAvailable(hasChosen);
            m_memberNum.Write(m_selection.Counter(MemberCardCount, Manager.MaxPossessionMember));
            m_selectNum.Write(m_selection.Counter(m_selection.Count, m_selection.Limit));
        }

        private void onMoved()
        {
            // Takes the user's current object for each card number and keeps the selected one if
            // the lookup gives null. Both list changes need the selection, which is why it is
            // cleared later.
            CardData.memberCardDataList.Add(m_selection.Cards.ConvertAll(card => SysUser.GetCardObject(card.card_no) ?? card));
            CardData.storageCardDataList.Remove(m_selection.Cards);
            Dialogs.SimpleMiYesDialogOpen(
                Say(Text.Mb_Dialog_Title23), Say(Text.Mb_Dialog_Text15),
                Say(Text.Mb_ToMemberList), UIDialog.Icon.Info, m_jumpMemberList, cardReset);
        }

        /// <summary>
        /// The selection is emptied before the new sort, as its cards have left the storage list.
        /// </summary>
        private void cardReset()
        {
            onClear();
            SortAnew();
        }
    }
}
