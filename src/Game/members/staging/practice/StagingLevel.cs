/*
 * Shows a practiced card's level and experience, counting from the values before to the values
 * after. Init needs both cards and sets up m_count, which holds the level and gauge on show.
 * LevelAnim is then called each frame, advances the count and redraws, until it returns true. Fina
 * jumps to the end state and also serves as the last step of a count that runs out by itself.
 */
using static K7.Game.GrowthTexts;
using static K7.Game.SysString;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>The level in the result of a practice, with its gauge, the experience gained and what is still missing.</summary>
public sealed class StagingLevel : MonoAutoHierarchy
{
    public const string LevelBaseStr = "{0}{1}[323232FF]/{2}({0}+{3}[323232FF])";

    [Part("Label_Level")] private Label m_labelLevelNum = null!;
    [Part("Label_Exp")] private Label m_labelExpNum = null!;
    [Part("Label_ExpRest")] private Label m_expRestNum = null!;
    [Part] private BrightGauge m_expGauge = null!;
    private BeforCardData m_beforCardData = null!;
    private AfterCardData m_afterCardData = null!;
    private LevelCount m_count = null!;

    /// <summary>What the partners gave. At the last level the card can't take all of it.</summary>
    public uint GetExp { get; private set; }

    public void Init(BeforCardData before, AfterCardData after, bool isGreat)
    {
        (m_beforCardData, m_afterCardData) = (before, after);
        var bonus = SysMaster.Growth?.selftraining?.exp?.result_bonus;
        // The cast drops the fraction: a bonus of 1.5 on 25 gives 37. Without a bonus in the
        // master data the factor is 1.
        GetExp = (uint)((Tables.Number(isGreat ? bonus?.great : bonus?.normal) ?? 1) * before.GetExp);
        // Reads both card fields and GetExp, so it has to come after they are set.
        var expBefore = ExpBefore();
        m_count = new(
            before.CardLevel, GaugeOf(before.CardLevel, expBefore), after.CardLevel, GaugeOf(after.CardLevel, after.CardExp),
            after.CardMaxLevel);
        m_labelExpNum.Write(Format(
            GetMember(Text.Mb_InfoSet03), LabelColor_Black + GetCommon(FixedStringAppStringCmn.ID.GetExp),
            $"{Pink(GetExp != 0)}{GetExp}"));
        ShowLevel();
        ShowGauge(RestOf(before.CardLevel, expBefore), hasRisen: false);
    }

    /// <summary>A frame of the count. Tells whether it is over.</summary>
    /// <param name="risen">Told each new level.</param>
    public bool LevelAnim(Action<int> risen)
    {
        if (m_count.IsFinished)
            return true;
        if (m_count.Advance(AppTime.deltaTime))
        {
            MemberStagingResultLevelUp.Celebrate(m_labelLevelNum);
            ShowLevel();
            risen(m_count.Level);
        }
        // The last frame goes through Fina, so the closing figure comes from the card's real
        // experience and not from the rounded gauge. Until then the rest is worked out from the
        // gauge: with a step of 200 and a gauge at 0.25, 150 are missing.
        if (m_count.IsFinished)
            Fina();
        else
            ShowGauge(StepOf(m_count.Level) - (uint)(m_count.Gauge * StepOf(m_count.Level)), hasRisen: true);
        return m_count.IsFinished;
    }

    public void Fina()
    {
        m_count.Finish();
        ShowLevel();
        ShowGauge(RestOf(m_count.Level, m_afterCardData.CardExp), GetExp != 0);
    }

    /// <summary>What goes beyond the last level is lost, so there only the gauge tells where the card was.</summary>
    private uint ExpBefore()
    {
        var (before, after) = (m_beforCardData, m_afterCardData);
        if (before.CardLevel >= after.CardMaxLevel)
            return after.CardExp;
        // Below the last level the gain is taken off again, but never to less than the level's
        // start: with 1250 after, 300 gained and a start of 1000, 950 becomes 1000. The long keeps
        // the unsigned subtraction from wrapping. At the last level the gain may be partly lost,
        // so the gauge is turned back into experience, capped at what the card has now.
        var start = totalExpCalc(before.CardLevel);
        return after.CardLevel >= after.CardMaxLevel
            ? Math.Min(after.CardExp, start + (uint)MathF.Round(before.Gauge * StepOf(before.CardLevel)))
            : (uint)Math.Max(start, (long)after.CardExp - GetExp);
    }

    private uint totalExpCalc(int level) => SysMaster.GetLevelTotalExp(level, m_afterCardData.CardId);

    private uint StepOf(int level) => totalExpCalc(level + 1) - totalExpCalc(level);

    /// <summary>
    /// The share of the level that is filled: 1050 in a level from 1000 to 1200 gives 0.25. The
    /// cast to float comes first, so experience below the start gives a negative share, not a huge
    /// unsigned number.
    /// </summary>
    private float GaugeOf(int level, uint exp) => ((float)exp - totalExpCalc(level)) / StepOf(level);

    private uint RestOf(int level, uint exp) =>
        SysMaster.GetCardNextLevelExp(m_afterCardData.CardId, level, exp, m_afterCardData.Ultimate);

    private void ShowLevel()
    {
        var gained = m_count.Level - m_beforCardData.CardLevel;
        m_labelLevelNum.Write(Format(LevelBaseStr, Pink(gained != 0), m_count.Level, m_afterCardData.CardMaxLevel, gained));
    }

    private void ShowGauge(uint rest, bool hasRisen)
    {
        m_expGauge.Amount = m_count.Gauge;
        m_expRestNum.Write(Format(GetMember(Text.Mb_InfoSet04), $"{Pink(hasRisen)}{rest}"));
    }
}
