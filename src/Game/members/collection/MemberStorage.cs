using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The waiting room: the player calls up to twenty cards back into the troupe, as far as there is room.</summary>
public sealed class MemberStorage : MemberSortBtn
{
    private readonly CardSelection m_selection = new();
    private CommonButton m_btnClear = null!;
    private CommonButton m_btnMemberList = null!;
    private Label m_memberNum = null!;
    private Label m_selectNum = null!;

    /// <summary>How many the troupe would have with those who are chosen.</summary>
    public int MemberCardCount => Manager.MemberCardCount + m_selection.Count;

    /// <summary>A count and its limit, for a dark plate.</summary>
    public static string Counter(int count, int limit, bool hasChanged) =>
        $"{(hasChanged ? SysString.LabelColor_Positive : "[ffffff]")}{count}[ffffff]/{limit}";

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title10, Text.Mb_Title10_FlowText01, Text.Mb_Title10_FlowText02, Text.Mb_Title08_FlowText02);
        Requests.CardStorageList(createCard);
    }

    public void createCard()
    {
        CardData.refreshPos = true;
        m_selection.Clear();
        ShowCards(CardData.storageCardDataList, storageSettingSortFilter, onClick, () =>
        {
            selectCard();
            AnimInAll();
        }, onGrayedOutClick: onGrayedOutClick);
    }

    public void jumpMemberTop() => JumpTo(AppSceneMember.Jump.Top);

    public void jumpMemberList() => JumpTo(AppSceneMember.Jump.TabList);

    public void jumpShop() => onEndScreen(() => AppSceneManager.Next(AppScreen.ScreenType.Menu_Shop_Top));

    public int storageSettingSortFilter(
        SortFilterCommon.OrderType orderType, SortFilterCommon.SortType sortType, SortFilterCommon.FilterData filterData) =>
        ShowSorted(CardData.storageCardDataList.Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

    public void onClick(UCardObject card)
    {
        m_selection.Toggle(card);
        selectCard();
    }

    /// <summary>Says so if the card is grey because the troupe is full.</summary>
    public void onGrayedOutClick(UCardObject card)
    {
        if (m_selection.IsFull || CardData.storageCardDataList.GetCardData(card) is { grayedOutData.listStorage: true })
            return;
        AppBasicCueSheet.ClickPlay();
        Dialogs.StorageCardLimitDialog(null, jumpMemberTop, jumpShop);
    }

    public void onClear()
    {
        m_selection.Clear();
        selectCard();
    }

    public void onMemberList() => Dialogs.ListConfirmPartnerDialogOpen(
        m_selection.Cards, MemberConfirmMove.DialogType.StorageList,
        () => Requests.CardStorageMoveTakeOut(m_selection.Cards.GetCardNoList(), onMoved));

    protected override void Wake()
    {
        base.Wake();
        (m_memberNum, m_selectNum) = (Object.Part<Label>("Label_MemberNum"), Object.Part<Label>("Label_SelectNum"));
        (m_btnClear, m_btnMemberList) = (Object.Part<CommonButton>("Btn_Clear"), Object.Part<CommonButton>("Btn_TakeOut"));
        m_btnClear.SetDelegate(_ => onClear());
        m_btnMemberList.SetDelegate(_ => onMemberList());
    }

    private void selectCard()
    {
        var hasChosen = m_selection.Count > 0;
        m_selection.GrayOut(CardData.storageCardDataList, isFull: MemberCardCount >= Manager.MaxPossessionMember);
        m_btnClear.SetAvailable(hasChosen);
        m_btnMemberList.SetAvailable(hasChosen);
        m_memberNum.Write(Counter(MemberCardCount, Manager.MaxPossessionMember, hasChosen));
        m_selectNum.Write(Counter(m_selection.Count, m_selection.Limit, hasChosen));
    }

    private void onMoved()
    {
        CardData.memberCardDataList.Add(m_selection.Cards.ConvertAll(card => SysUser.GetCardObject(card.card_no) ?? card));
        CardData.storageCardDataList.Remove(m_selection.Cards);
        Dialogs.SimpleMiYesDialogOpen(
            SysString.GetMember(Text.Mb_Dialog_Title23), SysString.GetMember(Text.Mb_Dialog_Text15),
            SysString.GetMember(Text.Mb_ToMemberList), UIDialog.Icon.Info, jumpMemberList, cardReset);
    }

    private void cardReset()
    {
        onClear();
        CardData.refreshPos = true;
        m_btnSort.Init(m_btnSort.Sort());
    }
}
