/*
 * Passes the calls of EtudeMain on to the bars, marks and icons of the gauge. OnInit empties the
 * bars and picks the line of marks that the step animations use, so it must run before them. The
 * bars take fractions from 0 to 1, which EtudeMain works out from the points.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The three bars of an etude, with their marks and the icons of the ad-libs.</summary>
public sealed class EtudeCtrlGauge : EtudeCtrl
{
    [Authored] private EtudeCtrlBordMark m_ctrlBordMark = null!;
    [Authored] private EtudeCtrlFlowerL m_ctrlFlowerL = null!;
    [Authored] private EtudeCtrlGaugeLine m_ctrlGaugeLine01 = null!, m_ctrlGaugeLine02 = null!, m_ctrlGaugeLine03 = null!;
    [Authored] private EtudeCtrlBellamGauge m_ctrlBellamGauge = null!;
    [Authored] private EtudeGauge m_gaugeEnemy = null!, m_gaugeBellam01 = null!, m_gaugeBellam02 = null!;
    [Authored] private EtudeCtrlIcon m_ctrlIcon = null!;
    private EtudeCtrlGaugeLine m_ctrlGaugeLine = null!;

    public IEnumerator OnInit(EtudeMain.InnerEtudeMain inner)
    {
        foreach (var bar in new[] { m_gaugeEnemy, m_gaugeBellam01, m_gaugeBellam02 })
            bar.SetGauge(0);
        SetActiveIcon(false, false);
        // m_stepIndex is the number of marks: two take the second line and three the third, while
        // any other count falls back to the first.
        m_ctrlGaugeLine = inner.m_stepIndex switch { 2 => m_ctrlGaugeLine02, 3 => m_ctrlGaugeLine03, _ => m_ctrlGaugeLine01 };
        foreach (var line in new[] { m_ctrlGaugeLine01, m_ctrlGaugeLine02, m_ctrlGaugeLine03 })
            line.SetActive(line == m_ctrlGaugeLine);
        yield return null;
    }

    public void SetActiveIcon(bool enableLead, bool enableGuest) => m_ctrlIcon.SetActiveIcon(enableLead, enableGuest);

    public void SetGaugeMySelf01(float gauge) => m_gaugeBellam01.SetGauge(gauge);

    public void SetGaugeMySelf02(float gauge) => m_gaugeBellam02.SetGauge(gauge);

    public void SetGaugeEnemy(float gauge) => m_gaugeEnemy.SetGauge(gauge);

    public void AnimationBellamGauge() => m_ctrlBellamGauge.In();

    /// <summary>
    /// EtudeMain hands this to the fill of the first bar as its end action, so it plays only if
    /// that bar gets full: at 80 of 100 points it doesn't.
    /// </summary>
    public void AnimationGaugeWin() => m_ctrlBordMark.On();

    public void AnimationGaugeFullIn() => m_ctrlFlowerL.In();

    public void AnimationGaugeFullOn() => m_ctrlFlowerL.On();

    /// <summary>
    /// stepIndex isn't read, as OnInit has already chosen the line. index counts the marks from
    /// zero.
    /// </summary>
    public void AnimationGaugeStepIn(int stepIndex, int index) => m_ctrlGaugeLine.In(index);

    public void AnimationGaugeStepOn(int stepIndex, int index) => m_ctrlGaugeLine.On(index);
}
