/*
 * Drives the level-up screen: a list of owned cards, a list of material stacks, and the buttons
 * that follow the choice. The choice itself sits in Manager.levelUpSelectData, which Init creates
 * and Release drops, so the methods that use it work only in between. It is handed callbacks into
 * this class for the numbers on the tabs, the graying of cards and the state of the buttons, and
 * one into the preview. Both lists change their order once the base card is at its last level.
 */
using CharaType = K7.Game.Sys.CharaType;
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberLevelUp
{
    /// <summary>The two lists, and the buttons that follow what is chosen in them.</summary>
    public sealed partial class ScrollViewCtrlGroup : SortedList
    {
        private const string PathItem = AppSceneMember.Templates + "Member_LevelUp_Item.prefab";
        /// <summary>
        /// Only campaigns with this id count for SkillPerMagnification. The last such row wins, and
        /// without one, or without a readable number in it, the factor is 1.
        /// </summary>
        private const int SkillCampaignId = 2;

        private readonly CommonTab m_tabR;
        private readonly CommonCamScrollView m_warehouseScrollViewCtrl;
        private readonly AnimatorObject m_ctrlCardNum;
        private readonly CommonButton m_btnDecide;
        private readonly CommonButton m_btnClear;
        private readonly MemberCampaignPop m_levelUpPop;
        private readonly MemberLevelUpInfo m_levelInfo;
        private UCardObject m_baseUCardObj = null!;
        private Action<Action> m_onEndScreenDel = null!;

        public ScrollViewCtrlGroup(SceneObject screen) : base(screen)
        {
            m_tabR = screen.Part<CommonTab>("Tabs");
            m_warehouseScrollViewCtrl = screen.Part<CommonCamScrollView>("StackList");
            m_ctrlCardNum = new AnimatorObject(screen.Part("CardNum"));
            (m_btnDecide, m_btnClear) = (screen.Part<CommonButton>("Btn_Decide"), screen.Part<CommonButton>("Btn_Clear"));
            m_levelUpPop = screen.Part<MemberCampaignPop>("Ctrl_PopInfo");
            m_levelInfo = screen.Part<MemberLevelUpInfo>("Preview");
            m_tabR.SetDelegate((int)m_kTabType.Member, onMemberTab);
            m_tabR.SetDelegate((int)m_kTabType.Warehouse, onWarehouseTab);
            m_btnClear.SetDelegate(_ => clearSelectingCard());
            screen.Part<CommonButton>("Btn_Recommended").SetDelegate(_ => onRecommended());
        }

        public m_kTabType CurrentTabType { get; private set; }

        /// <summary>
        /// Null before Init and after Release, so nothing here may touch it outside that span.
        /// </summary>
        private static LevelUpSelectData Selection => Manager.levelUpSelectData!;

        /// <summary>What a campaign multiplies the lead skill's gain by.</summary>
        private static double SkillPerMagnification => Tables.Number(
            MemberCampaignPop.Campaigns.LastOrDefault(row => row.campaign_id == SkillCampaignId)?.campaign_effect) ?? 1;

        /// <summary>
        /// Asked afresh on each use. When true, the screen favours skill material over experience
        /// and sets cards of rarity N aside.
        /// </summary>
        private bool IsBaseLevelMax =>
            SysMaster.IsCardLevelMax(m_baseUCardObj.card_id, m_baseUCardObj.ultimate, m_baseUCardObj.card_level);

        public void Init(Action<Action> onEndScreenDel, Action finishDel)
        {
            m_onEndScreenDel = onEndScreenDel;
            m_baseUCardObj = Manager.LoadUCardObj()!;
            Dialogs.ProfileUpdateDelSet(onProfileUpdate);
            // Has to exist before ShowMembers, which passes on its list of chosen cards. The two
            // lambdas bind each count to its own tab.
            Manager.levelUpSelectData = new LevelUpSelectData(
                count => popControll(m_kTabType.Member, count), count => popControll(m_kTabType.Warehouse, count), cardGreyedOut,
                cardGrayedOutNormal, cardGrayedOutRelease, buttonGrayedOut, buttonGrayedOutCoin, buttonGrayedOutRelease,
                changeClearBtnState, m_levelInfo.SetInfo, m_warehouseScrollViewCtrl);
            m_levelUpPop.popInit();
            CardData.refreshPos = true;
            m_scrollViewCtrl.Enable(true);
            // The rest waits until the cards are listed, and finishDel comes last, so the screen
            // is reported ready only when tabs, stacks and preview are set.
            ShowMembers(() =>
            {
                var first = getDefaultTab();
                m_tabR.SelectOneButton((int)first);
                // Started whichever tab opens first; ShowTab then hides the list that is not
                // wanted.
                ShowStacks();
                ShowTab(first);
                m_levelInfo.Init(m_baseUCardObj, SkillPerMagnification, cardGreyedOut, cardGrayedOutRelease);
                Selection.ClearSelectCardData();
                finishDel();
            });
        }

        /// <summary>
        /// A tap toggles: a chosen card is taken back, another is added.
        /// </summary>
        public void onClick(UCardObject card)
        {
            if (Selection.Contains(card))
                Selection.RemoveSelectCardData(card);
            else
                Selection.AddSelectCardData(card);
        }

        public void clearSelectingCard()
        {
            CardData.ResetSelectNum();
            Selection.ClearSelectCardData();
        }

        public void Release()
        {
            // Goes through Selection, so it must run before the reference is set to null below.
            clearSelectingCard();
            // Lifts the gray from all the owned cards, so the marks made for this base card do not
            // outlast the screen.
            Icons.SetGreyedOut(CardData.memberCardDataList.GetUCardObjList(), false);
            Manager.levelUpSelectData = null;
        }

        // Tabs -------------------------------------------------------------------------------------------------------

        /// <summary>The stacks, if one of them brings what the card still lacks.</summary>
        private m_kTabType getDefaultTab() =>
            CardData.materialCardDataList.Exists(
                stack => stack.charaType == (int)(IsBaseLevelMax ? CharaType.SkillOthers : CharaType.ExpOthers))
                ? m_kTabType.Warehouse
                : m_kTabType.Member;

        private void onMemberTab(CommonTabButton.State state)
        {
            // Acts only on a tab that was off, so the list is not built again for the tab already
            // open.
            if (state != CommonTabButton.State.Off)
                return;
            Scene.CurrentTabListType = AppSceneMember.TabListType.Member;
            ShowTab(m_kTabType.Member);
            // Runs the count update as the finishing step of the listing, once the cards are
            // there.
            ShowMembers(Selection.ChangeSelectCardCount);
        }

        private void onWarehouseTab(CommonTabButton.State state)
        {
            if (state != CommonTabButton.State.Off)
                return;
            ShowTab(m_kTabType.Warehouse);
            ShowStacks();
        }

        /// <summary>
        /// Only switches what is visible; filling the lists is left to ShowMembers and ShowStacks.
        /// The sort button and the card count go with the owned cards and vanish with them.
        /// </summary>
        private void ShowTab(m_kTabType tab)
        {
            CurrentTabType = tab;
            var isMember = tab == m_kTabType.Member;
            m_ctrlSortBtn.Show(isMember);
            m_ctrlCardNum.Show(isMember);
            m_scrollViewCtrl.Enable(isMember);
            m_warehouseScrollViewCtrl.SetActive(!isMember);
            // The owned cards are handed to ShowSorted when they are listed; the stacks do not
            // pass through it, so their count is given here.
            if (!isMember)
                m_sortDisplay.CheckBrank(CardData.materialCardDataList.Count);
        }

        private void popControll(m_kTabType tab, int count)
        {
            // A count of 0 takes the number off the tab.
            m_tabR.PopSetActive((int)tab, count != 0);
            m_tabR.PopSetNum((int)tab, count);
        }

        // Lists ------------------------------------------------------------------------------------------------------

        private void ShowMembers(Action finishDel) => ShowCards(
            CardData.memberCardDataList, levelupSettingSortFilter, onClick, finishDel, Selection.mamberSelectUCardObjList);

        private void ShowStacks() => m_warehouseScrollViewCtrl.OnStart(
            PathItem, [.. getSortedMaterialCardList().Select(stack => stack.CardId)], AppSceneMember.TagName);

        /// <summary>Those that can be chosen first; then the others, the more spoken for the later.</summary>
        private int levelupSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData)
        {
            // The position in this array is the rank that GroupOf adds, so reordering it reorders
            // the list. A missing list counts as empty and matches no card.
            var ribbons = Array.ConvertAll(
                [CardData.SetRibbonList, CardData.LeadRibbonList, CardData.FavoriteRibbonList, CardData.LessonRibbonList],
                (List<UCardObject>? cards) => cards?.GetCardNoList() ?? []);
            var cards = CardData.memberCardDataList.Sort(orderType, sortType, filterData);
            // At the last level the commonest are of no use. They follow, the least of them first, however the others are sorted.
            var useless = IsBaseLevelMax
                ? cards.FindAll(card => card is { Rarity: (int)Sys.Rarity.N, grayedOutData.levelUpPertner: false })
                : [];
            // OrderBy is stable, so the order made before it survives within each group. The
            // useless cards are not barred and fall into group 0, where they come last but still
            // ahead of the barred ones. The base card is left out, as it can't be its own partner.
            var listed = ShowSorted(
                [
                    .. cards.Except(useless).Concat(useless.Sort(OrderType.Ascending, SortType.None, new FilterData()))
                        .Where(card => card.CardNo != m_baseUCardObj.card_no).OrderBy(GroupOf).Select(card => card.uCardObj),
                ],
                Manager.levelUpSortType.GetValueOrDefault(sortType, SortType.CardLevel), filterData);
            // Cleared once the cards are shown, so sorting again later in the visit runs without
            // it.
            CardData.refreshPos = false;
            return listed;

            // Free cards get 0. Barred ones get 1, or 2 if of the SellOthers type, unless they
            // stand in a ribbon list, which gives 3 to 6. The last match counts: a card in the
            // lists at positions 0 and 2 gets 3 + 2 = 5.
            int GroupOf(MemberCardData card)
            {
                if (!card.grayedOutData.levelUpPertner)
                    return 0;
                var ribbon = Array.FindLastIndex(ribbons, cards => cards.Contains(card.CardNo));
                return ribbon >= 0 ? 3 + ribbon : card.CharaType == (int)CharaType.SellOthers ? 2 : 1;
            }
        }

        /// <summary>What helps the card most comes first.</summary>
        private IEnumerable<MaterialCardData> getSortedMaterialCardList()
        {
            // Below the last level the first key is the same for all and charaType rises. At the
            // last level N stacks go to the end and the minus sign turns charaType round. The own
            // attribute is mapped to 0 to lead: with own attribute 3, the values 1, 2, 3 become 1,
            // 2, 0. Rarity, highest first, settles the rest.
            var (isLevelMax, attribute) = (IsBaseLevelMax, SysMaster.GetCardObject(m_baseUCardObj.card_id)!.attr_type);
            return CardData.materialCardDataList
                .OrderBy(stack => isLevelMax && stack.rarity == (int)Sys.Rarity.N)
                .ThenBy(stack => isLevelMax ? -stack.charaType : stack.charaType)
                .ThenBy(stack => stack.attrType == attribute ? 0 : stack.attrType)
                .ThenByDescending(stack => stack.rarity);
        }

        /// <summary>
        /// The mildest of the three: only cards barred as partners turn gray.
        /// </summary>
        private void cardGrayedOutRelease() => GrayOut(card => card.grayedOutData.levelUpPertner);

        /// <summary>
        /// Grays those of rarity N as well as the barred ones.
        /// </summary>
        private void cardGrayedOutNormal() =>
            GrayOut(card => card.grayedOutData.levelUpPertner || card.Rarity == (int)Sys.Rarity.N);

        /// <summary>
        /// Grays all but the chosen cards, since GrayOut spares those whatever the test says.
        /// </summary>
        private void cardGreyedOut() => GrayOut(_ => true);

        /// <summary>A chosen card is never grey: it can be taken back.</summary>
        private static void GrayOut(Predicate<MemberCardData> isUseless)
        {
            var cards = CardData.memberCardDataList;
            // All marks are lifted before the new ones are set, so a card that has become useful
            // again turns back without a record of what was gray before.
            Icons.SetGreyedOut(cards.GetUCardObjList(), false);
            Icons.SetGreyedOut(
                cards.FindAll(card => isUseless(card) && !Selection.Contains(card.uCardObj)).GetUCardObjList(), true);
        }

        /// <summary>A card that the player has just locked is no partner any more.</summary>
        private void onProfileUpdate(UCardObject before)
        {
            // The argument holds the state before the change and CardData the present one. If the
            // lock is the same in both, or the card is gone, nothing here needs an update.
            if (CardData.memberCardDataList.GetCardData(before) is not { } card || card.Favorite == before.favorite_flag)
                return;
            m_levelInfo.BaseCardUpdate(card.uCardObj);
            // Only a new lock takes the card out of the choice; unlocking leaves the choice as it
            // is.
            if (card.Favorite == MemberCardDataManager.FavoritLock && Selection.Contains(before))
                Selection.RemoveSelectCardData(before);
            // Has to follow the removal, because a card still chosen would be spared the gray.
            Selection.GrayOutCards();
            // With the stacks on show the sort can wait, as opening the member tab lists the cards
            // anew.
            if (CurrentTabType == m_kTabType.Member)
                m_btnSort.Sort();
        }

        // Buttons ----------------------------------------------------------------------------------------------------

        private void buttonGrayedOut() => m_btnDecide.Disable();

        private void buttonGrayedOutCoin()
        {
            // The delegate is swapped together with the look of the button, so a tap now opens the
            // dialog about missing coins and not the level-up. The dialog gets the screen's own
            // way out, stored in Init.
            m_btnDecide.Offer(isOffered: true, isAffordable: false);
            m_btnDecide.SetDelegate(_ => ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text33, m_onEndScreenDel));
        }

        private void buttonGrayedOutRelease()
        {
            // Undoes both halves of buttonGrayedOutCoin. Enabling alone would leave the shortage
            // dialog behind the button.
            m_btnDecide.Enable();
            m_btnDecide.SetDelegate(_ => onLevelUpButton());
        }

        /// <summary>
        /// Counts both kinds of choice, owned cards and stacks, as they share one list.
        /// </summary>
        private void changeClearBtnState() => m_btnClear.SetAvailable(Selection.selectCardDataList.Count != 0);
    }
}
