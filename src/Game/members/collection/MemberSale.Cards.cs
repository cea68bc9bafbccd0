/*
 * Runs the sale of cards from two lists, the troupe's and the storage's, which share one SaleInfo.
 * showTab makes one list current; taps, Clear and the Turtle button change the selection, and
 * selectCard then brings greying, buttons and tab badges in line. onSale leads through checks and
 * a confirmation to Requests.CardSell, after which saleResult reports the coins and reflection
 * takes the sold cards out of the local lists. Each selected card is kept with its tab, because
 * the request needs separate numbers for both rooms.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using FilterType = K7.Game.SortFilterCommon.FilterType;
using Icon = K7.Game.UIDialog.Icon;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Tab = K7.Game.AppSceneMember.TabListType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberSale
{
    /// <summary>The lists of both rooms, and the way from a choice to the sale.</summary>
    public sealed class ScrollViewCtrlGroup : SortedList
    {
        /// <summary>
        /// Also sets the order in which onTurtle collects cards: the troupe first, then the
        /// storage.
        /// </summary>
        private static readonly Tab[] Tabs = [Tab.Member, Tab.Storage];

        /// <summary>The tabs whose list goes back to its start when it is next shown.</summary>
        private readonly HashSet<Tab> m_refreshPos = [];

        /// <summary>
        /// Indexed by the numeric value of Tab, so the order in which the constructor fills it must
        /// follow the enum.
        /// </summary>
        private readonly ScrollViewCtrl[] m_lists;
        private readonly CommonTab m_tabR;
        private readonly SaleInfo m_saleInfo;
        private readonly CommonButton m_btnClear;
        private readonly CommonButton m_btnSale;
        private Action<int>? m_voiceSet;

        public ScrollViewCtrlGroup(SceneObject screen, SaleInfo saleInfo) : base(screen)
        {
            // The inherited m_scrollViewCtrl is taken here as the troupe's list because showTab
            // later points that field at whichever list is on show.
            m_lists = [m_scrollViewCtrl, new(screen.Part("StorageList"))];
            m_saleInfo = saleInfo;
            m_tabR = screen.Part<CommonTab>("Tabs");
            foreach (var tab in Tabs)
                m_tabR.SetDelegate((int)tab, _ =>
                {
                    if (tab != ShownTab)
                        showTab(tab);
                });
            (m_btnClear, m_btnSale) = (screen.Part<CommonButton>("Btn_Clear"), screen.Part<CommonButton>("Btn_Sell"));
            m_btnClear.SetDelegate(_ => onClear());
            m_btnSale.SetDelegate(_ => onSale());
            screen.Part<CommonButton>("Btn_Turtle").SetDelegate(_ => onTurtle());
        }

        private static Tab ShownTab => Scene.CurrentTabListType;

        public void Init(Action finishDel, Action<int> voiceSet)
        {
            m_voiceSet = voiceSet;
            m_refreshPos.UnionWith(Tabs);
            Dialogs.ProfileUpdateDelSet(onProfileClosed);
            m_saleInfo.Init();
            m_tabR.SelectOneButton((int)Tab.Member);
            showTab(Tab.Member, finishDel);
        }

        /// <summary>
        /// Sorts whichever tab is shown, so showTab sets the tab before it hands this method to
        /// ShowCards.
        /// </summary>
        public int saleSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData) =>
            ShowSorted(CardsOf(ShownTab).Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

        // Choosing ---------------------------------------------------------------------------------------------------

        public void onClick(UCardObject card)
        {
            if (m_saleInfo.FindSelectCardNum(card, ShownTab))
                m_saleInfo.SubSelect(card, ShownTab);
            else
                m_saleInfo.AddSelect(card, ShownTab);
            selectCard();
        }

        public void onClear()
        {
            m_saleInfo.Init();
            selectCard();
        }

        /// <summary>Chooses the cards that are only there to be sold, as far as they aren't locked.</summary>
        public void onTurtle()
        {
            var filter = new FilterData();
            filter.commonFilterData.filterTypeList = [FilterType.SellOthers, FilterType.NonLock];
            // The limit covers both rooms together: if it is 20, then 15 matches in the troupe and
            // 10 in the storage give 15 and 5. ToArray finishes the search before the selection is
            // touched.
            var found = Tabs.SelectMany(tab => CardsOf(tab).Sort(OrderType.Descending, SortType.Rarity, filter)
                .Select(card => (card.uCardObj, tab))).Take(CardSelection.MaxSelect).ToArray();
            if (found.Length == 0)
            {
                Dialogs.SimpleOkDialogOpen(Say(Text.Mb_Dialog_Title21), Say(Text.Mb_Dialog_Text14), Icon.Info);
                return;
            }
            // What was found replaces the earlier selection, which stays as it was when nothing is
            // found.
            m_saleInfo.Init();
            foreach (var (card, tab) in found)
                m_saleInfo.AddSelect(card, tab);
            selectCard();
            Dialogs.ConfirmPartnerDialogOpen(
                m_saleInfo.Selection.Cards, Say(Text.Mb_Dialog_Title20), Say(Text.Mb_Dialog_Text13), UIDialog.Button.L_Po);
        }

        // Selling ----------------------------------------------------------------------------------------------------

        public void onSale()
        {
            // The minimum concerns only the troupe, so stored cards are left out of this check.
            // The rarity question covers both rooms; a card without master data gives null, which
            // is never greater than R, so it doesn't raise the question.
            if (Manager.CheckMinCardCout(CardsOf(Tab.Member).GetUCardObjList(), m_saleInfo.CardsOf(Tab.Member)))
                Dialogs.BelowMinMemberDialogOpen();
            else if (m_saleInfo.Selection.Cards.Exists(card => SysMaster.GetCardObject(card.card_id)?.rarity > (int)Sys.Rarity.R))
                Dialogs.SimpleNoYesDialogOpen(Say(Text.Mb_Dialog_Title05), Say(Text.Mb_Dialog_Text10), Icon.Caution, saleCheck);
            else
                saleCheck();
        }

        private static List<MemberCardData> CardsOf(Tab tab) =>
            tab == Tab.Storage ? CardData.storageCardDataList : CardData.memberCardDataList;

        private void showTab(Tab tab, Action? shown = null)
        {
            Scene.CurrentTabListType = tab;
            m_scrollViewCtrl = m_lists[(int)tab];
            foreach (var list in m_lists)
                list.Enable(list == m_scrollViewCtrl);
            // Remove returns true only while the tab is still in the set, so the list is rewound
            // once and later visits keep its position.
            CardData.refreshPos = m_refreshPos.Remove(tab);
            ShowCards(CardsOf(tab), saleSettingSortFilter, onClick, () =>
            {
                CardData.refreshPos = false;
                selectCard();
                shown?.Invoke();
            });
        }

        /// <summary>
        /// Has to follow a change of selection or tab. Greying touches just the shown room, while
        /// the badges count both.
        /// </summary>
        private void selectCard()
        {
            m_saleInfo.Selection.Show();
            m_saleInfo.Selection.GrayOut(CardsOf(ShownTab));
            m_btnClear.SetAvailable(m_saleInfo.SelectCount > 0);
            m_btnSale.SetAvailable(m_saleInfo.SelectCount > 0);
            foreach (var tab in Tabs)
            {
                var count = m_saleInfo.CardsOf(tab).Count;
                m_tabR.PopSetActive((int)tab, count > 0);
                m_tabR.PopSetNum((int)tab, count);
            }
        }

        /// <summary>
        /// A card can be locked in its profile while it is selected for sale. The flag in before is
        /// compared with the current one; if it is unchanged, or the card isn't in the shown list,
        /// there is nothing to do. A newly locked card is taken out of the selection.
        /// </summary>
        private void onProfileClosed(UCardObject before)
        {
            if (CardsOf(ShownTab).GetCardData(before) is not { } card || card.Favorite == before.favorite_flag)
                return;
            if (card.Favorite == MemberCardDataManager.FavoritLock)
                m_saleInfo.SubSelect(card.uCardObj, ShownTab);
            selectCard();
        }

        /// <summary>
        /// The card numbers are read when the player confirms, and reflection reads the same
        /// SaleInfo later, so the selection must not be cleared in between.
        /// </summary>
        private void saleCheck() => Dialogs.SaleCheckDialogOpen(m_saleInfo.SaleCoin, m_saleInfo.Selection.Cards, () =>
            Requests.CardSell(
                m_saleInfo.CardsOf(Tab.Member).GetCardNoList(), m_saleInfo.CardsOf(Tab.Storage).GetCardNoList(), saleResult));

        private void saleResult()
        {
            StaticMenu.Instance?.Refresh();
            Dialogs.SimpleMiDialogOpen(
                Say(Text.Mb_Dialog_Title15),
                SysString.Format(Say(Text.Mb_Dialog_Text08), $"{SysString.LabelColor_Positive}{Manager.PossessionCoin}"),
                Icon.Info, reflection, () => m_voiceSet?.Invoke(m_saleInfo.saleVoiceCharaId));
        }

        /// <summary>Takes those who have left out of the lists.</summary>
        private void reflection()
        {
            // The sold cards are known only through the selection, so they are removed before
            // onClear empties it.
            foreach (var tab in Tabs)
                CardsOf(tab).Remove(m_saleInfo.CardsOf(tab));
            onClear();
            // The hidden tab is rewound at its next visit; the shown one is sorted again right
            // away.
            m_refreshPos.UnionWith(Tabs.Where(tab => tab != ShownTab));
            SortAnew();
        }
    }
}
