using System.Collections;

namespace K7.Game;

/// <summary>How the house liked it: the score rolls and settles, while the gauge fills towards what the act needs.</summary>
public sealed class DigestResultMain : Component
{
    private const string GaugeCue = "se_Digest07";

    [Authored] private BrightGauge m_gage = null!;
    [Authored] private Label m_gageValue = null!, m_labelPerformance = null!;
    [Authored] private SpriteNumber m_score = null!;
    [Authored] private Animator m_resultAnimator = null!;
    [Authored] private float m_gageTime = 1.5f, m_spriteTime = 1.5f;
    private float _gageFill, _gageFillMax;
    private int _gageValue, _gageValueMax;
    private bool m_touchFlag;

    private static AppSceneDigestMain Scene => AppSceneDigestMain.Instance!;

    /// <summary>How full the gauge is, and its whole percent. An act that needs nothing is full from the start.</summary>
    public static (float Fill, int Percent) GaugeAt(long points, uint need)
    {
        var fill = points >= need ? 1 : (float)points / need;
        return (fill, (int)(fill * 100));
    }

    /// <param name="finishDel_">Runs when the score has settled.</param>
    public void In(Action finishDel_) => m_resultAnimator.Object.Move("Result_In", () =>
    {
        Scene.dialogTouchScreen.Arm(() => m_touchFlag = true);
        Run(FillGauge());
        Run(RollScore(finishDel_));
    });

    protected override void Begin()
    {
        (_gageFill, _gageValue) = GaugeAt(Scene.nowScore, Scene.needScore);
        (_gageFillMax, _gageValueMax) = GaugeAt((long)Scene.getScore + Scene.nowScore, Scene.needScore);
        ShowGauge(0);
        m_labelPerformance.Text = DigestBInfo.TitleOf(Scene.programId, Scene.performanceId);
    }

    private void ShowGauge(float share)
    {
        m_gage.Amount = float.Lerp(_gageFill, _gageFillMax, share);
        m_gageValue.Fill((int)float.Lerp(_gageValue, _gageValueMax, share));
    }

    private IEnumerator FillGauge()
    {
        var effects = AppCueSheetManager.getCueSheet(SysSound.GetDigestSe().cueSheetName);
        effects?.playSe(GaugeCue);
        for (var time = 0f; time < m_gageTime && _gageFill < _gageFillMax && !m_touchFlag; time += AppTime.deltaTime)
        {
            ShowGauge(time / m_gageTime);
            yield return null;
        }
        ShowGauge(1);
        effects?.stop(GaugeCue, false);
    }

    private IEnumerator RollScore(Action finished)
    {
        // Its own dice: how many frames it rolls must not change anybody's luck.
        var dice = new Random((int)Scene.getScore);
        for (var time = 0f; time < m_spriteTime && !m_touchFlag; time += AppTime.deltaTime)
        {
            m_score.Value = dice.Next(DigestGetScoreMain.Most);
            yield return null;
        }
        m_score.Value = Math.Min((long)Scene.getScore, DigestGetScoreMain.Most);
        m_score.Object.Move("Land");
        finished();
    }
}
