/*
 * Leads from a lesson to a story or to the digest of an event's act. After a turn, LeaveAtTap
 * waits for dialogs and a tap, and eventSceneNext picks the screen by _eventSceneType and the
 * turn's answer. The other way starts with eventPerformanceCheck, which gives the notebook a tag
 * if an act is on; tapping it asks first, or tells that time is up. Both ways end in the same
 * nextEvent methods, which differ only in the arguments they pass to Leave.
 */
using System.Collections;
using K7.Engine.Graphics;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

// The ways out of a lesson that lead back into it: to a story or an event's act that a turn has brought, or by the notebook's
// tag to an act that is on already.
public sealed partial class LessonMain
{
    private const int LessonStoryType = 4;

    /// <summary>For a performance, an etude and an outing.</summary>
    [Part("Tag_#")] private CommonButton[] ctrlMemoTags = [];

    /// <summary>
    /// Read by LeaveAtTap only after the tap, so it must be set before that wait ends.
    /// </summary>
    private EventSceneNextType _eventSceneType;
    /// <summary>
    /// Taken from the lesson to continue by eventPerformanceCheck, and false until that has run.
    /// </summary>
    private bool m_isAllDayTicket;

    public enum EventSceneNextType
    {
        kNone,
        kLessonAdv,
        kSpecialLessonAdv,
        kPerformance,
        kEtude,
        kOuting,
    }

    /// <summary>Only a tap leads on from here, also on auto.</summary>
    private IEnumerator LeaveAtTap()
    {
        // The buttons go first, so that no new dialog can be opened from them while the open ones
        // are waited for.
        DisableControls();
        // Were the prompt shown earlier, it would ask for a tap while a dialog still holds the
        // lesson.
        yield return DialogsClose();
        Prompt.In();
        yield return PlayerTaps();
        eventSceneNext(_eventSceneType);
    }

    private void DisableControls()
    {
        foreach (var button in (CommonButton[])[ctrlInfoBtnAuto, ctrlInfoBtnMenu, .. ctrlMemoTags])
            button.Disable();
    }

    private IEnumerator BringInRival()
    {
        // To be called only when the turn has brought an etude: the etude's info, its row, the
        // rival and the cut-in are all taken as present.
        var etude = SysMaster.GetMProgramEtudeObject(m_scene.programId, Turn.etude_event_info!.etude_id)!;
        var rival = m_scene.lessonMainRival!.GetComponent<LessonEtudeRival>()!;
        rival.rivalName.Text = SysString.GetD_Rival(Plan.Event!.rival_name_id ?? 0);
        rival.imgChr.Texture = AppResourceManager.Load<Texture>(AppSceneLesson.RivalPath(etude), Tag);
        rival.balloonText.Text = SysString.GetD_RivalText(etude.appearance_serif_id ?? 0);
        // The banner has to be gone before the rival comes in; the two movements run one after the
        // other.
        yield return m_scene.lessonMainEtudeCutin!.GetComponent<LessonCutin>()!.ctrlCutin.Moving("Cutin_Out");
        yield return rival.main.Moving("In");
    }

    private void eventSceneNext(EventSceneNextType eventSceneType)
    {
        // An act without its info in the turn's answer matches no case, and neither does kNone;
        // the lesson then stays where it is.
        switch (eventSceneType)
        {
            case EventSceneNextType.kLessonAdv or EventSceneNextType.kSpecialLessonAdv:
                nextShortStory(eventSceneType);
                break;
            case EventSceneNextType.kPerformance when Turn.performance_event_info is { } act:
                nextEventPerformance(act.program_id, act.performance_id);
                break;
            case EventSceneNextType.kEtude when Turn.etude_event_info is { } act:
                nextEventEtude(act.program_id, act.etude_id);
                break;
            case EventSceneNextType.kOuting when Turn.outing_event_info is { } act:
                nextEventOuting(act.program_id, act.outing_id, act.spot_id);
                break;
        }
    }

    private void nextShortStory(EventSceneNextType eventSceneType)
    {
        // Two questions choose the source: which kind of story, and whether the lesson was just
        // returned to. A special story right after a return comes from Resumed, the same story
        // after a turn from Turn.
        var story = (eventSceneType == EventSceneNextType.kSpecialLessonAdv, m_scene.lessonReturnFlag) switch
        {
            (true, true) => Resumed.special_lesson_adv_event_info!,
            (true, false) => Turn.special_lesson_adv_event_info!,
            (false, true) => Resumed.lesson_adv_event_info!,
            (false, false) => Turn.lesson_adv_event_info!,
        };
        // The last argument tells the story's screen to come back to the lesson.
        Leave(AppScreen.ScreenType.Story_Game, new("storyType", LessonStoryType), new("storyProgramId", story.program_id),
            new("storyId", story.lesson_id), new("storyEpisodeId", story.lesson_episode_id), new("storyReturn", "lesson"));
    }

    private void nextEventPerformance(int programid, int performanceid) =>
        Leave(AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("performance_id", performanceid));

    private void nextEventEtude(int programid, int etudeId) =>
        Leave(AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("etude_id", etudeId));

    private void nextEventOuting(int programid, int outingId, int? spotId) => Leave(
        AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("outing_id", outingId), new("spot_id", spotId));

    // The notebook's tag -----------------------------------------------------------------------------------------------

    private void eventPerformanceCheck()
    {
        // The pattern also covers a missing lesson: null at either step gives false.
        m_isAllDayTicket = SysUser.Instance.u_continue?.continue_main is { all_day_ticket_flag: 1 };
        var program = m_scene.programId;
        // The first match wins, in the order performance, etude, outing, so one tag at most is
        // shown. The ids are fixed now and used at the tap.
        if (SysUser.GetEventProgramObject(program) is { } act)
            ShowTag(0, TextId.Lsm_Dialog_Text04, DialogId.Di_Dialog_Digest_Title01, DialogId.Di_Dialog_Digest_Text01,
                () => nextEventPerformance(program, act.performance_id));
        else if (SysUser.GetEventEtudeProgramObject(program) is { } etude)
            ShowTag(1, TextId.Lsm_Dialog_Text05, DialogId.Di_Dialog_Digest_Title02, DialogId.Di_Dialog_Digest_Text02,
                () => nextEventEtude(program, etude.etude_id));
        else if (SysUser.GetEventOutingProgramObject(program) is { } outing)
            ShowTag(2, TextId.Lsm_Dialog_Text07, DialogId.Di_Dialog_Digest_Title03, DialogId.Di_Dialog_Digest_Text03,
                () => nextEventOuting(program, outing.outing_id, outing.spot_id));
    }

    private void ShowTag(int index, TextId question, DialogId overTitle, DialogId overText, Action leave)
    {
        ctrlMemoTags[index].SetActive(true);
        ctrlMemoTags[index].SetDelegate(_ =>
        {
            // Checked at each tap and not when the tag is shown, since the time may run out while
            // the lesson goes on.
            if (m_scene.PerformanceLimitedFlag)
                eventPerformanceDialog(Text(TextId.Lsm_Dialog_Title09), Text(question), leave);
            else
                eventLimitEndDialog(SysString.GetDialog(overTitle), SysString.GetDialog(overText), null);
        });
    }

    /// <summary>
    /// Halt() runs while the arguments are put together, so the lesson is held before the question
    /// opens. Its release is passed on as declined; the yes path leaves the lesson instead.
    /// </summary>
    private void eventPerformanceDialog(string title, string body, Action action) => LessonDialogs.Ask(
        UIDialog.Window.Small, UIDialog.Icon.Caution, title, body, App.UI.Front, Tag,
        yes: dialog => LessonDialogs.Close(dialog, action), declined: Halt());

    /// <summary>
    /// The two actions are joined into one and run in order: first the lesson is let go, then the
    /// tags disappear, as the act can't be reached any more.
    /// </summary>
    private void eventLimitEndDialog(string title, string body, Action? action) => LessonDialogs.Tell(
        UIDialog.Icon.Caution, title, body, App.UI.Front, Tag, Halt() + (() =>
        {
            foreach (var tag in ctrlMemoTags)
                tag.SetActive(false);
        }));
}
