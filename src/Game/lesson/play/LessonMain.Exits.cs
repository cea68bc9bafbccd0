/*
 * Decides where a lesson goes when it makes way for something else, and cleans up its sound on the
 * way. A turn names the target through Await; BringInRival then plays the entrance before an
 * etude, and LeaveAtTap waits for the player and moves on. Separately, eventPerformanceCheck
 * offers a notebook tag for an act that is already on. Every way ends in Leave, which the menu in
 * LessonControls uses too. The scene, the turn's answer and the controls are shared with the other
 * parts of the lesson.
 */
using System.Collections;
using K7.Engine.Graphics;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

public sealed partial class LessonMain
{
    public enum EventSceneNextType
    {
        kNone,
        kLessonAdv,
        kSpecialLessonAdv,
        kPerformance,
        kEtude,
        kOuting,
    }

    /// <summary>
    /// The ways out of a lesson. Some lead back into it: to a story or an event's act that a turn has brought, or by the
    /// notebook's tag to an act that is on already.
    /// </summary>
    public sealed class LessonExits : LessonPart<LessonExits>
    {
        private const int LessonStoryType = 4;

        /// <summary>What the lesson makes way for after this turn.</summary>
        private EventSceneNextType _eventSceneType;

        /// <summary>
        /// Set by eventPerformanceCheck, so IsAllDayTicket says false until that has been called.
        /// The menu chooses its warning about ending a lesson by it.
        /// </summary>
        private bool m_isAllDayTicket;

        /// <summary>
        /// True from an Await with a target until an Await with kNone; nothing else here sets it
        /// back.
        /// </summary>
        public bool IsAwaited => _eventSceneType != EventSceneNextType.kNone;

        public bool IsAllDayTicket => m_isAllDayTicket;

        /// <summary>
        /// The one door out: going to another screen without it would leave the music playing and
        /// the lesson's cue sheets registered.
        /// </summary>
        public static void Leave(AppScreen.ScreenType screen, params KeyValuePair<string, object?>[] args)
        {
            stopBGM();
            removeSeVoice();
            // An empty list is passed on as null, so a screen can tell having no arguments by that
            // alone.
            AppSceneManager.Next(screen, args.Length == 0 ? null : args);
        }

        public static void stopBGM() => AppBgmManager.PlayStop();

        public static void removeSeVoice()
        {
            // The first two match the sheets that AppSceneLesson.Init adds; the loop takes the
            // voices of everybody on stage. The cast must still be there, so this has to run
            // before the scene is taken down.
            AppCueSheetManager.removeCueSheet(SysSound.GetLessonSe().cueSheetName);
            AppCueSheetManager.removeCueSheet(SysSound.GeResultSe().cueSheetName);
            foreach (var character in Stage.Cast)
                AppCueSheetManager.removeCueSheet(character.charaVoice.cueSheetName);
        }

        // What a turn has brought --------------------------------------------------------------------------------------

        public void Await(EventSceneNextType next) => _eventSceneType = next;

        /// <summary>Before an etude the rival has a word. Before anything else nobody comes.</summary>
        public IEnumerator BringInRival()
        {
            // The null-forgiving reads below hold only for an etude, for which the scene creates
            // both the cut-in and the rival.
            if (_eventSceneType != EventSceneNextType.kEtude)
                yield break;
            // The row is found by program and etude together, and gives both the picture and the
            // line; the name comes from the plan's event.
            var etude = SysMaster.GetMProgramEtudeObject(Scene.programId, Turn.etude_event_info!.etude_id)!;
            var rival = Scene.lessonMainRival!.GetComponent<LessonEtudeRival>()!;
            rival.rivalName.Text = SysString.GetD_Rival(Plan.Event!.rival_name_id ?? 0);
            rival.imgChr.Texture = AppResourceManager.Load<Texture>(AppSceneLesson.RivalPath(etude), Tag);
            rival.balloonText.Text = SysString.GetD_RivalText(etude.appearance_serif_id ?? 0);
            // Waited for, so that the banner has left before the rival enters.
            yield return Scene.lessonMainEtudeCutin!.GetComponent<LessonCutin>()!.ctrlCutin.Moving("Cutin_Out");
            yield return rival.main.Moving("In");
        }

        /// <summary>Only a tap leads on from here, also on auto. One during the rival's entrance has done so already.</summary>
        public IEnumerator LeaveAtTap()
        {
            // Nobody's feet are seen here, and lower it would lie on the edge of the banner.
            Scene.touchScreen.LocalPosition = default;
            Controls.ShowPrompt();
            // Takes away auto, the menu and the tags, so that neither a dialog nor a second way
            // out can get between the prompt and the tap.
            Controls.Disable();
            // No ForgetTap comes before this, which is what lets an earlier tap count. PlayerTaps
            // doesn't look at auto.
            yield return Controls.PlayerTaps();
            eventSceneNext(_eventSceneType);
        }

        private static void eventSceneNext(EventSceneNextType eventSceneType)
        {
            // The when clauses ask for the info that belongs to the target. If it is missing, or
            // the target is kNone, no case matches and nothing is left.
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

        private static void nextShortStory(EventSceneNextType eventSceneType)
        {
            // After a return and until the next turn, the story stands in the answer to the
            // return, and Turn may not have it. So an ordinary story with lessonReturnFlag set
            // comes from Resumed.lesson_adv_event_info, and without it from Turn.
            var story = (eventSceneType == EventSceneNextType.kSpecialLessonAdv, Scene.lessonReturnFlag) switch
            {
                (true, true) => Resumed.special_lesson_adv_event_info!,
                (true, false) => Turn.special_lesson_adv_event_info!,
                (false, true) => Resumed.lesson_adv_event_info!,
                (false, false) => Turn.lesson_adv_event_info!,
            };
            // With storyReturn the story is told where to lead afterwards; the three ids pick out
            // the episode.
            Leave(AppScreen.ScreenType.Story_Game, new("storyType", LessonStoryType), new("storyProgramId", story.program_id),
                new("storyId", story.lesson_id), new("storyEpisodeId", story.lesson_episode_id), new("storyReturn", "lesson"));
        }

        private static void nextEventPerformance(int programid, int performanceid) => Leave(
            AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("performance_id", performanceid));

        private static void nextEventEtude(int programid, int etudeId) =>
            Leave(AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("etude_id", etudeId));

        /// <summary>
        /// The place may be null, and is passed on as it is.
        /// </summary>
        private static void nextEventOuting(int programid, int outingId, int? spotId) => Leave(
            AppScreen.ScreenType.Acting_Digest_Top, new("program_id", programid), new("outing_id", outingId),
            new("spot_id", spotId));

        // The notebook's tag -------------------------------------------------------------------------------------------

        public void eventPerformanceCheck()
        {
            // No stored lesson, no main part in it, or any flag other than 1 all give false.
            m_isAllDayTicket = SysUser.Instance.u_continue?.continue_main is { all_day_ticket_flag: 1 };
            var program = Scene.programId;
            // Performance is asked for first, then etude, then outing, and the first found takes
            // its own tag: 0, 1 or 2. PerformanceLimitedFlag looks in the same order, so the tag
            // and its deadline belong to the same act; keep the two alike.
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

        private static void ShowTag(int index, TextId question, DialogId overTitle, DialogId overText, Action leave)
        {
            var tag = Controls.ctrlMemoTags[index];
            tag.SetActive(true);
            tag.SetDelegate(_ =>
            {
                // Asked at the moment of the tap: a tag shown in time may be tapped after the
                // deadline, and then tells so instead of leading on.
                if (Scene.PerformanceLimitedFlag)
                    eventPerformanceDialog(Text(TextId.Lsm_Dialog_Title09), Text(question), leave);
                else
                    eventLimitEndDialog(SysString.GetDialog(overTitle), SysString.GetDialog(overText), null);
            });
        }

        /// <summary>
        /// The lesson is held from the moment the arguments are evaluated. Declining is given the
        /// release; agreeing closes the dialog and leaves, so the count no longer matters.
        /// </summary>
        private static void eventPerformanceDialog(string title, string body, Action action) => LessonDialogs.Ask(
            UIDialog.Window.Small, UIDialog.Icon.Caution, title, body, App.UI.Front, Tag,
            yes: dialog => LessonDialogs.Close(dialog, action), declined: Controls.Halt());

        /// <summary>
        /// Halt() raises the count now and only its release is joined with the second action. On
        /// closing, the lesson goes on first and the tags vanish after.
        /// </summary>
        private static void eventLimitEndDialog(string title, string body, Action? action) => LessonDialogs.Tell(
            UIDialog.Icon.Caution, title, body, App.UI.Front, Tag, Controls.Halt() + (() =>
            {
                foreach (var tag in Controls.ctrlMemoTags)
                    tag.SetActive(false);
            }));
    }
}
