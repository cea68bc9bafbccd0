/*
 * Directs a lesson as a chain of coroutines, each starting the next. lessonInit prepares the
 * parts, the opening leads to lessonMainLoop, and when Gauges.IsOver ends the turns, RequestEnd
 * asks the server to close the lesson and its callback starts lessonEndAnimation and then
 * ShowResult. The parts are reached through static instances. The scene carries what passes
 * between the steps: the hash, and lessonReturnFlag, which tells a resumed lesson from a fresh
 * one. A failed step, a missing hash or an awaited story leaves the loop without RequestEnd.
 */
using System.Collections;
using TovarLib;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

/// <summary>
/// A lesson from its opening to the last tap on its result; the steps stand in this order. Somebody steps forward, the notebook
/// turns its page, and what the server made of the turn is written there line by line.
/// <para>What can be seen of it is in the hands of parts that know nothing of the order: the stage, the notebook with its log,
/// the gauges, the moments that go with a line, and the two halves of the result. The controls hold the flow up, and the exits
/// lead out of it.</para>
/// </summary>
public sealed partial class LessonMain : MonoAutoHierarchy
{
    /// <summary>From this rank on, a lesson brings experience for the story, too.</summary>
    public const int StoryExpRank = 55;

    private const string Tag = AppSceneLesson.TagName;
    private const int ResultStep = 14, TutorialEnd = 20;
    /// <summary>
    /// At 0.05 a step, a full fade takes about twenty steps with one yield each.
    /// </summary>
    private const float FadeStep = 0.05f, RoomForFloor = 132, BannerOverFloor = 140;

    [Part("Title")] private SceneObject ctrlTitleAnimation = null!;
    [Part("Info")] private SceneObject ctrlInfoAnimation = null!;
    [Part("Memo")] private SceneObject ctrlMemoAnimation = null!;
    [Part("Start")] private SceneObject ctrlStartAnimation = null!;
    [Part("HouseLights")] private SceneObject m_houseLights = null!;
    [Part("Title/Label_Title")] private Label ctrlTitleLabelTitle = null!;
    [Part("Start/Label_Title")] private Label ctrlStartLabelTitle = null!;
    [Part("Start/Label_Name")] private Label ctrlStartLabelName = null!;
    [Part("Start/Base")] private WidgetColorContainer ctrlStartBaseColor = null!;
    /// <summary>
    /// Carries the outcome of a step request out of its callback, since a coroutine cannot return
    /// it; lessonMainLoop reads it right after the request.
    /// </summary>
    private bool _errorFlag;

    /// <summary>The card of a camp before the end of the lesson.</summary>
    private UEventTrainingCardObject? oldEventTrainingCardObject;

    public LessonMain() => IsResting = true;

    public enum MissionType
    {
        /// <summary>
        /// Counting starts at 1, so the others follow as 2, 3 and 4, and 0 is no mission. A new
        /// entry in the middle would shift those after it.
        /// </summary>
        ActorsHigh = 1,
        MultipleGroup,
        SelectCharacter,
        ClearCount,
    }

    // The parts, and what all of them look at --------------------------------------------------------------------------

    private static LessonStage Stage => LessonStage.instance;

    private static LessonFloor Floor => LessonFloor.instance;

    private static LessonNotebook Notebook => LessonNotebook.instance;

    private static LessonGauges Gauges => LessonGauges.instance;

    private static LessonMoments Moments => LessonMoments.instance;

    private static LessonControls Controls => LessonControls.instance;

    private static LessonExits Exits => LessonExits.instance;

    private static LessonResult Result => LessonResult.instance;

    private static AppSceneLesson Scene => AppSceneLesson.Instance!;

    private static LessonPlan Plan => Scene.Plan;

    /// <summary>
    /// Holds only for a resumed lesson, so it is read behind lessonReturnFlag. The ! marks check
    /// nothing: without an answer the access throws.
    /// </summary>
    private static Api.Lesson.Resume.Response.Main Resumed => AppSceneLesson.LessonResume!.body!;

    /// <summary>
    /// Valid once a step has been answered with OK, and then replaced in meaning by each later
    /// answer; progressCommunication therefore reads it inside the success branch.
    /// </summary>
    private static Api.Lesson.Step.Response.Main Turn => AppSceneLesson.LessonStep!.body!;

    private static Api.Lesson.End.Response.Main Ended => AppSceneLesson.LessonEnd!.body!;

    private static UStatusObject Status => SysUser.Instance.u_status!;

    private static bool IsInTutorial => SysUser.Instance.main_tutorial_id < TutorialEnd;

    /// <summary>The card that a camp trains, as it is now.</summary>
    private static UEventTrainingCardObject? TrainingCard => Plan is { Company: LessonCompany.Trainee, Event: { } camp }
        ? SysUser.GetEventTrainingCardObject(camp.event_id)
        : null;

    public static string endStringRemove(string text, int n) => LessonSprites.endStringRemove(text, n);

    /// <summary>
    /// Pads to two digits: 7 gives Graffiti_07.png, 12 gives Graffiti_12.png.
    /// </summary>
    public static string getGraffitiPath(int number) => $"Img/Graffiti/Graffiti_{number:00}.png";

    /// <summary>Not on waking: the scene gathers the cast after it has made this part.</summary>
    protected override void Begin()
    {
        // Scene is used without a null check in everything that follows, so nothing may start when
        // there is no scene.
        if (AppSceneLesson.Instance is not null)
            lessonInit();
    }

    private static string Text(TextId id, object? value = null) => SysString.Format(SysString.GetLessonMain(id), value);

    private static void Sound(string cue) => Scene.lessonSeCueSheet.OrNone()?.playSe(cue);

    // Setting up -------------------------------------------------------------------------------------------------------

    private void lessonInit()
    {
        AppIdleTimerDisabled.On();
        if (Plan is { RunningOuting: { } outing, Spot: { } spot })
            OutingMapUtil.SaveSelectedSpot(outing.event_id, spot.spot_id);
        ctrlTitleLabelTitle.Write(Text(Plan.Traits.HasEventLessons ? TextId.Lsm_Title02 : TextId.Lsm_Title01));
        ctrlStartLabelName.Fill(SysString.GetCommon(FixedStringAppStringCmn.ID.Lesson), Plan.Name);
        ctrlStartLabelTitle.Write(Text(TextId.Lsm_Start));
        ctrlStartBaseColor.ApplyColorIndex = 0;
        Exits.eventPerformanceCheck();
        Controls.SetUp();
        Notebook.Greet(Text(TextId.Lsm_Memo_Start));
        // Comes after the plain greeting and after Exits.eventPerformanceCheck, because it writes
        // its own greeting over the first and tells Exits which story is due.
        if (Scene.lessonReturnFlag)
            resumeSetUp();
        Floor.Gather();
        Gauges.lessonUIGaugeInit();
        // Has to precede the opening: BringOnStage takes the figure from whoever is chosen here.
        Stage.SetLessonChrNumber();
        Run(Scene.lessonReturnFlag ? lessonStartAnimation() : lessonInitAnimation());
    }

    private static void resumeSetUp()
    {
        // A story counts only if its flag is 1 and its info is there. If both are due, the
        // lesson's own story wins because its case stands first; with neither, kNone lets the
        // turns go on.
        var left = Resumed;
        (var story, var greeting) = left switch
        {
            { lesson_adv_flag: 1, lesson_adv_event_info: not null } => (EventSceneNextType.kLessonAdv, TextId.Lsm_Message021),
            { special_lesson_adv_flag: 1, special_lesson_adv_event_info: not null } => (EventSceneNextType.kSpecialLessonAdv,
                Plan.RunningOuting is null ? TextId.Lsm_Message022 : TextId.Lsm_Message027),
            _ => (EventSceneNextType.kNone, TextId.Lsm_Message020),
        };
        Exits.Await(story);
        Notebook.Greet(Text(greeting));
        if (left.next_lesson_count != 0)
            Moments.SetFound(left.drop_item_count, left.drop_card_count);
    }

    // The opening ------------------------------------------------------------------------------------------------------

    private IEnumerator lessonInitAnimation()
    {
        // Only a fresh lesson passes through here, for about four seconds (2 + 1 + 1); a resumed
        // one goes straight to lessonStartAnimation.
        m_houseLights.Move("Up");
        yield return Wait.Seconds(2);
        // The picture is found by position, so a member at position 3 needs a part named
        // Img_Pupil_3.
        foreach (var member in Scene.unitChrSpriteDecalList)
            ctrlStartAnimation.Part<Picture>($"Img_Pupil_{member.positionNumber}").Texture = member.texture;
        ctrlStartAnimation.Move("In");
        Sound("se_Lesson09");
        yield return Wait.Seconds(1);
        ctrlStartAnimation.Move("Out");
        yield return Wait.Seconds(1);
        Run(lessonStartAnimation());
    }

    private IEnumerator lessonStartAnimation()
    {
        // Copied because the callback below can arrive after nextTurn has cleared the flag; it
        // would then take a resumed lesson for a fresh one.
        var isResumed = Scene.lessonReturnFlag;
        MovePanels("In");
        Stage.BringOnStage(() =>
        {
            if (isResumed)
                return;
            Stage.WriteBalloon(Stage.OnStage?.LessonStartWord);
            if (SysUser.TutorialClear)
                Stage.Speak("lesson04");
            else if (TutorialMainManager.Instance is { } guide)
                guide.InNavi(TutorialMainDef.ID.LessonMain, inNaviDelegate);
            else
                inNaviDelegate();
        });
        // The main loop must be started once only. Here it starts beside the entrance if the
        // tutorial is cleared or the lesson is resumed; otherwise inNaviDelegate starts it after
        // the opening line.
        if (SysUser.TutorialClear || isResumed)
            Run(lessonMainLoop());
        yield return null;
    }

    private void inNaviDelegate()
    {
        TutorialMainManager.Instance?.OffFilter();
        // The loop waits for the balloon to come in and the voice to be started, not for the voice
        // to end.
        Stage.Speak("lesson04", () => Run(lessonMainLoop()));
    }

    private void MovePanels(string state)
    {
        ctrlTitleAnimation.Move(state);
        ctrlInfoAnimation.Move(state);
        ctrlMemoAnimation.Move(state);
    }

    // Turn after turn --------------------------------------------------------------------------------------------------

    private IEnumerator lessonMainLoop()
    {
        var beginsOnAuto = Controls.BeginTurns();
        // A resumed lesson may owe a story first. Then no turn is played here, and the next tap
        // leaves the lesson.
        if (Exits.IsAwaited)
        {
            yield return Exits.LeaveAtTap();
            yield break;
        }
        // With no turns left the loop below is skipped, so the player is asked here before the
        // lesson is ended.
        if (Gauges.IsOver)
            yield return Controls.PlayerGoesOn();
        // Gives the player a second to look before auto takes the first turn; a tap that has
        // already come makes the pause needless.
        if (beginsOnAuto && !Controls.IsTapped)
            yield return Wait.Seconds(1);

        while (!Gauges.IsOver)
        {
            yield return Controls.PlayerGoesOn();
            Moments.HideDrop();
            yield return gameObjectUISpriteFadeOut(Notebook.ctrlMemoChgtxtBase);
            // Every step must send the hash of the answer before it, so without one no request can
            // be made and the loop stops.
            if (string.IsNullOrEmpty(Scene.hash))
            {
                App.AssertFatal("ハッシュ値がおかしいためFaitalエラー発生");
                yield break;
            }
            // A dialog may have been opened during the fade, and the request should not go out
            // behind it.
            yield return Controls.DialogsClose();
            yield return progressCommunication();
            if (_errorFlag)
                yield break;
            yield return nextTurn();
            yield return WriteLines();
            yield return gameObjectUISpriteFadeIn(Notebook.ctrlMemoChgtxtBase);
            // Drops taps made while the lines were being written; otherwise one of them would
            // start the next turn unasked.
            Controls.ForgetTap();
            if (!Exits.IsAwaited)
                continue;
            // An awaited story ends the loop even if turns are left, and RequestEnd is not
            // reached.
            yield return Exits.BringInRival();
            AppIdleTimerDisabled.Off();
            yield return Exits.LeaveAtTap();
            yield break;
        }
        yield return Controls.DialogsClose();
        RequestEnd();
    }

    private IEnumerator progressCommunication()
    {
        // Held in a local so that the new hash goes to the scene that sent the request, even if
        // the instance changes before the answer.
        var scene = Scene;
        yield return Wait.For(done =>
            SysRequestLesson.Step(scene.programId, scene.lessonId, scene.hash!, Gauges.TurnsDone + 1, status =>
            {
                // done() is called on failure too, or the wait would never end. After a failure
                // hash, stage and log stay as they were.
                _errorFlag = status != enStatusCode.OK;
                if (_errorFlag)
                {
                    DialogNetworkError.OpenTop(status);
                }
                else
                {
                    scene.hash = Turn.hash;
                    // From here on Stage.OnStage already names the next person, while the old
                    // figure stays in view until nextTurn clears it.
                    Stage.Call(Turn.position_no);
                    // Begins the log's new turn and empties the page, so it has to run before the
                    // answer is added to the log.
                    Notebook.logReset();
                    Notebook.Log.responseLogAdd();
                }
                done();
            }));
    }

    private static IEnumerator nextTurn()
    {
        // Calling TurnPage already picks the doodle and plays the sound; its wait is yielded only
        // after the old figure has gone. So the next one enters when both are done, and the two
        // need not wait for each other.
        var pageLies = Notebook.TurnPage();
        Floor.StepForward();
        Scene.lessonReturnFlag = false;
        Stage.HideBalloon();
        // Stage.Clear also takes the old texture away, so it must be finished before
        // charactorSlideIn puts the new one in the same picture.
        yield return Stage.Clear();
        yield return pageLies;
        yield return Stage.charactorSlideIn();
    }

    private static IEnumerator WriteLines()
    {
        for (var line = 0; line < Notebook.Log.Count; line++)
        {
            // Checked before each line, so an open dialog stops the writing between two lines and
            // not only between turns.
            yield return Controls.DialogsClose();
            if (Controls.IsAuto)
                AppIdleTimerDisabled.On();
            yield return Notebook.logCreate(line);
            // Follows logCreate so that the effects of a line start when its text is on the page.
            Moments.logContentAnimation(line);
            yield return Wait.Seconds(0.3);
        }
    }

    private static IEnumerator gameObjectUISpriteFadeIn(Widget sprite)
    {
        // Math.Min keeps the last step from passing 1; a sprite that is already fully visible
        // leaves at once.
        while (sprite.Alpha < 1)
        {
            sprite.Alpha = Math.Min(1, sprite.Alpha + FadeStep);
            yield return null;
        }
    }

    private static IEnumerator gameObjectUISpriteFadeOut(Widget sprite)
    {
        while (sprite.Alpha > 0)
        {
            sprite.Alpha = Math.Max(0, sprite.Alpha - FadeStep);
            yield return null;
        }
        // One more yield, so that even a sprite already at 0 takes a step before the caller goes
        // on.
        yield return null;
    }

    // The end ----------------------------------------------------------------------------------------------------------

    private void RequestEnd()
    {
        // The end changes these, and the result tells by how much.
        var oldEventPt = SysUser.GetPetitEventPoint();
        // Null unless the company is a trainee with an event; lessonEndAnimation takes a card here
        // as the sign of a camp.
        oldEventTrainingCardObject = TrainingCard;
        Controls.EndTurns();
        // The number follows the same count as the steps: with TurnsDone at 5, the end is sent as
        // 6. The animation runs from the callback, when Ended can be read.
        SysRequestLesson.End(Scene.programId, Scene.lessonId, Scene.hash!, Gauges.TurnsDone + 1,
            DialogNetworkError.OrTop(() => Run(lessonEndAnimation(oldEventPt))));
    }

    /// <summary>The closing banner, and under it what the lesson did for an event or for the story.</summary>
    private IEnumerator lessonEndAnimation(long oldEventPt_)
    {
        AppIdleTimerDisabled.Off();
        Moments.HideDrop();
        MovePanels("Out");
        Stage.HideBalloon();
        yield return Wait.Seconds(1);

        ctrlStartLabelTitle.Text = Text(TextId.Lsm_Finish);
        ctrlStartBaseColor.ApplyColorIndex = 1;
        // Whose pictures stood above it in the beginning stand below it now, in person.
        ctrlStartAnimation.Part("Pupils").SetActive(false);
        // Their light comes from behind them.
        ctrlStartAnimation.Part("Shine").SetActive(false);
        ctrlStartAnimation.Parent!.LocalPosition = new(0, BannerOverFloor, 0);
        var points = SysUser.GetPetitEventPoint();
        // Decides the sounds, not the panels. A camp lesson counts even if its card's cutin_count
        // has not changed, so it can have the reward sound and show no camp panel.
        var hasRewards = Ended.rank_exp_story_open_flag != 0 || points != oldEventPt_ || oldEventTrainingCardObject is not null;
        ctrlStartAnimation.Move("In");
        Stage.TakeBow();
        Floor.TakeBow();
        Sound(hasRewards ? "se_Lesson16" : "se_Lesson09");
        yield return Wait.Seconds(1);

        // The kept card is compared with a fresh reading. The panels from here on are yielded one
        // after another, so each is closed before the next opens: camp, story, event points.
        if (oldEventTrainingCardObject is { } before && TrainingCard is { } after && after.cutin_count != before.cutin_count)
            yield return createCampResultDialog(after);
        if (Ended.rank_exp_story_open_flag == 1)
            yield return createMainStoryOpenDialog();
        if (points != oldEventPt_)
            yield return createPetitResultDialog(points, oldEventPt_, Ended.boost_event_player_exp);
        if (hasRewards)
            Sound("se_Lesson17");
        // At the beginning it waits until the lesson's name was read.
        ctrlStartAnimation.GetComponent<Animator>()!.Speed = 5;
        ctrlStartAnimation.Move("Out");
        // The opening gives the same "Out" one second; at five times the speed that makes 1 / 5 =
        // 0.2.
        yield return Wait.Seconds(0.2);

        // During the tutorial the step is reported first, and the result is run from that
        // request's callback.
        if (IsInTutorial)
            SysRequestTutorial.SetMainTutorialID(ResultStep, DialogNetworkError.OrTop(() => Run(ShowResult())));
        else
            Run(ShowResult());
    }

    /// <summary>
    /// The kept card must not be null here; the caller has matched it before the call.
    /// </summary>
    private IEnumerator createCampResultDialog(UEventTrainingCardObject trained)
    {
        var panel = AppUIManager.CreateInstance(AppSceneLesson.Templates + "LessonMain_CampResult", App.UI.Front, Tag)
            .GetComponent<LessonCampResult>()!;
        panel.Initialize(
            trained.event_id, oldEventTrainingCardObject!, trained, SysUser.Get_TRA_SpecialTra_string_Lesson(trained), Tag);
        ctrlStartAnimation.Move("Aside");
        yield return Wait.For(panel.In);
        // Keeps the panel up until the player answers, and only then is it moved out.
        yield return Controls.Prompted();
        yield return Wait.For(panel.Out);
    }

    private static IEnumerator createMainStoryOpenDialog()
    {
        // The dialog reports its closing through the callback, which holds back the next panel
        // until then.
        yield return Wait.For(closed => LessonDialogs.Tell(
            UIDialog.Icon.None, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_RankUp_Title01),
            SysString.GetNeedEXPForAct2(), App.UI.Front, Tag, closed, Win.Story));
    }

    private IEnumerator createPetitResultDialog(long after, long before, long? bonus)
    {
        var panel = UIDialogManagerEvent.CreateDialogResult_Petit(App.UI.Front, Tag);
        ctrlStartAnimation.Move("Aside");
        // Those who have earned them stand below, and have their light behind them.
        panel.Object.Part("Dark").SetActive(false);
        panel.Object.Part("Aside").LocalPosition = default;
        panel.Object.LocalPosition = new(0, RoomForFloor, 0);
        // The panel takes the older value first, while this method takes the newer one first. Both
        // are long, so the compiler would not notice a swap.
        yield return Wait.For(closed => panel.In(before, after, bonus, Ended.event_point_achievement, closed));
    }

    private IEnumerator ShowResult()
    {
        // Takes the name over from the start banner, where lessonInit wrote it. The members' half
        // then has to finish before the summary begins.
        Result.ctrlMasterLabelTitle.Text = ctrlStartLabelName.Text;
        yield return LessonMembers.instance.lessonResultStartAnimation();
        yield return LessonSummary.instance.lessonResultNextAnimation();
    }
}
