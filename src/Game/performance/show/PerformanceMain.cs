/*
 * Runs a show from its first frame to its end and answers the controls. The scene calls Create to
 * fill the controls and onStart to set the timeline going. From then on m_procedure waits for the
 * show and keeps its clock, until the timeline's finish delegate calls endGame. Pausing, the skip
 * question and an absence of the player all stop the same timeline, so IsPause, m_skipFlg and the
 * intermission tell who holds it. The single action in m_onPressUpFunc serves first the hidden
 * controls and later the result.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringShowMain.ID;
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>The screen of a show while it plays: its clock, and what pause, speed, skip and hide do.</summary>
public sealed partial class PerformanceMain : MonoAutoHierarchy
{
    private const string Tag = AppScenePerformance.TagName;

    private readonly PerformanceDialogManager m_dialogManager = new();

    [Part] private PerformanceControls m_ui = null!;
    [Part("Link_Balloon")] private SceneObject m_linkBalloonObj = null!;

    private Intermission? m_intermission;

    /// <summary>What the next touch does when it is let go, wherever that is.</summary>
    private Action? m_onPressUpFunc;

    /// <summary>
    /// True from the skip question until the player declines it. After a skip it stays true.
    /// </summary>
    private bool m_skipFlg;

    public PerformanceControls UI => m_ui;

    private static PerformanceTimelineManager Timeline => PerformanceTimelineManager.Instance!;

    private static AppScenePerformance Scene => AppScenePerformance.Instance!;

    public void onAwake() => Timeline.SetLinkBalloon(m_linkBalloonObj);

    public IEnumerator Create()
    {
        createUI();
        createBtnEvents();
        createDialogs();
        yield return null;
    }

    public void createUI()
    {
        m_ui.restLabel.Write(GetCommon(FixedStringAppStringCmn.ID.Another));
        m_ui.ShowPaused(false);
        PerformanceTimeManager.Instance!.TargetLabel(m_ui.timeLabel);
    }

    public void createDialogs() => m_dialogManager.Skip
        .Set(GetShowMain(Shm_Dialog_Title01), GetShowMain(Shm_Dialog_Text01), GetShowMain(Shm_Btn_Skip), Cancel)
        .StartDel(close => close(resultBreak)).FinishDel(CancelSkip);

    public void onStart()
    {
        var greeting = new PerformanceDialogManager.SuspendDialog(
            GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_Pause_Title01), GetShowMain(Shm_Dialog_Text02), Tag);
        // The condition is false while the player has paused or is being asked about a skip, so
        // that the intermission leaves a timeline alone that is held for another reason.
        m_intermission = Intermission.Watch(Object, greeting.In,
            () => !m_ui.IsPause && !m_skipFlg && !Timeline.isTimelineFinished, Timeline.Pause, Timeline.Resume);
        Scene.onPause = onApplicationPause;
        TouchManager.Instance?.OnPress += onPress;
        // A show without a director is over before it has begun.
        if (Timeline.isTimelineFinished)
        {
            endGame();
            return;
        }
        // The step and the finish delegate are set before Resume, because the scene has left the
        // timeline paused at its first frame.
        FollowTheShow();
        Timeline.SetFinishDelegate(endGame);
        Timeline.Resume();
    }

    /// <summary>Brings the controls in with the show's clock, keeps the time, and takes them out at its end.</summary>
    public void FollowTheShow() => m_procedure.Func = WaitForShow;

    public void onApplicationPause(bool state) => m_intermission?.SetAway(state);

    public void endGame()
    {
        (m_procedure.Func, m_onPressUpFunc) = (null, null);
        // KeepTime stops with the show, while the timeline may run on behind it, so the clock is
        // set once more to the last time.
        PerformanceTimeManager.Instance!.UIUpdate(Timeline.currentTime);
        resultFinish();
    }

    protected override void Tick()
    {
        // In a preview the player of timelines goes a frame before this screen.
        if (PerformanceTimelineManager.Instance is not null)
            base.Tick();
    }

    private void createBtnEvents()
    {
        m_ui.skip.SetDelegate(_ => AskToSkip());
        m_ui.pause.SetDelegate(_ => PauseOrGoOn());
        m_ui.hide.SetDelegate(_ => Hide());
        m_ui.speed.SetDelegate(_ => ChangeSpeed());
    }

    private void WaitForShow()
    {
        // The timeline may have an opening before the show itself. Until that is over the controls
        // stay out.
        if (!Timeline.isShowPlaying)
            return;
        m_procedure.FuncUpdate = KeepTime;
        m_ui.In(null);
    }

    private void KeepTime()
    {
        PerformanceTimeManager.Instance!.UIUpdate(Timeline.currentTime);
        if (!Timeline.isShowFinished)
            return;
        // What follows the show runs at normal speed, even if the player had chosen the fast one.
        Timeline.SpeedDefault();
        m_ui.Out(null);
        (m_procedure.Func, m_onPressUpFunc) = (null, null);
    }

    private void AskToSkip()
    {
        if (Timeline.isShowFinished || Timeline.isPaused)
            return;
        // Set before the pause, so that the intermission's condition is already false when the
        // timeline stops.
        m_skipFlg = true;
        Timeline.Pause();
        m_dialogManager.Skip.In();
    }

    private void CancelSkip()
    {
        // A show that the player has paused must not be set going by a closing dialog.
        if (m_ui.IsPause)
            return;
        m_skipFlg = false;
        SlowDown();
        GoOn();
    }

    private void PauseOrGoOn()
    {
        // Asks the timeline and not the button, so a tap goes on whatever had paused it.
        if (Timeline.isPaused)
        {
            GoOn();
        }
        else if (!Timeline.isShowFinished)
        {
            // In this order, or the new speed would set rain and figures going again.
            SlowDown();
            Timeline.Pause();
            m_ui.ShowPaused(true);
        }
    }

    private void ChangeSpeed()
    {
        if (!Timeline.isShowPlaying)
            return;
        Timeline.SpeedChange();
        // Read back from the timeline after the change, so that the button shows the speed that
        // really holds.
        m_ui.ShowFast(!Timeline.IsSpeedDefault());
        // Choosing the fast speed during a pause also ends the pause. Going back to normal speed
        // doesn't.
        if (!Timeline.IsSpeedDefault() && Timeline.isPaused)
            GoOn();
    }

    private void SlowDown()
    {
        m_ui.ShowFast(false);
        Timeline.SpeedDefault();
    }

    private void GoOn()
    {
        m_ui.ShowPaused(false);
        Timeline.Resume();
    }

    private void Hide()
    {
        if (Timeline.isShowFinished || !m_ui.IsEnable)
            return;
        m_ui.disp(false);
        // The controls are gone, so the next touch let go anywhere brings them back.
        m_onPressUpFunc = () =>
        {
            // Returns without clearing the action, so a touch during an intermission isn't used up
            // and a later one still brings the controls back.
            if (Timeline.isShowFinished || m_intermission is { IsHeld: true })
                return;
            AppBasicCueSheet.ClickPlay();
            m_onPressUpFunc = null;
            m_ui.On();
        };
    }

    private void onPress(TouchManager.TouchData data, SceneObject target, bool state)
    {
        // Only letting go counts. The press itself does nothing.
        if (!state)
            m_onPressUpFunc?.Invoke();
    }
}
