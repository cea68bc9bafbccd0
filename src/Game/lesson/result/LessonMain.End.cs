/*
 * Plays the close of a lesson as one coroutine, in which every dialog is waited for before the
 * next begins. What the lesson brought is found by comparing the points and the camp card from
 * before with those that SysUser holds now, and by a flag in the end response. After the banner
 * has left, the result starts as a routine of its own. During the tutorial that start is handed to
 * the request that stores the tutorial step.
 */
using System.Collections;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

// Between the last turn and the result: the closing banner, and under it what the lesson did for an event or for the story.
public sealed partial class LessonMain
{
    private const int ResultStep = 14, TutorialEnd = 20;

    /// <summary>The card of a camp before the end of the lesson.</summary>
    private UEventTrainingCardObject? oldEventTrainingCardObject;

    /// <summary>
    /// Can be read only once the response to the end of the lesson is there. Before that the access
    /// throws.
    /// </summary>
    private static Api.Lesson.End.Response.Main Ended => AppSceneLesson.LessonEnd!.body!;

    private static bool IsInTutorial => SysUser.Instance.main_tutorial_id < TutorialEnd;

    /// <summary>
    /// Looked up anew at each read, so it gives the card as it is now, and null if the plan has no
    /// event.
    /// </summary>
    private UEventTrainingCardObject? TrainingCard =>
        Plan.Event is { } camp ? SysUser.GetEventTrainingCardObject(camp.event_id) : null;

    private IEnumerator lessonEndAnimation(long oldEventPt_)
    {
        AppIdleTimerDisabled.Off();
        HideDrop();
        MovePanels("Out");
        HideBalloon();
        yield return Wait.Seconds(1);

        ctrlStartLabelTitle.Text = Text(TextId.Lsm_Finish);
        ctrlStartBaseColor.ApplyColorIndex = 1;
        WriteBalloon(OnStage?.LessonEndWord);
        var points = SysUser.GetPetitEventPoint();
        // Chooses only the sounds. Whether a dialog opens is tested for each one below.
        var hasRewards = Ended.rank_exp_story_open_flag != 0 || points != oldEventPt_ || oldEventTrainingCardObject is not null;
        ctrlStartAnimation.Move("In");
        m_scene.lessonChr.Move("Away");
        LessonChr.instance.glory.Move("In");
        Sound(hasRewards ? "se_Lesson16" : "se_Lesson09");
        yield return Wait.Seconds(1);

        // A camp card gets its panel only if its cut-in count has moved. The pattern also passes
        // over lessons without a camp, where both cards are null.
        if (oldEventTrainingCardObject is { } before && TrainingCard is { } after && after.cutin_count != before.cutin_count)
            yield return createCampResultDialog(after);
        if (Ended.rank_exp_story_open_flag == 1)
            yield return createMainStoryOpenDialog();
        // Both totals are passed on, so the dialog can show the way from the old to the new.
        if (points != oldEventPt_)
            yield return createPetitResultDialog(points, oldEventPt_, Ended.boost_event_player_exp);
        if (hasRewards)
            Sound("se_Lesson17");
        ctrlStartAnimation.Move("Out");
        yield return Wait.Seconds(0.2);

        if (IsInTutorial)
            SysRequestTutorial.SetMainTutorialID(ResultStep, DialogNetworkError.OrTop(() => Run(lessonResultStartAnimation())));
        else
            Run(lessonResultStartAnimation());
    }

    private IEnumerator createCampResultDialog(UEventTrainingCardObject trained)
    {
        var panel = AppUIManager.CreateInstance(AppSceneLesson.Templates + "LessonMain_CampResult", App.UI.Front, Tag)
            .GetComponent<LessonCampResult>()!;
        // The card from before is still the one kept in the field, and the caller has checked that
        // it is not null.
        panel.Initialize(
            trained.event_id, oldEventTrainingCardObject!, trained, SysUser.Get_TRA_SpecialTra_string_Lesson(trained), Tag);
        // The panel's end action ends this wait, so the prompt comes only after the gauge has run
        // and the text for the next step has moved in.
        yield return Wait.For(panel.In);
        yield return Prompted();
        yield return Wait.For(panel.Out);
    }

    private static IEnumerator createMainStoryOpenDialog()
    {
        yield return Wait.For(closed => LessonDialogs.Tell(
            UIDialog.Icon.None, SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_RankUp_Title01),
            SysString.GetNeedEXPForAct2(), App.UI.Front, Tag, closed));
    }

    private static IEnumerator createPetitResultDialog(long after, long before, long? bonus)
    {
        yield return Wait.For(closed => UIDialogManagerEvent.CreateDialogResult_Petit(App.UI.Front, Tag)
            .In(before, after, bonus, Ended.event_point_achievement, closed));
    }

    /// <summary>Shows the prompt until the next tap.</summary>
    private IEnumerator Prompted()
    {
        Prompt.In();
        // Forgets taps made during the animation, which would otherwise close the panel at once.
        _tapFlag = false;
        yield return PlayerTaps();
        Prompt.Out();
    }
}
