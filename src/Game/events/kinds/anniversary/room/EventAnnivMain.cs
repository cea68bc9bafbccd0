/*
 * Wires the four parts of the room together and drives their start. SetClassScript must come
 * first, then OnInit run to its end, then OnStart. Taps on the hanger, stage and floor go to
 * m_charaMain, while the arrows in m_ctrlMain call setStep, which tells the set, the tap area and
 * the figure. The opening is a chain of callbacks: the set's start, the entry of the controls,
 * then onFinishInAnime.
 */
using System.Collections;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>
/// Connects the parts of the anniversary's room: the set, the member in it, the places to tap, and the controls.
/// </summary>
public sealed class EventAnnivMain : Component
{
    private EventAnnivMainCtrlMain m_ctrlMain = null!;
    private EventAnnivMainAnnivAll m_annivAll = null!;
    private EventAnnivMainCharaMain m_charaMain = null!;
    private EventAnnivMainTapArea m_tapArea = null!;
    private AppSceneEventAnnivMain.StepData m_stepData = null!;

    public void SetClassScript(
        EventAnnivMainCtrlMain ctrlMain, EventAnnivMainAnnivAll annivAll, EventAnnivMainCharaMain charaMain,
        EventAnnivMainTapArea tapArea) =>
            (m_ctrlMain, m_annivAll, m_charaMain, m_tapArea) = (ctrlMain, annivAll, charaMain, tapArea);

    public IEnumerator OnInit(
        AppSceneEventAnnivMain.StepData stepData, EventAnnivMainCharaMain.InnerTimelineData timelineData,
        AppSceneEventAnnivMain.AnnivMainEventData eventData, string tagName)
    {
        m_stepData = stepData;
        var (current, previous) = stepData;
        m_ctrlMain.OnInit(eventData, current, tagName, setStep);
        m_tapArea.GeneralEnable(true);
        m_tapArea.OnInit(current, m_charaMain.OnStageTap, m_ctrlMain.OnDoubleTapWall, m_charaMain.OnFloorTap);
        m_annivAll.OnInit(m_charaMain.OnHangerTap, previous, current, timelineData.motionCharaData.charaId, tagName);
        yield return m_charaMain.OnInit(
            current, timelineData, m_annivAll.linkOrnament, m_annivAll.linkSdChrFloor, m_annivAll.linkSdChrStage, tagName);
    }

    public void OnStart(int charaId)
    {
        // Paired with the Off in onFinishInAnime. While it is on, the Android back handler does
        // nothing either.
        AppUICollider.On(this);
        m_annivAll.OnStart(m_stepData.priviousStep, m_stepData.currentStep, charaId, inAllAnim);
        m_charaMain.OnStart();
        m_ctrlMain.OnStart(m_stepData.currentStep);
    }

    /// <summary>
    /// Runs when an arrow is pressed, and not for the step the room opens with, which goes through
    /// OnInit and OnStart.
    /// </summary>
    public void setStep(Step step)
    {
        m_annivAll.SetStep(step);
        m_tapArea.SetStageCollider(step);
        m_charaMain.movementSdChrFloorImmediately(step);
    }

    private void inAllAnim() => m_ctrlMain.InAllUI(onFinishInAnime);

    private void onFinishInAnime()
    {
        m_tapArea.GeneralEnable(false);
        AppUICollider.Off(this);
    }
}
