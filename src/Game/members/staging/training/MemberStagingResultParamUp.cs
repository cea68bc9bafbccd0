/*
 * Fills the training result from the card as it is now. The values before are not stored anywhere
 * here: they are looked up again in the master data at an earlier step.
 */
namespace K7.Game;

/// <summary>The result of a training: its steps, the ad-lib's level and the three kinds of acting, before and after.</summary>
public sealed class MemberStagingResultParamUp : Component
{
    [Authored] private StagingCharaTexture m_card = null!;
    [Authored] private CommonLabelObject m_labelByName = null!;
    [Authored] private CommonLabelObject m_labelName = null!;
    [Authored] private Label m_trainingNum = null!;
    [Authored] private Label m_labelAdlibNum = null!;
    [Authored] private Label m_coRestNum = null!;
    [Authored] private Label m_acRestNum = null!;
    [Authored] private Label m_srRestNum = null!;

    public void OnStart(long cardNum, int paramUpCount)
    {
        var card = new AfterCardData(cardNum);
        // Goes back by the steps just taken: a card at step 3 after 2 trainings is compared with
        // step 1. Both lookups use the present level, so the difference comes from training alone.
        var before = SysMaster.GetCardParamator(card.CardId, card.CardLevel, card.Special - paramUpCount);
        var after = SysMaster.GetCardParamator(card.CardId, card.CardLevel, card.Special);
        m_labelByName.SetFixedString(card.CardName);
        m_labelName.SetLabel(card.CharaName);
        MemberParamUpInfo.WriteSteps(m_trainingNum, m_labelAdlibNum, card.Special - paramUpCount, card.Special);
        m_coRestNum.Write(GrowthTexts.Change(before.comedy, after.comedy));
        m_acRestNum.Write(GrowthTexts.Change(before.action, after.action));
        m_srRestNum.Write(GrowthTexts.Change(before.serious, after.serious));
        m_card.Init(card);
    }
}
