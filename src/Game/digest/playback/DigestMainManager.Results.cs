/*
 * Decides which results are due after an act, shows them one by one and leaves for the next
 * screen. PlanResults fills m_nextStates in the order of showing, and next takes the first state
 * off and starts it. The panels, dialogs and pauses get next as their callback, so each one starts
 * its successor when it is done. The last state planned waits for a touch and calls nextScene,
 * which ends the chain.
 */
using System.Collections;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

// After the last bow: the results and notices that are due, one at a time, and the way on.
public sealed partial class DigestMainManager
{
    /// <summary>
    /// A queue: PlanResults adds at the end, next removes from the front.
    /// </summary>
    private readonly List<State> m_nextStates = [];
    /// <summary>
    /// Stays 0 when nothing has risen or the act belongs to no camp; ShowCamp passes it to its
    /// panel.
    /// </summary>
    private CampResultType m_resultCampType;
    private UIDialogSimple? m_dialogLvUpperLimit;

    /// <summary>
    /// The order of these names has no effect; the order of showing comes from PlanResults.
    /// </summary>
    public enum State
    {
        ResultGauge, ResultClear, ResultFailure, ResultNormal, ResultAnniv, ResultCamp, ItemOver, EventReward, FirstClear,
        LvUpperLimit, FriendDialog, EventEmergencyBelt, EndTouchScreen, Wait02, Wait05, Wait1,
    }

    /// <summary>What has risen on the card of a camp.</summary>
    [Flags]
    public enum CampResultType { Card = 1, Skill = 2, Both = 3 }

    public enum NextSceneType { actingMain, actingDigestTop, lessonMain }

    private static DigestData.EventInfo Event => Scene.Info.EventInfo;

    private static ActAftermath Aftermath => Scene.Aftermath;

    /// <summary>Runs the first state of those that are left.</summary>
    public void next()
    {
        // Drops whatever touch was still armed, so a late one can't set off an earlier callback.
        Scene.dialogTouchScreen.Disarm();
        if (m_nextStates.Count == 0)
            return;
        var state = m_nextStates[0];
        // Removed before it runs, because a callback may call next straight away and would
        // otherwise meet the same state again.
        m_nextStates.RemoveAt(0);
        switch (state)
        {
            case State.Wait02:
                Run(waitForSeconds(0.2f, next));
                break;
            case State.Wait05:
                Run(waitForSeconds(0.5f, next));
                break;
            case State.Wait1:
                Run(waitForSeconds(1, next));
                break;
            case State.ResultGauge:
                m_digestMain.DigestResultMain.In(next);
                break;
            case State.ResultClear:
                Scene.CastFeelsOutcome();
                m_digestMain.DigestResultClearMain.In(next);
                break;
            case State.ResultFailure:
                Scene.CastFeelsOutcome();
                // Only a failure changes the five at the curtain call, and it does so before the
                // failure panel comes in.
                m_digestMain.AllChr.FallShort();
                m_digestMain.DigestResultFailureMain.In(next);
                break;
            case State.ResultNormal:
                Panel<DigestMainResultMain>("DigestMain_Result").ResultDialogIn(next);
                break;
            case State.ResultAnniv:
                ShowTwoCounters();
                break;
            case State.ResultCamp:
                ShowCamp();
                break;
            case State.ItemOver:
                Aftermath.TellOverflow(next);
                break;
            case State.EventReward:
                inEventPtRewardDialog(next);
                break;
            case State.FirstClear:
                // The index is valid because PlanResults adds this state just when the list has an
                // entry. The lead's card goes along.
                Aftermath.GiveFirstClear(Scene.getFirstItemList[0], Scene.CardOf(1), next);
                break;
            case State.LvUpperLimit:
                TellHigherLevels();
                break;
            case State.FriendDialog:
                friendRequest(next);
                break;
            case State.EventEmergencyBelt:
                Aftermath.AnnounceEmergency(next);
                break;
            case State.EndTouchScreen:
                // Doesn't pass next: this state leads to nextScene.
                touchScreenIn();
                break;
        }
    }

    /// <summary>The same at the end of a motion.</summary>
    public void next(SceneObject target) => next();

    public void nextScene()
    {
        AppUICollider.UntilNextScreen(this);
        var (program, act) = (Scene.programId, Scene.performanceId);
        var surprise = Scene.Info.Digest.EventInfo;
        // Only the digest top screen ever gets the surprise act, as ChooseNextScene picks that
        // screen whenever this condition holds. The other two branches therefore see the program
        // just played.
        if (Scene is { IsEvent: true, EmergencyFlag: true })
            (program, act) = (surprise.emergencyProgramId, surprise.emergencyPerformanceId);
        switch (ChooseNextScene())
        {
            case NextSceneType.actingDigestTop:
                ActingUtil.Next_Acting_Digest_Top(program, act);
                break;
            case NextSceneType.lessonMain:
                ActAftermath.ReturnToLesson(program);
                break;
            default:
                AppSceneManager.Next(
                    AppScreen.ScreenType.Acting_Main, new KeyValuePair<string, object?>(ActingUtil.Key_program_id, program));
                break;
        }
    }

    private static NextSceneType ChooseNextScene()
    {
        // Outside events the outcome decides: a cleared act returns to the acting screen, a failed
        // one opens the same act again.
        if (!Scene.IsEvent)
            return Scene.clearFlag ? NextSceneType.actingMain : NextSceneType.actingDigestTop;
        // One whose time ran out during the act isn't cast again.
        if (Scene.EmergencyFlag || SysUser.GetProgramPerformanceObject(Scene.programId, Scene.performanceId) is { } own
            && SysUser.IsStillOnShow(own.showing_flag, own.performance_limited_date))
            return NextSceneType.actingDigestTop;
        return ActAftermath.IsLessonWaiting(Scene.programId) ? NextSceneType.lessonMain : NextSceneType.actingMain;
    }

    /// <summary>
    /// Creates a new instance at each call, under the scene's tag.
    /// </summary>
    private static T Panel<T>(string name) where T : class =>
        AppUIManager.CreateInstancePanel(AppSceneDigestMain.Templates + name, AppSceneDigestMain.TagName).GetComponent<T>()!;

    private static IEnumerator waitForSeconds(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    /// <summary>
    /// Both ways end in finishDel. The end of the results uses WaitForTouch and the camp panel uses
    /// Arm; next disarms either.
    /// </summary>
    private static void touchScreenIn(Action finishDel, bool enable)
    {
        if (enable)
            Scene.dialogTouchScreen.WaitForTouch(finishDel);
        else
            Scene.dialogTouchScreen.Arm(finishDel);
    }

    private static void friendRequest(Action finishDel) => Aftermath.friendRequest(Scene.GuestInfo, finishDel);

    private static void inEventPtRewardDialog(Action onFinished)
    {
        // A revival is asked about first, so it decides the title even if the event is a camp as
        // well. The name of the event points goes into the third title alone.
        var title = Scene.IsRevivalEvent ? SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title17)
            : Scene.IsEventCamp ? SysString.GetDialog(DialogId.Di_Dialog_EventTitle05)
            : SysString.Format(
                SysString.GetDialog(DialogId.Di_Dialog_EventTitle04), SysString.GetEventPointName(Event.event_point_name_id));
        // The reward can't be null here, as PlanResults plans this state only after checking for
        // it.
        Aftermath.GiveEventRewards(title, Event.eventReward!.item_event_info!, (dialog, reward) =>
        {
            // Outside a revival, a training card ticket means that a card joins: it has its own
            // text, and the dialog gets the event id, which is null otherwise.
            var joins = !Scene.IsRevivalEvent && reward.type == (int)Sys.ItemType.TrainingCardTicket;
            var words = Scene.IsRevivalEvent ? DialogId.Di_Result_Revival_Text01
                : joins ? DialogId.Di_Dialog_EventText03
                : DialogId.Di_Dialog_EventText06;
            var text = SysString.Format(
                SysString.GetDialog(words), ActAftermath.PointsOf(reward), SysString.GetEventUnitName(Event.unit_name_id));
            dialog.In(joins ? Event.eventId : null, text, reward, null);
        }, onFinished);
    }

    private void PlanResults()
    {
        var (isClear, camp) = (Scene.clearFlag, Scene.Info.Digest.CampInfo);
        // Compares the user's card now with the one before the act. Level 4 to 5 with the stars
        // unchanged gives Card; if both rose, Card and Skill combine to Both. The camp data is
        // read only for camps, here and below.
        if (Scene.IsEventCamp && SysUser.GetEventTrainingCardObject(Event.eventId) is { } card)
            m_resultCampType = (card.card_level > camp.beforeCardObject.card_level ? CampResultType.Card : 0)
                | (card.star_level > camp.beforeCardObject.star_level ? CampResultType.Skill : 0);
        var hasGrown = m_resultCampType != 0;

        // The order of these calls is the order on screen. A plain cleared act with nothing extra
        // gives Wait1, ResultGauge, ResultClear, Wait1, ResultNormal, Wait02, EndTouchScreen.
        Plan(true, State.Wait1, State.ResultGauge);
        Plan(isClear, State.ResultClear, State.Wait1);
        Plan(isClear && hasGrown, State.ResultCamp, State.Wait02);
        // A cleared act gets exactly one of the two result panels; a failed one gets neither.
        Plan(isClear, Scene.IsEventAnniv ? State.ResultAnniv : State.ResultNormal);
        Plan(!isClear, State.ResultFailure);
        // Growth in a camp is shown after a failure too, but behind the failure panel, whereas a
        // clear shows it before the rewards.
        Plan(!isClear && hasGrown, State.Wait1, State.ResultCamp);
        Plan(Scene.itemOverFlag == 1, State.Wait05, State.ItemOver);
        Plan(isClear && Scene.IsEvent && Event.eventReward?.item_event_info is not null, State.Wait02, State.EventReward);
        Plan(isClear && Scene.getFirstItemList.Count > 0, State.Wait02, State.FirstClear);
        // Due when the flag was down before the act and is 1 in the user's data now, so the notice
        // appears for the act that raised it.
        Plan(Scene.IsEventCamp && !camp.addPerformanceLevelFlag
            && SysUser.GetEventObject(Event.eventId) is { add_performance_level_flag: 1 }, State.LvUpperLimit);
        Plan(Scene.GuestInfo.guestType == Sys.DigestGuestType.Guest, State.Wait02, State.FriendDialog);
        Plan(Scene.EmergencyFlag, State.Wait05, State.EventEmergencyBelt);
        // Must stay last and unconditional, since it is the state that leads out of the scene.
        Plan(true, State.Wait02, State.EndTouchScreen);
    }

    /// <summary>
    /// A pause and the state it belongs to are passed together, so one condition adds or drops
    /// both.
    /// </summary>
    private void Plan(bool isDue, params ReadOnlySpan<State> states)
    {
        if (isDue)
            m_nextStates.AddRange(states);
    }

    private void touchScreenIn() => touchScreenIn(nextScene, enable: true);

    private void ShowTwoCounters()
    {
        var panel = Panel<DigestMainResultYell>("DigestMain_Result2");
        // OnInit has to come before the dialog is shown.
        panel.OnInit();
        panel.InResultDialog(next);
    }

    private void ShowCamp()
    {
        var panel = Panel<DigestMainCampResult>("DigestMain_CampResult");
        // Once the panel calls back, a touch is armed; that touch sends the panel out, and only
        // then does next run.
        panel.Init(m_resultCampType, () => touchScreenIn(() => panel.Out(next), enable: false));
        panel.In();
    }

    private void TellHigherLevels()
    {
        // The button leads to dialogLvUpperLimitOut, which closes the dialog and continues with
        // next, so the chain waits for the user.
        m_dialogLvUpperLimit = UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, SysString.GetDialog(DialogId.Di_Dialog_Result_Title02),
            SysString.GetDialog(DialogId.Di_Dialog_Result_Text06), dialogLvUpperLimitOut, App.UI.Front,
            AppSceneDigestMain.TagName);
        // Without a training card the notice still appears, just without its actor.
        if (SysUser.GetEventTrainingCardObject(Event.eventId) is { } card)
            m_dialogLvUpperLimit.Celebrate(Win.Actor(card.card_id));
        m_dialogLvUpperLimit.In();
    }

    private void dialogLvUpperLimitOut(SceneObject button) => m_dialogLvUpperLimit!.Out(next);
}
