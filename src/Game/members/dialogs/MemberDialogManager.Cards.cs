using FilterData = K7.Game.SortFilterCommon.FilterData;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>
/// The dialogs that other screens have, too: sorting, a card's detail, the pickers, skills, items and the help.
/// </summary>
public sealed partial class MemberDialogManager
{
    private UIDialogCardSort? m_cardSort;
    private Action? m_cardSortFinishDel;
    private Action<SortType, FilterData>? m_cardSortCallBack;
    private UIDialogSelectActor? m_uiDialog_selectAct;
    private Action<long>? m_selectActDialogDel;
    private UIDialogCompareActor? m_uiDialog_compareAct;
    private Action<long>? m_compareActDialogDel;
    private UIDialogLinkSkill? m_uiDialog_linkSkill;
    private UIDialogContM_ItemInfo? m_itemInfoDialog;
    private UIDialogWebView? m_memberTopHelpDialog;

    /// <summary>Runs when a card's detail has closed, with the card as it was before: the player may have locked it.</summary>
    public Action<UCardObject>? m_profileUpdateDel { get; set; }

    private static List<MEventBoostCardObject> Boosts => [.. SysMaster.Instance.m_event_boost_card ?? []];

    public void CardSortDialogOpen(
        Action? finishDel_, Action<SortType, FilterData>? cardSortDel_, SortType defaultSortType_, FilterData defaultFilterData_)
    {
        m_cardSort ??= UIDialogManager.CreateCardSort(
            () => Take(ref m_cardSortFinishDel)?.Invoke(),
            (sortType, filter) => Take(ref m_cardSortCallBack)?.Invoke(sortType, filter), Layer, Tag);
        (m_cardSortFinishDel, m_cardSortCallBack) = (finishDel_, cardSortDel_);
        m_cardSort.In(defaultSortType_, null, defaultFilterData_);
    }

    public void ProfileDialogOpen(UCardObject uCardObj_)
    {
        var before = new UCardObject
        {
            card_no = uCardObj_.card_no,
            card_id = uCardObj_.card_id,
            card_exp = uCardObj_.card_exp,
            card_level = uCardObj_.card_level,
            star_level = uCardObj_.star_level,
            star_exp = uCardObj_.star_exp,
            specialtraining = uCardObj_.specialtraining,
            favorite_flag = uCardObj_.favorite_flag,
            ultimate = uCardObj_.ultimate,
        };
        var badges = SysMaster.GetSeasonBadgeList(Boosts, uCardObj_.card_id);
        if (AppSceneMember.Instance!.ShowsStorage)
            StaticDialog.CardDetail_InUserStorageCard(
                uCardObj_, hash => MemberAPIManager.Instance!.Hash = hash, null, Closed, null, badges);
        else
            StaticDialog.CardDetail_InUserCard(uCardObj_, null, Closed, null, badges);

        void Closed() => m_profileUpdateDel?.Invoke(before);
    }

    public void ProfileDialogOpen(int cardId_) => StaticDialog.CardDetail_InAlbumCard(cardId_);

    public void ProfileUpdateDelSet(Action<UCardObject>? del) => m_profileUpdateDel = del;

    public void ProfileUpdateDelRemove() => m_profileUpdateDel = null;

    /// <param name="unitOrder">The unit's number.</param>
    /// <param name="del">Told the card that was chosen, if any was.</param>
    public void SelectActDialogOpen(long selectCardNum, Sys.UnitType unitType, int unitOrder, Action<long>? del)
    {
        m_uiDialog_selectAct ??=
            UIDialogManager.CreateSelectActor(card => Take(ref m_selectActDialogDel)?.Invoke(card), null, Layer, Tag);
        m_selectActDialogDel = del;
        m_uiDialog_selectAct.In(
            selectCardNum, unitType, unitOrder, eventBoostCardObjectList: SysMaster.GetUnitTypeBoostObjList(unitType, Boosts));
    }

    /// <inheritdoc cref="SelectActDialogOpen"/>
    /// <param name="performanceReadFlag">Whether the place is a lead's that takes only the unit's own attribute.</param>
    public void CompareActDialogOpen(
        long selectCardNum, Sys.UnitType unitType, int unitOrder, Action<long>? del, bool performanceReadFlag)
    {
        m_uiDialog_compareAct ??=
            UIDialogManager.CreateCompareActor(card => Take(ref m_compareActDialogDel)?.Invoke(card), null, Layer, Tag);
        m_compareActDialogDel = del;
        m_uiDialog_compareAct.In(
            selectCardNum, unitType, unitOrder, isLead: performanceReadFlag,
            eventBoostCardObjectList: SysMaster.GetUnitTypeBoostObjList(unitType, Boosts));
    }

    public void LinkSkillDialogOpen(List<SysUser.SkillParamator> linkObj) =>
        (m_uiDialog_linkSkill ??= UIDialogManager.CreateLinkSkill(null, Layer, Tag)).In(linkObj);

    public void ItemInfoDialogOpen(Sys.ItemType itemType, int itemId) =>
        (m_itemInfoDialog ??= UIDialogManager.CreateDialogContM_ItemInfo(null, Layer, Tag)).In((int)itemType, itemId);

    public void ParamUpItemDialogOpen(int itemId) => ItemInfoDialogOpen(Sys.ItemType.TrainingItem, itemId);

    public void UltimateCurryInfoDialogOpen() => ItemInfoDialogOpen(Sys.ItemType.OthersItem, MemberManager.UltimateItemId);

    public void MemberTopHelpDialogOpen() =>
        (m_memberTopHelpDialog ??= UIDialogManager.CreateWebView(null, AppWebViewManager.webViewType.MemberTopHelp, Tag)).In();
}
