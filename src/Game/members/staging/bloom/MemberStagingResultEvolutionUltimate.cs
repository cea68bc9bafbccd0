/*
 * Fills the result of a full bloom from a card number, in one call to Init, which
 * MemberStagingEvolutionUltimateMain makes while the dialog is built.
 */
namespace K7.Game;

/// <summary>The result of a full bloom: the card's icon, its highest level, and its marks before and after.</summary>
public sealed class MemberStagingResultEvolutionUltimate : MonoAutoHierarchy
{
    [Part("Link_Icon")] private CommonLinkIcon m_linkIcon = null!;
    [Part("Label_ByName")] private CommonLabelObject m_labelByName = null!;
    [Part("Label_Name")] private CommonLabelObject m_labelName = null!;
    [Part("Label_LevelNum")] private CommonLabelObject m_labelLevel = null!;
    [Part("Ctrl_Rarity_Before")] private SceneObject m_ctrlBeforeRarity = null!;
    [Part("Ctrl_Rarity_After")] private SceneObject m_ctrlAfterRarity = null!;

    public void Init(long cardNo)
    {
        var (card, icon) = (new AfterCardData(cardNo), m_linkIcon.GetIcon(AppSceneMemberStaging.TagName));
        icon.SetRarity((Sys.Rarity)card.Rarity, card.Bloom, card.Ultimate);
        icon.EnableRarity(true);
        icon.SetTexture(card.CardId, false, AppSceneMemberStaging.TagName);
        m_labelByName.SetFixedString(card.CardName);
        m_labelName.SetLabel(card.CharaName);
        // Marks are found by rarity in two digits, so 3 gives Ctrl_Rarity03. They are switched on
        // here and not off again, and a missing one is passed over.
        m_ctrlBeforeRarity.Find($"Ctrl_Rarity{card.Rarity:00}")?.SetActive(true);
        m_ctrlAfterRarity.Find($"Ctrl_Rarity{card.Rarity:00}")?.SetActive(true);
        // The cap is taken with 0 as second argument and the gain is added by hand: at level 80, a
        // cap of 80 and a gain of 10 give 80/80 and 80/90.
        var cap = SysMaster.GetCardMaxLevel(card.CardId, 0);
        m_labelLevel.SetFixedString(
            $"{card.CardLevel}/{cap}",
            $"{card.CardLevel}/{SysString.LabelColor_Positive}{cap + SysMaster.GetValueIncreaseLevelByUltimate(card.Rarity)}");
    }
}
