using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>Training: the player chooses a card and one to three steps, and pays for them with items and coins.</summary>
public sealed class MemberParamUp : MemberSortBtn
{
    private readonly CardChoice m_choice = new();
    private MemberParamUpInfo m_paramInfo = null!;
    private CommonButton m_btnParamUp = null!;
    private CommonButton m_btnParamUpPlus = null!;
    private CommonButton m_btnParamUpMinus = null!;

    public override void Init()
    {
        staticMenuSet(Text.Mb_Title05, Text.Mb_Title05_FlowText01, Text.Mb_Title05_FlowText02, Text.Mb_Title05_FlowText03);
        CardData.refreshPos = true;
        ShowCards(CardData.memberCardDataList, paramUpSettingSortFilter, onTapCard, () =>
        {
            onTapCard(Scene.GetBaseUcardObj);
            Scene.GetBaseUcardObj = null;
            AnimInAll(() => Scene.ShowHelp(TutorialSubDef.ScreenType.Training));
        });
    }

    /// <param name="card">Nothing takes the choice back.</param>
    public void onTapCard(UCardObject? card)
    {
        m_choice.Toggle(card);
        m_paramInfo.SetBaseCard(m_choice.Card);
        onChangeBaseCard();
    }

    public void Release() => onTapCard(null);

    public void onChangeBaseCard() => onChangeParamUpCount();

    public void onClickPlusButton() => addSteps(1);

    public void onClickMinusButton() => addSteps(-1);

    public void onChangeParamUpCount()
    {
        var count = m_paramInfo.currentParamUpCount;
        m_btnParamUp.Offer(m_choice.Card is not null, m_paramInfo is { isEnoughItem: true, isEnoughCoin: true });
        m_btnParamUpPlus.SetAvailable(m_paramInfo.CanSetParamUpCount(count + 1));
        m_btnParamUpMinus.SetAvailable(count > 1);
        m_btnParamUp.SetFixedString(count);
    }

    public int paramUpSettingSortFilter(
        SortFilterCommon.OrderType orderType, SortType sortType, SortFilterCommon.FilterData filterData)
    {
        var cards = CardData.memberCardDataList;
        return ShowSorted(
            cards.Sort(orderType, sortType, filterData).GetUCardObjList().GrayedOutLast(cards.GetGrayedOutList()),
            SortType.SpecialTrainingLevel, filterData);
    }

    protected override void Wake()
    {
        base.Wake();
        m_paramInfo = Object.Part<MemberParamUpInfo>("Preview");
        m_btnParamUp = Object.Part<CommonButton>("Btn_Train");
        m_btnParamUpPlus = Object.Part<CommonButton>("Btn_Plus");
        m_btnParamUpMinus = Object.Part<CommonButton>("Btn_Minus");
        m_btnParamUp.SetDelegate(_ => onParamUp());
        m_btnParamUpPlus.SetDelegate(_ => onClickPlusButton());
        m_btnParamUpMinus.SetDelegate(_ => onClickMinusButton());
    }

    protected override void release()
    {
        Release();
        base.release();
    }

    private void addSteps(int steps)
    {
        m_paramInfo.SetParamUpCount(m_paramInfo.currentParamUpCount + steps);
        onChangeParamUpCount();
    }

    private void onParamUp()
    {
        var (cardNo, count) = (m_choice.Card!.card_no, m_paramInfo.currentParamUpCount);
        switch (m_paramInfo.isEnoughItem, m_paramInfo.isEnoughCoin)
        {
            case (true, true):
                Dialogs.ParamUpConfirmDialogOpen(count, () =>
                    Requests.CardSpecialTraining(cardNo, count, () => AppSceneMemberStaging.SceneNextToParamUp(cardNo, count)));
                break;
            case (true, false):
                ShortageDialogOpen(Text.Mb_Dialog_Title33, Text.Mb_Dialog_Text34);
                break;
            case (false, true):
                ShortageDialogOpen(Text.Mb_Dialog_Title34, Text.Mb_Dialog_Text35);
                break;
            default:
                ShortageDialogOpen(Text.Mb_Dialog_Title35, Text.Mb_Dialog_Text36);
                break;
        }
    }
}
