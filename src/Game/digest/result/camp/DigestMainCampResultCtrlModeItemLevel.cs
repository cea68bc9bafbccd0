/*
 * Animates the level a card gained in a camp. Init reads the levels and both gauge fills from Camp
 * and must run before OnStart, which moves the gauge frame by frame and calls LevelUp at each full
 * gauge. m_levelBefore doubles as the level shown at the moment, so the loop in OnStart ends by
 * it. TapSkip writes the final gauge and label directly.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The card's level, with a gauge that runs through each one that was gained.</summary>
public sealed class DigestMainCampResultCtrlModeItemLevel : DigestMainCampResultCtrlModeItemBase
{
    private const string LevelUpCue = "3";

    [Authored] private BrightGauge m_expGauge = null!;

    /// <summary>Levels a second.</summary>
    [Authored] private float m_speed = 1;

    private int m_levelBefore, m_levelAfter, m_levelMax;
    private float m_gaugeFinish;

    public override void Init()
    {
        var camp = Camp;
        (m_levelBefore, m_levelAfter, m_levelMax) = (camp.Before.card_level, camp.After.card_level, camp.MaxLevel);
        m_expGauge.Amount = SysUser.Get_TRA_Level_fillAmount(m_levelBefore, m_levelMax, camp.EventId, camp.Before);
        m_gaugeFinish = SysUser.Get_TRA_Level_fillAmount(m_levelAfter, m_levelMax, camp.EventId, camp.After);
        m_ctrlText02.Text = SysUser.Get_TRA_Level_string_Digest(m_levelAfter, m_levelMax, camp.EventId, camp.After);
        SetLevelLabelText(m_levelBefore);
    }

    public override IEnumerator OnStart(Action finishDel_)
    {
        // From level 10 to 12 with a final fill of 0.4, the gauge fills and empties twice, then
        // stops at 0.4. Once the shown level is the highest, the loop ends whatever the gauge
        // says.
        while (m_levelBefore < m_levelMax && (m_levelBefore < m_levelAfter || m_expGauge.Amount < m_gaugeFinish))
        {
            // The last level's gauge stops where it belongs, however long the frame was.
            m_expGauge.Amount = Math.Min(
                m_expGauge.Amount + m_speed * AppTime.deltaTime, m_levelBefore < m_levelAfter ? 1 : m_gaugeFinish);
            if (m_expGauge.Amount >= 1)
                LevelUp();
            yield return null;
        }
        finishDel_();
    }

    public override void TapSkip()
    {
        m_expGauge.Amount = m_gaugeFinish;
        SetLevelLabelText(m_levelAfter);
    }

    private void LevelUp()
    {
        SetLevelLabelText(++m_levelBefore);
        m_labelLevelNum.Object.Move("Land");
        AppCueSheetManager.getCueSheet(SysSound.GeResultSe().cueSheetName)?.playSe(LevelUpCue);
        // What the frame overshot is dropped, so the next level starts from an empty gauge.
        m_expGauge.Amount = 0;
    }

    private void SetLevelLabelText(int level) => m_labelLevelNum.Text = Words.DialogCardLevel(level, m_levelMax);
}
