/*
 * Handles putting cards away from the troupe into the storage, on one tab of the group. Taps
 * toggle cards in m_selection, and ShowSelectCount brings greying, buttons and counters in line
 * with it. onMoveStorage checks the troupe's minimum and asks for confirmation; moveStorageAPI
 * sends the request and repeats the move in the local lists once it is answered.
 */
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberTabList
{
    /// <summary>The tab on which the player chooses up to twenty actors and puts them away.</summary>
    public sealed partial class ScrollViewCtrlGroup
    {
        private readonly CardSelection m_selection = new();
        private readonly SceneObject m_ctrlInfo03;
        private readonly ButtonGrayedOut m_btnClear;
        private readonly ButtonGrayedOut m_btnStorage;
        /// <summary>
        /// Shows the count of the storage, not of the troupe: the constructor binds it to
        /// Label_StorageNum.
        /// </summary>
        private readonly LabelBase m_memberNum;
        private readonly LabelBase m_selectNum;
        private Action? m_jumpStorage;

        private int StorageCount => Manager.StorageCardCount + m_selection.Count;

        public void onClick(UCardObject card)
        {
            m_selection.Toggle(card);
            ShowSelectCount();
        }

        /// <summary>Explains a card that is grey only because the storage has no room for it.</summary>
        public void onGrayedOutClick(UCardObject card)
        {
            // Only a card that is found in the list with listStorage false gets the message. A
            // missing card, a full selection or a set flag ends here in silence.
            if (m_selection.IsFull || CardData.memberCardDataList.GetCardData(card) is not { grayedOutData.listStorage: false })
                return;
            AppBasicCueSheet.ClickPlay();
            Dialogs.SimpleMiYesDialogOpen(
                SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Title01),
                SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Get_Text02),
                Say(Text.Mb_ToWaitingRoom), UIDialog.Icon.Caution, m_jumpStorage);
        }

        public void onClear()
        {
            m_selection.Clear();
            ShowSelectCount();
        }

        public void onMoveStorage()
        {
            if (Manager.CheckMinCardCout(CardData.memberCardDataList.GetUCardObjList(), m_selection.Cards))
                Dialogs.BelowMinMemberDialogOpen();
            else
                Dialogs.ListConfirmPartnerDialogOpen(m_selection.Cards, MemberConfirmMove.DialogType.MemberList, moveStorageAPI);
        }

        private void ShowSelectCount()
        {
            // StorageCount already includes the selection: 48 stored and 2 selected fill a storage
            // of 50, so isFull is true before anything has moved.
            m_selection.GrayOut(CardData.memberCardDataList, isFull: StorageCount >= Manager.MaxPossessionStorage);
            var isAny = m_selection.Count > 0;
            m_btnClear.Enable(isAny);
            m_btnStorage.Enable(isAny);
            m_memberNum.Text = m_selection.Counter(StorageCount, Manager.MaxPossessionStorage);
            m_selectNum.Text = m_selection.Counter(m_selection.Count, m_selection.Limit);
        }

        private void moveStorageAPI() => Requests.CardStorageMovePutAway(m_selection.Cards.GetCardNoList(), () =>
        {
            // Both lines read the selection, so it is emptied only afterwards, in cardReset.
            CardData.memberCardDataList.Remove(m_selection.Cards);
            CardData.storageCardDataList.Add(m_selection.Cards);
            Dialogs.SimpleMiYesDialogOpen(
                Say(Text.Mb_Dialog_Title23), Say(Text.Mb_Dialog_Text16), Say(Text.Mb_ToWaitingRoom),
                UIDialog.Icon.Info, m_jumpStorage, cardReset);
        });

        private void cardReset()
        {
            onClear();
            SortAnew();
        }
    }
}
