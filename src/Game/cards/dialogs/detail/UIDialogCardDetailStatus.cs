/*
 * Writes a card's level, values, progress rows and two skills from values that were worked out
 * beforehand, for a card of the player's or for one as it joins. Init also writes something where
 * a value is missing, so that nothing of the previous card stays. A progress row takes two steps:
 * its Write sets the number and returns the gauges, which are then filled.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>What a card can do and how far it has come.</summary>
public sealed class UIDialogCardDetailStatus : MonoAutoHierarchy
{
    [Part("Label_Level")] private Label? m_level;
    [Part("Gauge_Level")] private Sprite? m_levelGauge;
    [Part("Crown")] private SceneObject? m_cuuryIcon;
    [Part] private CommonCardParamObject? m_param;
    [Part("Closeness")] private UIDialogCardDetailSteps? m_closness;
    [Part("Evolution")] private UIDialogCardDetailSteps? m_evolution;
    [Part("Training")] private UIDialogCardDetailSteps? m_training;
    [Part("CenterSkill")] private CardDetailSkill? m_centerSkill;
    [Part("AdlibSkill")] private CardDetailSkill? m_adlibSkill;

    public void Init(UIDialogCardDetailValues values, string tagName)
    {
        var card = values.Card;
        m_level?.Write(string.Create(
            CultureInfo.InvariantCulture, $"{values.Level}/{SysMaster.GetCardMaxLevel(card.card_id, values.Ultimate)}"));
        // Null hides the gauge's parent, while 0 is a known value and shows the gauge unfilled.
        m_levelGauge?.Object.SetParentActive(values.LevelGauge is not null);
        if (m_levelGauge is not null)
            m_levelGauge.FillAmount = values.LevelGauge ?? 0;
        m_cuuryIcon?.SetActive(values.Ultimate > 0);

        m_param?.SetNum(values.Paramator.comedy, values.Paramator.action, values.Paramator.serious);
        // A null coefficient compares as false, so a card seen outside an event gets no boost
        // colour, and neither does one multiplied by exactly 1.
        m_param?.SetBoostColor(values.Coefficient > 1);
        var closest = SysMaster.GetIntimacyMax_02(card.rarity);
        m_closness?.Write(values.Intimacy, closest).SetIntimacy(values.Intimacy, closest);
        m_evolution?.Write(card.bloom, Sys.BloomCountMax).SetBloom(card.bloom, card.bloom_group_id, values.IsMyCard);
        m_training?.Write(values.SpecialTraining, Sys.SpecialtrainingMax).SetTraining(values.SpecialTraining);

        // The skill needs both an id on the card and a master record. Lacking either, level 1 and
        // an empty text replace what the previous card left.
        if (card.skill_star_id is { } starId && SysMaster.GetSkillStarObject(starId) is { } star)
            m_centerSkill?.Write(
                values.StarSkillLevel, SysMaster.GetStarSkillEffectString(card.card_id, values.StarSkillLevel, tagName),
                SysString.GetD_LeadSkill(star.skill_star_name_id));
        else
            m_centerSkill?.Write(1, "");
        if (card.skill_adlib_id is { } adlibId && SysMaster.GetSkillAdlibObject(adlibId) is { } adlib)
            m_adlibSkill?.Write(
                values.AdlibSkillLevel, SysMaster.GetAdlibSkillEffectString(card.card_id, values.AdlibSkillLevel, tagName),
                SysString.GetD_AdlibSkill(adlib.skill_adlib_name_id));
        else
            m_adlibSkill?.Write(1, "");
    }
}
