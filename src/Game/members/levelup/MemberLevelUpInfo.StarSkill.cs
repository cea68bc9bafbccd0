/*
 * Shows the lead skill's level, remaining experience and gauge within the level-up panel. Init
 * must run first: it keeps the card's present state and decides whether the block is visible.
 * Update compares each reckoned result with that state and returns whether the skill is finished.
 */
using static K7.Game.SysString;

namespace K7.Game;

public sealed partial class MemberLevelUpInfo
{
    /// <summary>The lines about the lead skill. A card without one has none.</summary>
    private sealed class StarSkill(SceneObject m_ctrlStarSkill)
    {
        private const int SkillParMax = LevelUp.StarExpALevel;

        private readonly Label m_starSkillName = m_ctrlStarSkill.Part<Label>("Label_SkillName");
        private readonly Label m_starSkillLvNum = m_ctrlStarSkill.Part<Label>("Label_SkillLv");
        private readonly Label m_starSkillRest = m_ctrlStarSkill.Part<Label>("Label_SkillRest");
        private readonly Sprite m_starSkillGauge = m_ctrlStarSkill.Part<Sprite>("Gauge");
        private int m_currentStarLv;
        private int m_StarMaxLv;
        private int m_rest;

        /// <summary>
        /// Experience is a running total over all levels. Were a level worth 100, level 2 with 130
        /// experience would leave 200 - 130 = 70.
        /// </summary>
        public void Init(UCardObject card, MCardObject kind, int maxLevel)
        {
            (m_currentStarLv, m_StarMaxLv, m_rest) = (card.star_level, maxLevel, SkillParMax * card.star_level - card.star_exp);
            // The check also switches the block on or off, so it has to come first.
            if (StarSkillPosCheck() && SysMaster.GetSkillStarObject(kind.skill_star_id ?? 0) is { } skill)
                m_starSkillName.Write(GetD_LeadSkill(skill.skill_star_name_id));
        }

        /// <summary>Tells whether the skill has nothing more to gain afterwards.</summary>
        public bool Update(LevelUp after)
        {
            // A hidden block counts as finished, so a card without a lead skill can still reach
            // StatusMax.
            if (!m_ctrlStarSkill.ActiveSelf)
                return true;
            if (after.StarLevel >= m_StarMaxLv)
            {
                // The gauge is full if this choice reaches the last level, and empty if the card
                // was already there.
                labelUpdate(after.StarLevel, 0, m_currentStarLv < m_StarMaxLv ? 1 : 0);
                return true;
            }
            var rest = SkillParMax * after.StarLevel - after.StarExp;
            // Without the cast the integer division would give 0 for every unfinished level.
            labelUpdate(after.StarLevel, rest, (SkillParMax - rest) / (float)SkillParMax);
            return false;
        }

        private bool StarSkillPosCheck()
        {
            m_ctrlStarSkill.SetActive(m_currentStarLv != 0 && m_StarMaxLv != 0);
            return m_ctrlStarSkill.ActiveSelf;
        }

        private void labelUpdate(int level, int rest, float gauge)
        {
            m_starSkillLvNum.Write($"{Colored(level > m_currentStarLv, level)}{LabelColor_Black}/{m_StarMaxLv}");
            // At the last level the rest is written as 0 whatever m_rest holds, so the first
            // condition keeps a card that started there from being coloured as changed.
            var hasChanged = m_currentStarLv < m_StarMaxLv && (level > m_currentStarLv || rest != m_rest);
            m_starSkillRest.Write(Format(GetMember(FixedStringAppStringMember.ID.Mb_InfoSet04), Colored(hasChanged, rest)));
            m_starSkillGauge.FillAmount = gauge;
        }
    }
}
