using FilterData = K7.Game.SortFilterCommon.FilterData;
using Icon = K7.Game.UIDialog.Icon;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberEvolution
{
    /// <summary>The possible partners, and the way from choosing them to the bloom.</summary>
    public sealed class EvolusionScrollViewCtrl(SceneObject screen) : ScrollViewCtrl(screen.Part("CardList"))
    {
        private readonly CardSelection m_partners = new();
        private SortDisplay m_sortDisplay = null!;
        private SortFilter m_sortFilter = null!;
        private MemberEvolutionInfo m_evolutionInfo = null!;
        private CommonButton m_btnEvolution = null!;
        private CommonButton m_btnMaxEvolution = null!;
        private CommonButton m_btnUnlock = null!;
        private UCardObject m_baseUCardObj = null!;
        private MCardObject m_baseMCardObj = null!;
        private List<UCardObject> m_sameGroupUCardObjList = [];
        private Action<Action> m_onEndScreenDel = null!;

        public void OnAwake()
        {
            m_sortDisplay = new(screen);
            m_sortFilter = new(screen, screen) { settingSortFilterDel = evolutionSettingSortFilter };
            m_evolutionInfo = screen.Part<MemberEvolutionInfo>("Preview");
            m_btnEvolution = screen.Part<CommonButton>("Btn_Evolution");
            m_btnMaxEvolution = screen.Part<CommonButton>("Btn_MaxEvolution");
            m_btnEvolution.SetDelegate(onEvolution);
            m_btnMaxEvolution.SetDelegate(onEvolution);
            m_btnUnlock = screen.Part<CommonButton>("Btn_Unlock");
            m_btnUnlock.SetDelegate(_ =>
                Dialogs.SimpleNoYesDialogMOpen(Say(Text.Mb_Dialog_Title37), Say(Text.Mb_Dialog_Text39), Icon.Caution, unlock));
        }

        public void Init(Action<Action> onEndScreenDel, Action finishDel)
        {
            m_onEndScreenDel = onEndScreenDel;
            m_baseUCardObj = Manager.LoadUCardObj()!;
            m_baseMCardObj = SysMaster.GetCardObject(m_baseUCardObj.card_id)!;
            Dialogs.ProfileUpdateDelSet(onProfileClosed);
            var cards = CardData.memberCardDataList;
            Init(
                cards.GetUCardObjList(), onTapCard, onListReady, m_sortFilter.OrderType, m_sortFilter.SortType,
                m_sortFilter.FilterData, cards.GetGrayedOutList());

            void onListReady()
            {
                m_sortFilter.Sort();
                m_evolutionInfo.Init(m_baseUCardObj, m_baseMCardObj);
                m_partners.Limit = m_evolutionInfo.bloomableCount;
                clearPartners();
                finishDel();
            }
        }

        private int evolutionSettingSortFilter(OrderType orderType, SortType sortType, FilterData filter)
        {
            var cards = CardData.memberCardDataList;
            m_sameGroupUCardObjList = cards
                .FindAll(card => card.BloomGroupId == m_baseMCardObj.bloom_group_id && card.CardNo != m_baseUCardObj.card_no)
                .Sort(orderType, sortType, filter).GetUCardObjList().GrayedOutLast(cards.GetGrayedOutList());
            Icons.OnSort(m_sameGroupUCardObjList, SortType.BloomCount, filter, CardData.refreshPos);
            m_sortDisplay.Init(m_sameGroupUCardObjList.Count, SortDisplay.CardType.Member);
            return m_sameGroupUCardObjList.Count;
        }

        // Choosing ---------------------------------------------------------------------------------------------------

        private void onTapCard(UCardObject card)
        {
            m_partners.Toggle(card);
            onChangePartnerCard();
        }

        public void clearPartners()
        {
            m_partners.Clear();
            onChangePartnerCard();
        }

        private void onChangePartnerCard()
        {
            m_evolutionInfo.SetInfo(m_partners.Cards);
            m_btnEvolution.Offer(m_partners.Count == 1, m_evolutionInfo.hasEnoughCoin);
            m_btnMaxEvolution.Offer(m_partners.Count == 2, m_evolutionInfo.hasEnoughCoin);
            m_partners.GrayOut(CardData.memberCardDataList);
        }

        /// <summary>Frees the partners that nobody has practiced with.</summary>
        private void unlock()
        {
            var locked = m_sameGroupUCardObjList.FindAll(card => card is { card_level: 1, favorite_flag: 1 });
            if (locked.Count == 0)
                return;
            Requests.CardLock([.. locked.GetCardNoList()], false, () =>
            {
                Icons.SetLock(locked, 0);
                CardData.memberCardDataList.Update(locked.GetCardNoList());
                onChangePartnerCard();
                m_sortFilter.Sort();
            });
        }

        private void onProfileClosed(UCardObject before)
        {
            if (CardData.memberCardDataList.GetCardData(before) is not { } card || card.Favorite == before.favorite_flag)
                return;
            m_evolutionInfo.BaseCardUpdate(card.uCardObj, card.mCardData);
            if (card.Favorite == MemberCardDataManager.FavoritLock)
                m_partners.Remove(card.uCardObj);
            onChangePartnerCard();
            m_sortFilter.Sort();
        }

        // Blooming ---------------------------------------------------------------------------------------------------

        private void onEvolution(CommonButton.State state)
        {
            if (state == CommonButton.State.GreyedOut)
                ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text37, m_onEndScreenDel);
            else if (Manager.CheckMinCardCout(CardData.memberCardDataList.GetUCardObjList(), m_partners.Cards))
                Dialogs.BelowMinMemberDialogOpen();
            else if (m_partners.Cards.Exists(partner => SysMaster.GetCardObject(partner.card_id)?.bloom > m_baseMCardObj.bloom))
                Dialogs.SimpleNoYesDialogOpen(
                    Say(Text.Mb_Dialog_Title12), Say(Text.Mb_Dialog_Text07), Icon.Caution, confirm, clearPartners);
            else
                confirm();
        }

        private void confirm() => Dialogs.SimpleNoYesDialogOpen(
            Say(Text.Mb_Dialog_Title11), Say(m_partners.Count == 1 ? Text.Mb_Dialog_Text06 : Text.Mb_Dialog_Text40), Icon.Info,
            () => Requests.CardBloom(
                m_baseUCardObj.card_no, [.. m_partners.Cards.GetCardNoList()],
                () => AppSceneMemberStaging.SceneNextToEvolution(m_baseUCardObj.card_no, m_baseMCardObj.card_id)));
    }
}
