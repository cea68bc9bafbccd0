/*
 * Shows a short story and decides at the tap how it can be reached. SetMiniItem02 stores the
 * episode and its program, which OnTap and HowToOpen read later. An open story starts at once; a
 * locked one is offered for bookmarks if its program allows that, and otherwise the player hears
 * that the lesson is over or what to achieve in it.
 */
using static K7.Game.StorySelectUtil;
using Common = K7.Game.FixedStringAppStringCmn.ID;
using Mission = K7.Game.FixedStringAppStringD_Mission.ID;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>A short story. A tap plays it, offers it for bookmarks, or says what in its lesson opens it.</summary>
public sealed class StoryMini02ItemMain : Component
{
    /// <summary>The episode that a mission opens.</summary>
    private const int m_kStoryLessonIdSpecial = 10;

    [Authored] private Label labelInfo = null!;
    [Authored] private Label labelTitle = null!;
    private AppSceneStory.LessonEpisodeInfo m_episode = null!;
    /// <summary>
    /// Null when the master data has no such program. The name is then empty and the bookmark offer
    /// is skipped.
    /// </summary>
    private MProgramObject? m_program;
    private string m_programName = "";

    public void SetMiniItem02(AppSceneStory.LessonEpisodeInfo episode)
    {
        (m_episode, m_program) = (episode, SysMaster.GetProgramObject(episode.programId));
        m_programName = m_program is null ? "" : SysString.GetD_Program(m_program.program_name_id);
        labelTitle.Write(Say(Text.St_Ministory01, m_programName));
        labelInfo.Write(SysString.GetD_StoryMini(episode.lessonEpisodeNameId));
        GetComponent<StoryLook>()!.SetOpen(episode.openFlag);
        Object.OnTap(OnTap);
    }

    private static void Start(AppSceneStory.LessonEpisodeInfo episode)
    {
        // The way back names a lesson, and the list is a member's.
        AppGlobalManager.SetInt(AppSceneStory.KeyGlobalStoryCharaId, episode.charaId);
        AppSceneStory.Instance!.NextScene(AppSceneStory.StoryType.Mini, episode.lessonId, episode.lessonEpisodeId,
            episode.programId);
    }

    /// <summary>
    /// Start runs only from the success callback, so a locked story never plays before the request
    /// has opened it. The other callback shows the dialog about the missing item.
    /// </summary>
    private static void requestOpen(AppSceneStory.LessonEpisodeInfo episode) =>
        RequestMiniStoryOpen(episode.programId, episode.lessonId, episode.lessonEpisodeId, () => Start(episode),
            () => StorySelectDialogManager.InErrorNoItem(StorySelectDialogManager.OutConfirmUseItemForMini2Block));

    private void OnTap()
    {
        // The local copy keeps the tapped episode for the confirmation callback, even if
        // SetMiniItem02 gives this row another one while the dialog is open.
        var episode = m_episode;
        // A lesson missing from the master data is treated like one that has ended. A blank end
        // date means no end, so the player is told how to open the story.
        var lesson = SysMaster.GetProgramLessonObject(episode.programId, episode.lessonId);
        // Bookmarks are tested before the lesson's end date, so a story of such a program is still
        // offered after its lesson has ended.
        if (episode.openFlag)
            Start(episode);
        else if (m_program?.bookmark_open_flag == 1)
            StorySelectDialogManager.InConfirmUseItemForMini(episode.bookMarkItemId, episode.bookMarkConsumeNum,
                () => requestOpen(episode));
        else if (lesson is null || !lesson.ed_date.IsNullOrWhiteSpace() && AppUser.Date > SysRequest.StringToDate(lesson.ed_date))
            StorySelectDialogManager.InEndEventLesson();
        else
            StorySelectDialogManager.InNotOpen(HowToOpen(SysString.GetD_Lesson(lesson.lesson_name_id)));
    }

    /// <summary>
    /// Words the condition for a locked story: a mission for the special episode, and a mastery
    /// value for the others.
    /// </summary>
    private string HowToOpen(string lessonName)
    {
        var lesson = SysString.GetCommon(Common.Lesson);
        if (m_episode.lessonEpisodeId == m_kStoryLessonIdSpecial)
        {
            // A missing program compares as not equal to Outing and so falls to Mission003.
            var mission = m_program?.Traits.Acts == ActForm.Outing ? Mission.Mission005 : Mission.Mission003;
            return Say(Text.St_Dialog_Text10, m_programName, lesson, lessonName, SysString.GetD_MissionName(mission));
        }
        // Episode 3 asks for 100, episode 2 for 60, and any other, such as episode 1, for 30.
        var mastery = m_episode.lessonEpisodeId switch { 3 => "100", 2 => "60", _ => "30" };
        return Say(Text.St_Dialog_Text06, m_programName, lesson, lessonName, SysString.GetCommon(Common.Mastery), mastery);
    }
}
