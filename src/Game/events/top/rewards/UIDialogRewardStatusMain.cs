/*
 * Fills the status view of a camp's training card in a single pass of Setup. The player's own card
 * gives the progress, the master data gives the limits, and SysUser turns both into gauge fills
 * and texts. A player without the card sees the starting values that TrainingCard.Of supplies.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>The camp's card with the points that make it stay, its level, its training and its lead skill.</summary>
public sealed class UIDialogRewardStatusMain : MonoAutoHierarchy
{
    [Part("Type")] private CommonSpriteObject m_type = null!;
    [Part("Ctrl_Act")] private CommonLabelObject m_act = null!;
    [Part("Label_Name")] private Label m_name = null!;
    [Part("Label_Caution")] private Label m_caution = null!;
    [Part("Link_Icon")] private CommonLinkIcon m_linkIcon = null!;
    [Part("Label_GetNum")] private Label m_getNum = null!;
    [Part("Label_GetText")] private Label m_getText = null!;
    [Part("Label_LevelNum")] private Label m_levelNum = null!;
    [Part("Label_LevelText")] private Label m_levelText = null!;
    [Part("Ctrl_Level/Ctrl_Gauge")] private CommonSpriteObject m_levelGauge = null!;
    [Part("Label_TrainingNum")] private Label m_trainingNum = null!;
    [Part("Ctrl_Training/Ctrl_Gauge")] private CommonCardGauges m_trainingGauges = null!;
    [Part("Label_TrainingText")] private Label m_trainingText = null!;
    [Part("Label_Skill_LvNum")] private CommonLabelObject m_skillLevel = null!;
    [Part("Label_Skill_Name")] private Label m_skillName = null!;
    [Part("Label_SkillText")] private Label m_skillText = null!;

    public void Setup(int event_id, Sys.AttrType? atty_type, string tagName)
    {
        var card = TrainingCard.Of(event_id);
        // If the master data doesn't know the card, Setup leaves here and no label is touched.
        if (card is not { Own: var own, Kind: { } kind })
            return;
        m_type.SetSpriteInt(kind.attr_type);
        m_act.SetFixedString(kind.section_id);
        m_name.Write(SysString.GetCardNameFull_oneLine(own.card_id));
        m_caution.Write(card.JoinedText);
        card.ShowAt(m_linkIcon, tagName);

        var needed = SysMaster.GetEventObjectPassEventId(event_id)?.training_card_reward_point ?? 0;
        // Capped at the goal: with 1000 needed, 1200 points show as 1000/1000, and 400 points
        // leave 600 to gain. An event without a goal shows 0/0.
        var got = Math.Min(needed, SysUser.GetEventPoint(event_id));
        m_getNum.Write($"{got}/{needed}");
        // The line about missing points is hidden once the goal is reached.
        m_getText.Object.SetActive(got < needed);
        m_getText.Write(SysString.Format(SysString.GetDialog(DialogId.Di_GainText01), needed - got));

        var maxLevel = SysMaster.GetEventCardMaxLevel(event_id);
        m_levelNum.Write($"{own.card_level}/{maxLevel}");
        // Gauge and text get the same level, limit and card, so keep their arguments in step.
        m_levelGauge.SetFillAmount(SysUser.Get_TRA_Level_fillAmount(own.card_level, maxLevel, event_id, own));
        m_levelText.Write(SysUser.Get_TRA_Level_string(own.card_level, maxLevel, event_id, own));

        m_trainingNum.Write($"{own.specialtraining}/{Sys.SpecialtrainingMax}");
        m_trainingGauges.SetTraining(own.specialtraining, SysUser.Get_TRA_SpecialTra_fillAmount(own));
        m_trainingText.Write(SysUser.Get_TRA_SpecialTra_string(own));

        m_skillLevel.SetFixedString(SysString.Level, own.star_level);
        // A card without a lead skill, or with one the master data lacks, leaves both skill labels
        // empty.
        var skill = kind.skill_star_id is { } skillId ? SysMaster.GetSkillStarObject(skillId) : null;
        // The effect needs both a skill and a unit's attribute. It begins with a line break
        // because it is joined to the skill's name in the same label.
        var effect = skill is not null && atty_type is { } attribute
            ? "\n" + SysMaster.GetStarSkillEffectString(attribute, own.card_id, own.star_level, tagName)
            : "";
        m_skillName.Write(skill is null ? "" : SysString.GetD_LeadSkill(skill.skill_star_name_id) + effect);
        // This text depends on the player's card, not on the attribute.
        m_skillText.Write(skill is null ? "" : SysUser.Get_TRA_Star_string(own));
    }
}
