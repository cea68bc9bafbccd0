using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// All that the troupe has, on three tabs: its actors, its stacks of practice cards, and the actors again, to put some away.
/// </summary>
public sealed partial class MemberTabList : MemberSortBtn
{
    private readonly HashSet<TabType> m_seen = [];
    private CommonTab m_tabR = null!;
    private ScrollViewCtrl m_memberScrollViewCtrl = null!;
    private ScrollViewCtrl m_warehouseScrollViewCtrl = null!;
    private ScrollViewCtrl m_storageScrollViewCtrl = null!;
    private AnimatorObject m_ctrlCardNum = null!;
    private AnimatorObject m_ctrlStackNum = null!;
    private bool isCreateWarehouseList;

    public enum TabType
    {
        Member,
        Warehouse,
        Storage,
    }

    public TabType CurrentTabType { get; private set; }

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title08, Text.Mb_Title08_FlowText01, Text.Mb_Title08_FlowText02, Text.Mb_Title08_FlowText03);
        Requests.CardStorageList(createCard);
    }

    public void jumpStorage() => JumpTo(AppSceneMember.Jump.Storage);

    public void onMemberTab(CommonTabButton.State state) => OnTab(TabType.Member, state, () => memberTabActive(null));

    public void onWarehouseTab(CommonTabButton.State state) => OnTab(TabType.Warehouse, state, warehouseTabActive);

    public void onStorageTab(CommonTabButton.State state) => OnTab(TabType.Storage, state, storageTabActive);

    /// <summary>Greyed-out cards keep their places here.</summary>
    public int listSettingSortFilter(
        SortFilterCommon.OrderType orderType, SortFilterCommon.SortType sortType, SortFilterCommon.FilterData filterData) =>
        CurrentTabType == TabType.Warehouse
            ? 0
            : ShowSorted(
                CardData.memberCardDataList.Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

    protected override void Wake()
    {
        base.Wake();
        m_memberScrollViewCtrl = m_scrollViewCtrl;
        (m_warehouseScrollViewCtrl, m_storageScrollViewCtrl) = (new(Object.Part("StackList")), new(Object.Part("MoveList")));
        (m_ctrlCardNum, m_ctrlStackNum) = (new(Object.Part("CardNum")), new(Object.Part("StackNum")));
        m_tabR = Object.Part<CommonTab>("Tabs");
        m_tabR.SetDelegate((int)TabType.Member, onMemberTab);
        m_tabR.SetDelegate((int)TabType.Warehouse, onWarehouseTab);
        m_tabR.SetDelegate((int)TabType.Storage, onStorageTab);
        BindStorage();
    }

    private void createCard()
    {
        m_seen.Clear();
        m_selection.Clear();
        m_tabR.SelectOneButton((int)TabType.Member);
        memberTabActive(() => AnimInAll());
        // Nothing shows before the icons are there.
        if (!m_seen.Contains(TabType.Member))
        {
            m_ctrlSortBtn.Off();
            m_ctrlCardNum.Off();
        }
    }

    private void OnTab(TabType tab, CommonTabButton.State state, Action activate)
    {
        if (state != CommonTabButton.State.Off)
            return;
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
        m_scrollViewCtrl = list;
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
        ShowActors(m_storageScrollViewCtrl, onClick, ShowSelectCount, m_selection.Cards, onGrayedOutClick);
    }

    private void warehouseTabActive()
    {
        ShowTab(TabType.Warehouse);
        var stacks = CardData.materialCardDataList;
        if (!isCreateWarehouseList)
            m_warehouseScrollViewCtrl.UIScrollViewCamera.OnStartAsync(
                m_warehouseScrollViewCtrl.LinkItem.Children[0], stacks.Count, AppSceneMember.TagName,
                (index, item) => item.GetComponent<MemberTabListItem>()!.OnInit(stacks[index]), null, null);
        isCreateWarehouseList = true;
        m_sortDisplay.CheckBrank(stacks.Count);
        Object.Part<Label>("Label_StackNum").Write($"{stacks.Count}");
    }
}
