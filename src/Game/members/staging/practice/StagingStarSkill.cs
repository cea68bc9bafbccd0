/*
 * Counts a card's lead skill from its level before a practice to the one after. Init sets the
 * start, AnimStart moves m_count on by a frame and returns true when it is over, and Fina puts the
 * end state on show at once. Level, effect text and gauge are drawn from m_count, while the
 * missing experience is passed in by the caller.
 */
using static K7.Game.GrowthTexts;
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>The lead skill in the result of a practice, with what it does and its gauge. Hidden for a card without one.</summary>
public sealed class StagingStarSkill : MonoAutoHierarchy
{
    /// <summary>
    /// The colour in {0} stands after the text in {1}, so it tints only the level in {2}; the fixed
    /// tag then ends it before the maximum.
    /// </summary>
    public const string RestSkillLevelStr = "[323232FF]{1}{0}{2}[323232FF]/{3}";
    public const int StarSkillMax = LevelUp.StarExpALevel;

    [Part("Label_SkillLevel")] private Label m_labelLeadSkillLvNum = null!;
    [Part("Label_SkillName")] private Label m_labelLeadSkillName = null!;
    [Part("Label_SkillInfo")] private Label m_labelLeadSkillInfo = null!;
    [Part("Label_SkillRest")] private Label m_skillRestNum = null!;
    [Part] private BrightGauge m_skillGauge = null!;
    private BeforCardData m_beforCardData = null!;
    private AfterCardData m_afterCardData = null!;
    private LevelCount m_count = null!;
    private int m_starMaxLevel;

    public void Init(BeforCardData before, AfterCardData after)
    {
        (m_beforCardData, m_afterCardData, m_starMaxLevel) = (before, after, after.StarSkillMaxLevel);
        m_count = new(
            before.StarSkillLevel, GaugeOf(before.StarSkillLevel, before.StarSkillExp), after.StarSkillLevel,
            GaugeOf(after.StarSkillLevel, after.StarSkillExp), m_starMaxLevel);
        SetActive(after.StarSkillId is not null);
        // Without a skill the lookup runs with 0, and the name is written only if a skill is
        // found.
        if (SysMaster.GetSkillStarObject(after.StarSkillId ?? 0) is { } skill)
            m_labelLeadSkillName.Write(GetD_LeadSkill(skill.skill_star_name_id));
        ShowLevel();
        ShowGauge(RestOf(before.StarSkillLevel, before.StarSkillExp), hasRisen: false);
    }

    /// <summary>A frame of the count. Tells whether it is over.</summary>
    public bool AnimStart()
    {
        if (m_count.IsFinished)
            return true;
        if (m_count.Advance(AppTime.deltaTime))
        {
            MemberStagingResultLevelUp.Celebrate(m_labelLeadSkillLvNum);
            ShowLevel();
        }
        // During the count the rest follows the gauge, and the cast rounds the filled part down.
        // The last frame calls Fina instead, which reads the card's real experience.
        if (m_count.IsFinished)
            Fina();
        else
            ShowGauge(StarSkillMax - (int)(m_count.Gauge * StarSkillMax), hasRisen: true);
        return m_count.IsFinished;
    }

    public void Fina()
    {
        m_count.Finish();
        ShowLevel();
        var exp = m_afterCardData.StarSkillExp;
        // Compares experience, not levels, so a gain that stays within one level is coloured too.
        ShowGauge(RestOf(m_count.Level, exp), hasRisen: exp != m_beforCardData.StarSkillExp);
    }

    /// <summary>
    /// Experience is a running total and each level takes StarSkillMax, so level 3 starts at twice
    /// that. A total of 2.5 times StarSkillMax at level 3 gives 0.5.
    /// </summary>
    private static float GaugeOf(int level, int exp) => (exp - (level - 1f) * StarSkillMax) / StarSkillMax;

    /// <summary>
    /// The level ends at level times StarSkillMax; at the highest level nothing is missing, so the
    /// rest is 0.
    /// </summary>
    private int RestOf(int level, int exp) => level < m_starMaxLevel ? level * StarSkillMax - exp : 0;

    private void ShowLevel()
    {
        var color = Pink(m_count.Level != m_beforCardData.StarSkillLevel);
        m_labelLeadSkillLvNum.Write(Format(RestSkillLevelStr, color, Level, m_count.Level, m_starMaxLevel));
        m_labelLeadSkillInfo.Write(
            SysMaster.GetStarSkillEffectString(m_afterCardData.CardId, m_count.Level, AppSceneMemberStaging.TagName));
    }

    private void ShowGauge(int rest, bool hasRisen)
    {
        m_skillGauge.Amount = m_count.Gauge;
        m_skillRestNum.Write(Format(GetMember(FixedStringAppStringMember.ID.Mb_InfoSet04), $"{Pink(hasRisen)}{rest}"));
    }
}
