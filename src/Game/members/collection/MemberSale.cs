using System.Collections;
using FilterType = K7.Game.SortFilterCommon.FilterType;
using Icon = K7.Game.UIDialog.Icon;
using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Tab = K7.Game.AppSceneMember.TabListType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Farewell: up to twenty cards of both rooms leave together, and thank the player with coins.</summary>
public sealed class MemberSale : MemberSortBtn
{
    private const string FarewellCue = "3";

    private static readonly Tab[] Tabs = [Tab.Member, Tab.Storage];

    private readonly List<int> m_voiceCharaIdList = [];

    /// <summary>The tabs whose list goes back to its start when it is next shown.</summary>
    private readonly HashSet<Tab> m_refreshPos = [];

    private ScrollViewCtrl[] m_lists = [];
    private CommonTab m_tabR = null!;
    private SaleInfo m_saleInfo = null!;
    private CommonButton m_btnClear = null!;
    private CommonButton m_btnSale = null!;

    private static Tab ShownTab => Scene.CurrentTabListType;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title09, Text.Mb_Title09_FlowText01, Text.Mb_Title09_FlowText02, Text.Mb_Title09_FlowText03);
        Requests.CardStorageList(createCard);
    }

    public void createCard()
    {
        m_refreshPos.UnionWith(Tabs);
        Dialogs.ProfileUpdateDelSet(onProfileClosed);
        m_saleInfo.Init();
        m_tabR.SelectOneButton((int)Tab.Member);
        showTab(Tab.Member, () => AnimInAll());
    }

    public int saleSettingSortFilter(OrderType orderType, SortType sortType, SortFilterCommon.FilterData filterData) =>
        ShowSorted(CardsOf(ShownTab).Sort(orderType, sortType, filterData).GetUCardObjList(), sortType, filterData);

    // Choosing -------------------------------------------------------------------------------------------------------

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
        var filter = new SortFilterCommon.FilterData();
        filter.commonFilterData.filterTypeList = [FilterType.SellOthers, FilterType.NonLock];
        var found = Tabs.SelectMany(tab => CardsOf(tab).Sort(OrderType.Descending, SortType.Rarity, filter)
            .Select(card => (card.uCardObj, tab))).Take(CardSelection.MaxSelect).ToArray();
        if (found.Length == 0)
        {
            Dialogs.SimpleOkDialogOpen(Say(Text.Mb_Dialog_Title21), Say(Text.Mb_Dialog_Text14), Icon.Info);
            return;
        }
        m_saleInfo.Init();
        foreach (var (card, tab) in found)
            m_saleInfo.AddSelect(card, tab);
        selectCard();
        Dialogs.ConfirmPartnerDialogOpen(
            m_saleInfo.Selection.Cards, Say(Text.Mb_Dialog_Title20), Say(Text.Mb_Dialog_Text13), UIDialog.Button.L_Po);
    }

    // Selling --------------------------------------------------------------------------------------------------------

    public void onSale()
    {
        if (Manager.CheckMinCardCout(CardsOf(Tab.Member).GetUCardObjList(), m_saleInfo.CardsOf(Tab.Member)))
            Dialogs.BelowMinMemberDialogOpen();
        else if (m_saleInfo.Selection.Cards.Exists(card => SysMaster.GetCardObject(card.card_id)?.rarity > (int)Sys.Rarity.R))
            Dialogs.SimpleNoYesDialogOpen(Say(Text.Mb_Dialog_Title05), Say(Text.Mb_Dialog_Text10), Icon.Caution, saleCheck);
        else
            saleCheck();
    }

    /// <summary>Has the character say goodbye, once the voice is there.</summary>
    public void voiceSet(int charaId)
    {
        m_voiceCharaIdList.Add(charaId);
        Run(voiceDownLoad(charaId));
    }

    protected override void Wake()
    {
        base.Wake();
        m_lists = [m_scrollViewCtrl, new(Object.Part("StorageList"))];
        m_saleInfo = new(Object.Part<Label>("Label_CoinNum"), Object.Part<Label>("Label_CountNum"));
        m_tabR = Object.Part<CommonTab>("Tabs");
        foreach (var tab in Tabs)
            m_tabR.SetDelegate((int)tab, _ =>
            {
                if (tab != ShownTab)
                    showTab(tab);
            });
        (m_btnClear, m_btnSale) = (Object.Part<CommonButton>("Btn_Clear"), Object.Part<CommonButton>("Btn_Sell"));
        m_btnClear.SetDelegate(_ => onClear());
        m_btnSale.SetDelegate(_ => onSale());
        Object.Part<CommonButton>("Btn_Turtle").SetDelegate(_ => onTurtle());
    }

    protected override void release()
    {
        foreach (var charaId in m_voiceCharaIdList)
            AppCueSheetManager.removeCueSheet(SysSound.GetCardVoice(charaId).cueSheetName);
        m_voiceCharaIdList.Clear();
        m_saleInfo.Init();
        base.release();
    }

    private static string Say(Text text) => SysString.GetMember(text);

    private static List<MemberCardData> CardsOf(Tab tab) =>
        tab == Tab.Storage ? CardData.storageCardDataList : CardData.memberCardDataList;

    private static IEnumerator voiceDownLoad(int charaId)
    {
        var voice = SysSound.GetCardVoice(charaId);
        yield return AppResourceManager.Download(voice.cueSheetAcbDownloadPath, AppSceneMember.TagName);
        yield return AppResourceManager.Download(voice.cueSheetAwbDownloadPath, AppSceneMember.TagName);
        AppCueSheetManager.addCueSheetList(voice)?.playVoice(FarewellCue);
    }

    private void showTab(Tab tab, Action? shown = null)
    {
        Scene.CurrentTabListType = tab;
        m_scrollViewCtrl = m_lists[(int)tab];
        foreach (var list in m_lists)
            list.Enable(list == m_scrollViewCtrl);
        CardData.refreshPos = m_refreshPos.Remove(tab);
        ShowCards(CardsOf(tab), saleSettingSortFilter, onClick, () =>
        {
            CardData.refreshPos = false;
            selectCard();
            shown?.Invoke();
        });
    }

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

    private void onProfileClosed(UCardObject before)
    {
        if (CardsOf(ShownTab).GetCardData(before) is not { } card || card.Favorite == before.favorite_flag)
            return;
        if (card.Favorite == MemberCardDataManager.FavoritLock)
            m_saleInfo.SubSelect(card.uCardObj, ShownTab);
        selectCard();
    }

    private void saleCheck() => Dialogs.SaleCheckDialogOpen(m_saleInfo.SaleCoin, m_saleInfo.Selection.Cards, () =>
        Requests.CardSell(
            m_saleInfo.CardsOf(Tab.Member).GetCardNoList(), m_saleInfo.CardsOf(Tab.Storage).GetCardNoList(), saleResult));

    private void saleResult()
    {
        StaticMenu.Instance?.Refresh();
        Dialogs.SimpleMiDialogOpen(
            Say(Text.Mb_Dialog_Title15),
            SysString.Format(Say(Text.Mb_Dialog_Text08), $"{SysString.LabelColor_Positive}{Manager.PossessionCoin}"), Icon.Info,
            reflection, () => voiceSet(m_saleInfo.saleVoiceCharaId));
    }

    /// <summary>Takes those who have left out of the lists.</summary>
    private void reflection()
    {
        foreach (var tab in Tabs)
            CardsOf(tab).Remove(m_saleInfo.CardsOf(tab));
        onClear();
        m_refreshPos.UnionWith(Tabs.Where(tab => tab != ShownTab));
        CardData.refreshPos = true;
        m_btnSort.Sort();
    }
}
