namespace K7.Game;

/// <summary>The result of a bloom: the card, and its blossoms before and after.</summary>
public sealed class MemberStagingResultEvolution : MonoAutoHierarchy
{
    [Part] private StagingCharaTexture m_card = null!;
    [Part("Label_ByName")] private CommonLabelObject labelByName = null!;
    [Part("Label_Name")] private CommonLabelObject labelName = null!;
    [Part("Label_EvolutionNum")] private Label labelEvolutionNum = null!;

    /// <param name="rearCardId">What the card was before.</param>
    public void OnStart(long baseCardNo, int rearCardId)
    {
        var (card, before) = (new AfterCardData(baseCardNo), SysMaster.GetCardObject(rearCardId)?.bloom ?? 0);
        labelByName.SetFixedString(card.CardName);
        labelName.SetLabel(card.CharaName);
        labelEvolutionNum.Write(GrowthTexts.Steps(before, card.Bloom, Sys.BloomCountMax));
        // The marks are named by rarity and blossoms.
        Object.FindDeep($"Before_{card.Rarity}{before}")?.SetActive(true);
        Object.FindDeep($"After_{card.Rarity}{card.Bloom}")?.SetActive(true);
        m_card.Init(card);
    }
}
