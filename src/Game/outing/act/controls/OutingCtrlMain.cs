/*
 * Shows the gauge and two buttons over the play, and lets the player hide them or skip. OnInit
 * comes first, as it connects the buttons and turns the segments off; then OnStart shows the
 * controls, GaugeStart runs Fill as a routine, and OnEnd stops it and hides them. The left button
 * hides the controls and arms the scene's tap area with tapAreaNonActive, which brings them back.
 * The right one calls the delegate given to OnInit.
 */
using System.Collections;

namespace K7.Game;

/// <summary>What lies over the play at a spot: the gauge of the crowd, and the buttons that hide it and skip the play.</summary>
public sealed class OutingCtrlMain : Component
{
    private const string GaugeOn = "Gauge_On", GaugeOff = "Gauge_Off";
    private const string GaugeResult_Clear = "GaugeResult_Clear", GaugeResult_Failure = "GaugeResult_Failure";
    private const string GaugeResult_Off = "GaugeResult_OFf";

    [Authored] private CommonButton m_ctrlBtnL = null!, m_ctrlBtnR = null!;
    [Authored] private CommonAnimatorObject m_ctrlBtnLAnim = null!, m_ctrlBtnRAnim = null!, m_ctrlGauge = null!;
    [Authored] private SceneObject m_anchorC = null!, m_linkSdBalloon = null!, m_ctrlAll = null!;
    [Authored] private SceneObject[] m_ctrlSoloGaugeArray = [];
    private Action? m_skipDel;
    private Routine? m_filling;

    public SceneObject AnchorC => m_anchorC;

    public SceneObject LinkSdBalloon => m_linkSdBalloon;

    public int MaxGaugeCount => m_ctrlSoloGaugeArray.Length;

    private static AppSceneOutingMain Scene => AppSceneOutingMain.Instance!;

    public void OnInit(Action? skipDel)
    {
        m_skipDel = skipDel;
        m_ctrlBtnL.SetDelegate(_ => tapAreaActive());
        m_ctrlBtnR.SetDelegate(_ => m_skipDel?.Invoke());
        foreach (var segment in m_ctrlSoloGaugeArray)
            segment.Move(GaugeOff);
    }

    public void On() => Show(true);

    public void Off() => Show(false);

    public void OnStart() => On();

    public void OnEnd()
    {
        m_filling?.Stop();
        // Disarms the tap area but also shows the controls, so Off has to come after it.
        tapAreaNonActive();
        Off();
    }

    public void tapAreaNonActive()
    {
        On();
        Scene.ArmTapArea(null);
    }

    /// <param name="gaugeInCount_">For a failure, one more than there are to light.</param>
    public void GaugeStart(float startSeconds_, float gaugeInSeconds_, int gaugeInCount_, bool isClear) =>
        m_filling = Run(Fill(startSeconds_, gaugeInSeconds_, isClear ? gaugeInCount_ : gaugeInCount_ - 1, isClear));

    private void tapAreaActive()
    {
        Off();
        Scene.ArmTapArea(tapAreaNonActive);
    }

    private void Show(bool isShown)
    {
        foreach (var part in new[] { m_ctrlGauge, m_ctrlBtnLAnim, m_ctrlBtnRAnim })
            part.Play(null, isShown ? "On" : "Off", false, false);
        // Hidden buttons lose their colliders too, so that they can't be pressed unseen.
        m_ctrlBtnL.EnableCollider(isShown);
        m_ctrlBtnR.EnableCollider(isShown);
    }

    private IEnumerator Fill(float start, float interval, int count, bool isClear)
    {
        yield return Wait.Seconds(start);
        // Take ends with the array, so a higher count lights only the segments there are.
        foreach (var segment in m_ctrlSoloGaugeArray.Take(count))
        {
            yield return Wait.Seconds(interval);
            segment.Move(GaugeOn);
        }
        if (isClear)
        {
            m_ctrlAll.Move(GaugeResult_Clear);
            yield break;
        }
        // This is the interval that GaugeStart has taken off the count: a gaugeInCount_ of 4
        // lights three segments and fails where the fourth was due.
        yield return Wait.Seconds(interval);
        yield return m_ctrlAll.Moving(GaugeResult_Failure);
        m_ctrlAll.Move(GaugeResult_Off);
    }
}
