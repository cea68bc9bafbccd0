using OrderType = K7.Game.SortFilterCommon.OrderType;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Full bloom: the player chooses a card that has bloomed twice, and serves it the feast.</summary>
public sealed class MemberEvolutionUltimate : MemberSortBtn
{
    /// <summary>What decides among cards that the player's own key finds equal.</summary>
    private static readonly (SortType Key, OrderType Order)[] m_kDefaultSortTypeList =
    [
        (SortType.Rarity, OrderType.Descending), (SortType.BloomCount, OrderType.Descending),
        (SortType.CardLevel, OrderType.Descending), (SortType.CharaId, OrderType.Ascending),
        (SortType.CardId, OrderType.Ascending), (SortType.GetDate, OrderType.Ascending),
    ];

    private readonly CardChoice m_choice = new();
    private MemberEvolutionUltimateInfo m_ctrlInfo = null!;
    private CommonButton m_btnEvolutionUltimate = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title12, Text.Mb_Title12_FlowText01, Text.Mb_Title12_FlowText02, Text.Mb_Title12_FlowText03);
        m_ctrlInfo.Init();
        m_btnEvolutionUltimate.Disable();
        var cards = CardData.memberCardDataList;
        ShowCards(cards, ultimateSettingSortFilter, onSelectCard, () => AnimInAll(() =>
        {
            if (cards.GetGrayedOutList().Count == cards.Count)
                Dialogs.SimpleMiDialogOpen(
                    SysString.GetMember(Text.Mb_Dialog_Title32), SysString.GetMember(Text.Mb_Dialog_Text32),
                    UIDialog.Icon.Caution);
        }));
    }

    public override void back() => onEndScreen(() =>
    {
        Scene.listType = AppSceneMember.ListType.Evolution;
        Scene.JumpScene(AppSceneMember.Jump.List);
    });

    /// <summary>A filter that lets nobody through is not kept for the next visit.</summary>
    public void OnFinishScreen()
    {
        if (m_btnSort.Sort() == 0)
            m_btnSort.RefreshSortFilterSetting();
    }

    protected override void Wake()
    {
        base.Wake();
        m_ctrlInfo = Object.Part<MemberEvolutionUltimateInfo>("Preview");
        m_btnEvolutionUltimate = Object.Part<CommonButton>("Btn_EvolutionUltimate");
        m_btnEvolutionUltimate.SetDelegate(onEvolutionUltimate);
        Object.Part<CommonButton>("Btn_Help").SetDelegate(_ => Dialogs.UltimateLimitDialog());
    }

    protected override void release()
    {
        OnFinishScreen();
        onSelectCard(null);
        base.release();
    }

    private int ultimateSettingSortFilter(OrderType orderType, SortType sortType, SortFilterCommon.FilterData filterData)
    {
        List<(SortType Key, OrderType Order)> keys =
            [(sortType, orderType), .. m_kDefaultSortTypeList.Where(key => key.Key != sortType)];
        var cards = CardData.memberCardDataList.Sort(
            keys.ConvertAll(key => key.Order), keys.ConvertAll(key => key.Key), filterData, Manager.MEventBoostObjList);
        return ShowSorted(cards.GetUCardObjList().GrayedOutLast(cards.GetGrayedOutList()), sortType, filterData);
    }

    private void onSelectCard(UCardObject? card)
    {
        m_choice.Toggle(card);
        m_ctrlInfo.SetInfo(m_choice.Card);
        m_btnEvolutionUltimate.Offer(m_choice.Card is not null, m_ctrlInfo.hasEnoughCoin);
    }

    private void onEvolutionUltimate(CommonButton.State state)
    {
        if (state == CommonButton.State.GreyedOut)
        {
            ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text38);
            return;
        }
        var card = m_choice.Card!;
        var (title, text) = SysMaster.GetCharaObjectFromCardID(card.card_id)?.chara_type == (int)Sys.CharaType.Main
            ? (Text.Mb_Dialog_Title27, Text.Mb_Dialog_Text27)
            : (Text.Mb_Dialog_Title28, Text.Mb_Dialog_Text28);
        Dialogs.SimpleNoYesDialogOpen(SysString.GetMember(title), SysString.GetMember(text), UIDialog.Icon.Info, () =>
            Requests.CardEvolutionUltimate(card.card_no, () => AppSceneMemberStaging.SceneNextToEvolutionUltimate(card.card_no)));
    }
}
