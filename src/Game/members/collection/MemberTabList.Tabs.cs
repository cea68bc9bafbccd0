/*
 * Switches between the troupe's cards, the card stacks and the cards to put away. A tab press goes
 * through OnTab, which sets the title and calls the tab's own method; that calls ShowTab for
 * visibility and then fills its list. Member and Storage show the same cards through ShowActors in
 * separate scroll views, while Warehouse fills its list directly. ShowTab must come before
 * ShowActors, which reads CurrentTabType. The selection outlives a change of tab; Init and onClear
 * empty it.
 */
using FilterData = K7.Game.SortFilterCommon.FilterData;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberTabList
{
    /// <summary>The three tabs and their lists.</summary>
    public sealed partial class ScrollViewCtrlGroup : SortedList
    {
        private readonly HashSet<TabType> m_seen = [];
        private readonly CommonTab m_tabR;
        private readonly ScrollViewCtrl m_memberScrollViewCtrl;
        private readonly ScrollViewCtrl m_warehouseScrollViewCtrl;
        private readonly ScrollViewCtrl m_storageScrollViewCtrl;
        private readonly AnimatorObject m_ctrlCardNum;
        private readonly AnimatorObject m_ctrlStackNum;
        private readonly Label m_labelStackNum;
        /// <summary>
        /// Init doesn't reset this, so the stack list is built once for the life of this object.
        /// </summary>
        private bool isCreateWarehouseList;

        public ScrollViewCtrlGroup(SceneObject screen) : base(screen)
        {
            // Kept in a field of its own because ShowActors points m_scrollViewCtrl at the list of
            // the current tab.
            m_memberScrollViewCtrl = m_scrollViewCtrl;
            m_warehouseScrollViewCtrl = new(screen.Part("StackList"));
            m_storageScrollViewCtrl = new(screen.Part("MoveList"));
            (m_ctrlCardNum, m_ctrlStackNum) = (new(screen.Part("CardNum")), new(screen.Part("StackNum")));
            m_tabR = screen.Part<CommonTab>("Tabs");
            m_tabR.SetDelegate((int)TabType.Member, onMemberTab);
            m_tabR.SetDelegate((int)TabType.Warehouse, onWarehouseTab);
            m_tabR.SetDelegate((int)TabType.Storage, onStorageTab);
            m_labelStackNum = screen.Part<Label>("Label_StackNum");
            m_ctrlInfo03 = screen.Part("Ctrl_Info03");
            (m_btnClear, m_btnStorage) = (new(screen.Part("Btn_Clear")), new(screen.Part("Btn_PutAway")));
            (m_memberNum, m_selectNum) = (new(screen.Part("Label_StorageNum")), new(screen.Part("Label_SelectNum")));
            m_btnClear.Set(onClear);
            m_btnStorage.Set(onMoveStorage);
        }

        public TabType CurrentTabType { get; private set; }

        public void Init(Action finishDel, Action jumpStorage)
        {
            m_jumpStorage = jumpStorage;
            // Emptied before memberTabActive, so that the lists start at the top again on a new
            // visit.
            m_seen.Clear();
            m_selection.Clear();
            m_tabR.SelectOneButton((int)TabType.Member);
            memberTabActive(finishDel);
            // Nothing shows before the icons are there.
            if (!m_seen.Contains(TabType.Member))
            {
                // If the cards were ready at once, the callback has already added Member to m_seen
                // and both controls stay on. Otherwise they go off here, after ShowTab has turned
                // them on.
                m_ctrlSortBtn.Off();
                m_ctrlCardNum.Off();
            }
        }

        public void onMemberTab(CommonTabButton.State state) => OnTab(TabType.Member, state, () => memberTabActive(null));

        public void onWarehouseTab(CommonTabButton.State state) => OnTab(TabType.Warehouse, state, warehouseTabActive);

        public void onStorageTab(CommonTabButton.State state) => OnTab(TabType.Storage, state, storageTabActive);

        /// <summary>Greyed-out cards keep their places here.</summary>
        public int listSettingSortFilter(OrderType orderType, SortType sortType, FilterData filterData) =>
            CurrentTabType == TabType.Warehouse
                ? 0
                : ShowSorted(
                    CardData.memberCardDataList.Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

        private void OnTab(TabType tab, CommonTabButton.State state, Action activate)
        {
            // Only a button whose state is Off switches tabs; in any other state nothing is loaded
            // again.
            if (state != CommonTabButton.State.Off)
                return;
            // CurrentTabType still names the tab being left, so the title has to be chosen before
            // activate. Going from Storage to Member brings the usual text back; from Member to
            // Warehouse the title already fits and is left alone.
            if (tab == TabType.Storage)
                SetTitle(Text.Mb_Title08, Text.Mb_Title11_FlowText01, Text.Mb_Title11_FlowText02, Text.Mb_Title08_FlowText03);
            else if (CurrentTabType == TabType.Storage)
                SetTitle(Text.Mb_Title08, Text.Mb_Title08_FlowText01, Text.Mb_Title08_FlowText02, Text.Mb_Title08_FlowText03);
            activate();
        }

        private void ShowTab(TabType tab)
        {
            CurrentTabType = tab;
            m_ctrlSortBtn.Show(tab != TabType.Warehouse);
            m_ctrlCardNum.Show(tab == TabType.Member);
            m_ctrlStackNum.Show(tab == TabType.Warehouse);
            m_ctrlInfo03.SetActive(tab == TabType.Storage);
            m_memberScrollViewCtrl.Enable(tab == TabType.Member);
            m_warehouseScrollViewCtrl.Enable(tab == TabType.Warehouse);
            m_storageScrollViewCtrl.Enable(tab == TabType.Storage);
        }

        /// <summary>A list starts at its top when it is first seen, and afterwards stays where the player left it.</summary>
        private void ShowActors(
            ScrollViewCtrl list, Action<UCardObject> onTap, Action? finishDel, List<UCardObject>? chosen = null,
            Action<UCardObject>? onGrayedOutTap = null)
        {
            // Stays on the last actor list while Warehouse is shown, as warehouseTabActive leaves
            // it alone.
            m_scrollViewCtrl = list;
            // True until the callback below has marked the tab as seen, which happens only once
            // the cards are shown.
            CardData.refreshPos = !m_seen.Contains(CurrentTabType);
            ShowCards(CardData.memberCardDataList, listSettingSortFilter, onTap, () =>
            {
                m_seen.Add(CurrentTabType);
                CardData.refreshPos = false;
                finishDel?.Invoke();
            }, chosen, onGrayedOutTap);
        }

        private void memberTabActive(Action? finishDel)
        {
            Scene.CurrentTabListType = AppSceneMember.TabListType.Member;
            ShowTab(TabType.Member);
            ShowActors(m_memberScrollViewCtrl, Dialogs.ProfileDialogOpen, finishDel);
        }

        private void storageTabActive()
        {
            Scene.CurrentTabListType = AppSceneMember.TabListType.Storage;
            ShowTab(TabType.Storage);
            // The cards are those of the Member tab, but a tap selects. Passing m_selection.Cards
            // and ShowSelectCount brings back earlier choices, their greying and the counters when
            // the player returns from another tab.
            ShowActors(m_storageScrollViewCtrl, onClick, ShowSelectCount, m_selection.Cards, onGrayedOutClick);
        }

        /// <summary>
        /// Scene.CurrentTabListType isn't set here, so it keeps the value of the last actor tab.
        /// </summary>
        private void warehouseTabActive()
        {
            ShowTab(TabType.Warehouse);
            var stacks = CardData.materialCardDataList;
            // The rows are set up at the first visit, each from the stack at its index. Later
            // visits only renew the check and the number below.
            if (!isCreateWarehouseList)
                m_warehouseScrollViewCtrl.UIScrollViewCamera.OnStartAsync(
                    m_warehouseScrollViewCtrl.LinkItem.Children[0], stacks.Count, AppSceneMember.TagName,
                    (index, item) => item.GetComponent<MemberTabListItem>()!.OnInit(stacks[index]), null, null);
            isCreateWarehouseList = true;
            m_sortDisplay.CheckBrank(stacks.Count);
            m_labelStackNum.Write($"{stacks.Count}");
        }
    }
}
