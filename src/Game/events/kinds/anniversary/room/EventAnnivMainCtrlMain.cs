/*
 * Runs the controls over the room: back button, step arrows, the usher's balloon and the info
 * panel. OnInit sets up the handlers, OnStart shows the balloon in a bare room, and the rest comes
 * in through InAllUI. After that a double tap on the wall goes round three states: all shown, the
 * info without the buttons, nothing. A press on an arrow changes the step here and reports it
 * through stepChange, by which the rest of the room follows.
 */
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>What lies over the anniversary's room: the way back, arrows through its steps, and the member's standing.</summary>
public sealed class EventAnnivMainCtrlMain : Component
{
    [Authored] private CtrlBackBtn m_backBtn = null!;
    [Authored] private CtrlBalloon m_balloon = null!;
    [Authored] private CtrlStepChangeBtn m_arrowBtn = null!;
    [Authored] private CtrlInfo m_ctrlInfo = null!;
    private m_kShowUIState m_currentShowUIState;

    public enum m_kShowUIState
    {
        All,
        Status,
        None,
    }

    public void OnInit(
        AppSceneEventAnnivMain.AnnivMainEventData eventData, Step currentStep, string tagName, Action<Step> stepChange)
    {
        AppAndroidBackManager.SetDelegate(() =>
        {
            // While the back button is hidden the Android key does nothing either, and the same
            // holds while AppUICollider is on.
            if (m_currentShowUIState != m_kShowUIState.All || AppUICollider.IsOn)
                return;
            onSceneBack();
        });
        m_balloon.m_ctrlBalloonAnim.Off();
        m_backBtn.m_backBtn.SetDelegate(_ => onSceneBack());
        m_arrowBtn.OnInit(currentStep, stepChange);
        m_ctrlInfo.OnInit(eventData);
    }

    public void OnStart(Step currentStep)
    {
        if (currentStep == CtrlBalloon.m_kZurodStep)
            m_balloon.m_ctrlBalloonAnim.In();
    }

    public void InAllUI(Action? finishDel) => changeShowUIState(m_kShowUIState.All, finishDel);

    public void OnDoubleTapWall() => changeShowUIState(m_currentShowUIState switch
    {
        m_kShowUIState.All => m_kShowUIState.Status,
        m_kShowUIState.Status => m_kShowUIState.None,
        _ => m_kShowUIState.All,
    }, null);

    /// <summary>
    /// finishDel goes to one animation per state, and not to the arrows: Shown is null in Step0, so
    /// a callback given to them would not come. The states count on being entered in turn, since
    /// Status leaves the info as it is and None hides the info alone. A jump from All to None would
    /// leave the back button and the arrows up.
    /// </summary>
    public void changeShowUIState(m_kShowUIState state, Action? finishDel)
    {
        m_currentShowUIState = state;
        switch (state)
        {
            case m_kShowUIState.All:
                m_backBtn.m_ctrlBackAnim.In();
                m_arrowBtn.Shown?.In();
                m_ctrlInfo.m_ctrlInfoAnim.In(finishDel);
                break;
            case m_kShowUIState.Status:
                m_arrowBtn.Shown?.Out();
                m_backBtn.m_ctrlBackAnim.Out(finishDel);
                break;
            default:
                m_ctrlInfo.m_ctrlInfoAnim.Out(finishDel);
                break;
        }
    }

    /// <summary>The way back is heard by itself.</summary>
    private void onSceneBack()
    {
        AppUICollider.UntilNextScreen(this);
        StaticMenu.Instance?.Back();
    }

    [Authored]
    public sealed class CtrlBackBtn
    {
        public CommonAnimatorObject m_ctrlBackAnim = null!;
        public CommonButton m_backBtn = null!;
    }

    /// <summary>What the usher says while the room is bare.</summary>
    [Authored]
    public sealed class CtrlBalloon
    {
        public const Step m_kZurodStep = Step.Step0;

        public CommonAnimatorObject m_ctrlBalloonAnim = null!;
    }

    [Authored]
    public sealed class CtrlStepChangeBtn
    {
        /// <summary>
        /// The arrows go down to Step1, since Step0 is the bare room, which has none.
        /// </summary>
        private const Step m_kMinShowStage = Step.Step1;

        private CommonAnimatorObject m_ctrlStepChangeAnim = null!;
        private CommonButton m_btnDecrease = null!;
        private CommonButton m_btnIncrease = null!;
        private CommonLabelObject m_labelStep = null!;
        private Action<Step>? m_stepChangeMethod;
        private Step m_currentStepNum;
        /// <summary>
        /// The step the room opened with, above which the arrows do not go.
        /// </summary>
        private Step m_maxShowStep;

        /// <summary>A bare room has no steps to go through, and so no arrows.</summary>
        public CommonAnimatorObject? Shown => m_currentStepNum == Step.Step0 ? null : m_ctrlStepChangeAnim;

        public void OnInit(Step currentStep, Action<Step> stepChange)
        {
            (m_currentStepNum, m_maxShowStep, m_stepChangeMethod) = (currentStep, currentStep, stepChange);
            m_btnDecrease.SetDelegate(_ => Change(-1));
            m_btnIncrease.SetDelegate(_ => Change(+1));
            Refresh();
        }

        /// <summary>
        /// Has no bounds of its own and relies on Refresh to switch a button off at its end. Opened
        /// at Step3, the range is 1 to 3: pressing decrease twice gives Step2 with both buttons on,
        /// then Step1 with decrease off.
        /// </summary>
        private void Change(int by)
        {
            m_currentStepNum += by;
            m_stepChangeMethod?.Invoke(m_currentStepNum);
            Refresh();
        }

        private void Refresh()
        {
            m_btnIncrease.SetAvailable(m_currentStepNum != m_maxShowStep);
            m_btnDecrease.SetAvailable(m_currentStepNum != m_kMinShowStage);
            m_labelStep.SetFixedString((int)m_currentStepNum);
        }
    }

    [Authored]
    public sealed class CtrlInfo
    {
        public CommonAnimatorObject m_ctrlInfoAnim = null!;
        public SceneObject m_rankEvOpenTitleObj = null!;
        public SceneObject m_rankEvCloseTitleObj = null!;
        public CommonLabelObject m_rankLabelNum = null!;
        public CommonLabelObject m_ptLabelNum = null!;

        public void OnInit(AppSceneEventAnnivMain.AnnivMainEventData eventData)
        {
            // Both titles hang on one flag, so one shows while the other is hidden.
            m_rankEvOpenTitleObj.SetActive(eventData.isEvOpen);
            m_rankEvCloseTitleObj.SetActive(!eventData.isEvOpen);
            m_ptLabelNum.SetFixedString(SysString.CreateSeparatedStringOrhyphen(eventData.trackPt));
            m_rankLabelNum.SetFixedString(SysString.CreateSeparatedStringOrhyphen(eventData.rankingNum));
        }
    }
}
