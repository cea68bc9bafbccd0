/*
 * Leads from the end of an episode to the next screen. OnScenarioEnd sorts the cases: a viewed
 * episode stops there, a lesson goes through ReturnToLesson, an episode read before goes straight
 * to nextScene, and an unread one through ReportRead and OnRead, which collects the reward.
 * nextScene then picks the screen, with Offer and BackToList for an ordinary episode. What it goes
 * by comes from Scene and from the user's data, and travels on as screen arguments.
 */
using static K7.Game.AppSceneStoryMain;
using ScreenType = K7.Game.AppScreen.ScreenType;
using StoryType = K7.Game.AppSceneStory.StoryType;

namespace K7.Game;

/// <summary>What follows an episode: the server hears of it, and the player goes on to the next one or back.</summary>
public sealed partial class StoryEngine
{
    private const string Lesson = "lesson";
    private const int AlreadyReadText = 2537;

    /// <summary>Of an event's story whose episodes don't follow each other.</summary>
    private const int CommonTab = 10;

    private UIDialog? m_appErrorDialog;

    /// <summary>Leaves an episode that could not be played. Only a lesson, which waits for it, is told that it is over.</summary>
    public void LeaveUnread()
    {
        if (Scene.storyReturn == Lesson)
            ReturnToLesson();
        else if (SysUser.GetMainTutorialID() == Prologue)
            AppSceneManager.JumpTop();
        else
            BackToList();
    }

    private void OnScenarioEnd()
    {
        if (Scene.storyViewerFlag)
            return;
        soundManager.removeCueSheet();
        // storyReturn is null for an ordinary episode; a text other than "lesson" is logged as
        // fatal, and no next screen is chosen.
        if (Scene.storyReturn == Lesson)
            ReturnToLesson();
        else if (Scene.storyReturn is { } unknown)
            App.LogFatal($"[storyReturn][{unknown}]Invalid value");
        else if (Scene.storyClearFlag)
            nextScene();
        else
            ReportRead();
    }

    private void ReportRead()
    {
        var (id, episode, store) = (Scene.storyId, Scene.storyEpisodeId, SysRequest.Store);
        // Each request has its own reply in the store, which is read only in the callback, once
        // the reply is there. A reply without a body counts as one without a reward.
        switch ((StoryType)Scene.storyType)
        {
            case StoryType.Back:
                SysRequestStory.Backstage(id, episode, status => OnRead(status, store.StoryBackstage?.body?.story_first_read));
                break;
            case StoryType.Event:
                SysRequestStory.Event(id, episode, status => OnRead(status, store.StoryEvent?.body?.story_first_read));
                break;
            case StoryType.Cross:
                SysRequestStory.Crossbackstage(episode,
                    status => OnRead(status, store.StoryCrossbackstage?.body?.story_first_read));
                break;
            case StoryType.Camp:
                SysRequestStory.Campbackstage(episode,
                    status => OnRead(status, store.StoryCampbackstage?.body?.story_first_read));
                break;
            // These kinds have no request here, so they bring no reward.
            case StoryType.Mini or StoryType.CampSample:
                nextScene();
                break;
            // A number outside the named kinds is reported as a main story, just as FromNext gives
            // it the key main.
            default:
                SysRequestStory.Main(id, episode, status => OnRead(status, store.StoryMain?.body?.story_first_read));
                break;
        }
    }

    private void OnRead(enStatusCode status, ItemEventInfoRootObject? reward)
    {
        // An episode that the server already has as read still leads on through the dialog, but
        // adds no reward and leaves the title screen as it is.
        if (status == enStatusCode.AlreadyFlagged)
        {
            m_appErrorDialog = UIDialogManager.CreateError(SysString.GetD_Error(AlreadyReadText), nextScene, App.UI.Fore, Tag);
            m_appErrorDialog.In();
            return;
        }
        if (!Succeeded(status))
            return;
        // This is the list that Position hands on, so the next episode adds to it.
        if (reward is not null)
            Scene.rewards.Add(reward);
        if (Scene.IsLastEpisode)
            SysOption.SetTitleScreenIdStoryEnd(SectionId);
        nextScene();
    }

    /// <summary>
    /// The requests run one after the other: Advend with the episode's ids, then Resume with those
    /// of the running lesson, and nextScene only when both succeed. If either fails, the chain ends
    /// with the error dialog.
    /// </summary>
    private void ReturnToLesson() => SysRequestLesson.Advend(Scene.storyProgramId, Scene.storyId, Scene.storyEpisodeId, status =>
    {
        if (Succeeded(status))
            SysRequestLesson.Resume(RunningLesson.Program, RunningLesson.Lesson, resumed =>
            {
                if (Succeeded(resumed))
                    nextScene();
            });
    });

    /// <summary>
    /// Both ids have to be present in the user's data; if one is missing, both come from the scene,
    /// so the two sources are never mixed.
    /// </summary>
    private (int Program, int Lesson) RunningLesson =>
        SysUser.Instance.u_continue?.continue_main is { program_id: { } program, lesson_id: { } lesson }
            ? (program, lesson)
            : (Scene.storyProgramId, Scene.storyId);

    /// <summary>
    /// 0 when the master has no such act.
    /// </summary>
    private int SectionId => SysMaster.GetStoryActObject(Scene.storyId)?.section_id ?? 0;

    /// <summary>
    /// Opens the error dialog itself, so a caller only has to stop on false.
    /// </summary>
    private static bool Succeeded(enStatusCode status)
    {
        if (status != enStatusCode.OK)
            DialogNetworkError.OpenTop(status);
        return status == enStatusCode.OK;
    }

    private void nextScene()
    {
        var step = SysUser.GetMainTutorialID();
        // step keeps its value from before this request, so the branches below go by the step just
        // finished: at 5, 6 is sent and Scout_Top opens. The reply isn't waited for.
        if (step is 3 or 4 or 5 or 8 or 9 or 10)
            SysRequestTutorial.SetMainTutorialID(step + 1, _ => { });
        // The first match wins: a tutorial step goes before a lesson, and the last episode of a
        // section leads to the staff roll even when the next act is open.
        if (step == Prologue)
            AppSceneManager.Next(ScreenType.Story_Movie_Top, [new("nextScreen", ScreenType.Story_Main_Top)]);
        else if (step is 3 or 4 or 8 or 9)
            AppSceneManager.Next(ScreenType.Story_Main_Top,
                [new(Key_storyInitial, Scene.storyInitial), new(Key_storyId, Scene.storyId)]);
        else if (step == 5)
            AppSceneManager.Next(ScreenType.Scout_Top);
        else if (step == 10)
            AppSceneManager.Next(ScreenType.Acting_Main);
        else if (Scene.storyReturn == Lesson)
            AppSceneManager.Next(ScreenType.Acting_Lesson_Game,
                [new("program_id", RunningLesson.Program), new("lesson_id", RunningLesson.Lesson),
                    new("lessonReturnFlag", true)]);
        else if (Scene.IsLastEpisode)
            AppSceneManager.Next(ScreenType.Story_Staffroll,
            [
                new("sectionId", SectionId), new(Key_storyInitial, Scene.storyInitial), new(Key_storyId, Scene.storyId),
                new(Key_itemEventInfo, Scene.rewards), new(Key_storyEpisodeId, Scene.storyEpisodeId),
            ]);
        else if (nextStory() is var (id, episode))
            Offer(id, episode);
        else
            BackToList();
    }

    /// <summary>The episode after this one, if it is open.</summary>
    private (int Id, int Episode)? nextStory()
    {
        var (id, next) = (Scene.storyId, Scene.storyEpisodeId + 1);
        // If act 1 has no episode 13, its episode 12 is followed by episode 1 of act 2. An episode
        // counts as open when the user has a row for it. Events stay within their own story, and
        // the kinds without a case end here with null.
        return (StoryType)Scene.storyType switch
        {
            StoryType.Main when SysUser.GetStoryEpisodeObject(id, next) is not null => (id, next),
            StoryType.Main when SysUser.GetStoryEpisodeObject(id + 1, 1) is not null => (id + 1, 1),
            StoryType.Event when SysMaster.GetStoryEventObject(id)?.tab_type != CommonTab
                && SysUser.GetStoryEventEpisodeObject(id, next) is not null => (id, next),
            _ => null,
        };
    }

    private void Offer(int id, int episode)
    {
        // In auto mode the next episode loads without a question.
        if (scenarioPlayer.isAuto)
        {
            Load();
            return;
        }
        // Declared before it is assigned, because the button handlers close the very dialog that
        // the call returns.
        UIDialog question = null!;
        question = UIDialogManager.CreateSimple_NoYes(UIDialog.Icon.Caution,
            SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_Dialog_Title03),
            SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_Dialog_Text03),
            _ => question.Out(_ => BackToList()), _ => question.Out(_ => Load()), App.UI.Front, Tag);
        question.In();

        // Goes by way of the empty screen instead of straight to Story_Game. isAuto is read only
        // when this runs, so the mode at the time of the answer counts.
        void Load() =>
            AppSceneManager.Next(ScreenType.Story_Game_Load, [.. Position(id, episode), new(Key_isAuto, scenarioPlayer.isAuto)]);
    }

    private void BackToList() => AppSceneManager.Next(ScreenType.Story_Main_Top, Position(Scene.storyId, Scene.storyEpisodeId));

    /// <summary>
    /// Serves the next episode and the way back to the lists alike: only the ids vary, while the
    /// type, voices, program, page and rewards stay those of the present episode.
    /// </summary>
    private KeyValuePair<string, object?>[] Position(int id, int episode) =>
    [
        new(Key_storyType, Scene.storyType), new(Key_storyId, id), new(Key_storyEpisodeId, episode),
        new(Key_storySoundDL, Scene.isStorySoundDL), new(Key_storyProgramId, Scene.storyProgramId),
        new(Key_storyInitial, Scene.storyInitial), new(Key_itemEventInfo, Scene.rewards),
    ];
}
