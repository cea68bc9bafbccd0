using Jump = K7.Game.AppSceneMember.Jump;
using SortType = K7.Game.SortFilterCommon.SortType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The list from which the player chooses who practices, or who blooms.</summary>
public sealed class MemberList : MemberSortBtn
{
    private const string m_kLevelMaxSpriteName = "Mb_BtnFilter_{0}";

    private CommonButton m_btnLvMaxLevelUp = null!;
    private SceneObject m_ctrlUltimateBtn = null!;
    private bool m_isLvMaxOff;

    private static bool IsEvolution => Scene.listType == AppSceneMember.ListType.Evolution;

    public override void Init()
    {
        m_ctrlUltimateBtn.SetActive(IsEvolution && SysUser.GetItemNum(MemberManager.UltimateItemId) > 0);
        m_btnLvMaxLevelUp.SetActive(!IsEvolution);
        if (IsEvolution)
            staticMenuSet(Text.Mb_Title06, Text.Mb_Title06_FlowText01, Text.Mb_Title06_FlowText02, Text.Mb_Title06_FlowText03);
        else
            staticMenuSet(Text.Mb_Title03, Text.Mb_Title03_FlowText01, Text.Mb_Title03_FlowText02, Text.Mb_Title03_FlowText03);
        SetLvMaxOff(false);
        CardData.refreshPos = true;
        ShowCards(CardData.memberCardDataList, listSettingSortFilter, delegateSetting, () => AnimInAll(inAnimFinishDel));
    }

    /// <summary>The player has chosen.</summary>
    public void delegateSetting(UCardObject uCardObj)
    {
        Manager.SaveCardNum(uCardObj);
        JumpTo(IsEvolution ? Jump.Evolution : Jump.LevelUp);
    }

    public void jumpToEvolutionUltimate() => JumpTo(Jump.EvolutionUltimate);

    public int listSettingSortFilter(
        SortFilterCommon.OrderType orderType, SortType sortType, SortFilterCommon.FilterData filterData)
    {
        var cards = CardData.memberCardDataList.Sort(orderType, sortType, filterData);
        if (m_isLvMaxOff)
            cards.RemoveAll(card => card.CardLevel >= card.LevelMax);
        return ShowSorted(
            cards.GetUCardObjList().GrayedOutLast(CardData.memberCardDataList.GetGrayedOutList()),
            IsEvolution ? SortType.BloomCount : Manager.levelUpSortType.GetValueOrDefault(sortType, SortType.CardLevel),
            filterData);
    }

    protected override void Wake()
    {
        base.Wake();
        m_ctrlUltimateBtn = Object.Part("Ultimate");
        m_ctrlUltimateBtn.Part<CommonButton>("Btn_Ultimate").SetDelegate(_ => jumpToEvolutionUltimate());
        m_btnLvMaxLevelUp = Object.Part<CommonButton>("Btn_LvMax");
        m_btnLvMaxLevelUp.SetDelegate(_ =>
        {
            SetLvMaxOff(!m_isLvMaxOff);
            m_btnSort.Sort();
        });
    }

    private static void inAnimFinishDel() =>
        Scene.ShowHelp(IsEvolution ? TutorialSubDef.ScreenType.Evolution : TutorialSubDef.ScreenType.Practice);

    private void SetLvMaxOff(bool isOff)
    {
        m_isLvMaxOff = isOff;
        m_btnLvMaxLevelUp.SetSprite(SysString.Format(m_kLevelMaxSpriteName, isOff ? 1 : 0));
    }
}
