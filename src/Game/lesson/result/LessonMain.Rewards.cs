/*
 * Runs the second half as one coroutine, lessonResultNextAnimation, with the other methods as its
 * steps. The panels are filled before they move in, from the end response, the plan and the scene.
 * Missions and drops are played only once the tutorial is cleared, and otherwise it goes on to the
 * last tap. Stages that can be cut short share _tapFlag, which is cleared before each of them and
 * read through OrTap. LeaveResult comes last and picks the next screen.
 */
using System.Collections;
using K7.Engine.Graphics;
using MissionId = K7.Game.FixedStringAppStringD_Mission.ID;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

// The second half of the result: mastery, missions and drops beside whoever had the last turn, and the way out.
public sealed partial class LessonMain
{
    /// <summary>All that was dropped of one thing.</summary>
    public sealed record lessonClearItem(int type, int num, int? optionId);

    /// <summary>One line for each thing, in the order in which they first came.</summary>
    public static lessonClearItem[] MergeDrops(ItemEventInfoObject[] drops) =>
    [
        .. drops.GroupBy(drop => (drop.type, drop.option_id))
            .Select(same => new lessonClearItem(same.Key.type, same.Sum(drop => drop.num), same.Key.option_id)),
    ];

    /// <summary>Where the panel of the second half stands.</summary>
    private const float PanelX = 240;

    private IEnumerator lessonResultNextAnimation()
    {
        ShowMaster();
        yield return null;
        ShowMissions();
        // Drops of 3 and 2 with the same type and option become one line of 5. Without a
        // lesson_clear the list is empty.
        Result.SetDrops(MergeDrops(Ended.lesson_clear?.item_event_info ?? []), Tag);
        Sound("se_Lesson06");
        yield return Result.ctrlChrBeltSetAnimation.Moving("Out");
        Result.ctrlTitleAnimation.Move(SysUser.TutorialClear ? "Aside" : "Alone");
        m_scene.lessonChr.Move("In");
        if (SysUser.TutorialClear)
        {
            Sound("se_Lesson06");
            yield return Result.ctrlInfoBeltSetAnimation.Moving("In");
        }
        else
        {
            Result.ctrlInfoBeltSetAnimation.SetActive(false);
        }

        Speak("lesson05");
        m_scene.touchScreen.Part("Ctrl_Anime").LocalPosition = new(PanelX, 0, 0);
        Prompt.In();
        if (SysUser.TutorialClear)
        {
            yield return StampMissions();
            yield return OpenDrops();
        }
        // The tap that cut short the drops must not also leave the result.
        _tapFlag = false;
        yield return PlayerTaps();
        Prompt.Out();
        LeaveResult();
    }

    private void ShowMaster()
    {
        // Picks one of three panels: 1 has two teachers, 2 belongs to an outing and 0 is for the
        // rest. The index is used again below.
        var shown = Plan.HasTwoTeachers ? 1 : Plan.Type == Sys.ProgramType.EventOuting ? 2 : 0;
        foreach (var (i, panel) in Result.ctrlMasters.Index())
            panel.SetActive(i == shown);
        var master = new LessonResultInfoMasterObj(Result.ctrlMasters[shown]);
        Result.ctrlMasterLabelTitle.Text = ctrlStartLabelName.Text;
        // An outing shows the name of the team, or nothing if there is no spot. Otherwise shown +
        // 1 teachers are taken, one for panel 0 and two for panel 1.
        if (Plan.Type == Sys.ProgramType.EventOuting)
            master.teamName.Text = Plan.Spot is { } spot ? SysString.GetD_Lesson(spot.team_name_id) : "";
        else
            foreach (var (i, teacher) in Plan.Partners().Take(shown + 1).Index())
                master.imgChr(i + 1).Texture = AppResourceManager.Load<Texture>(teacher.Icon, Tag);
        master.icons.LightMarks(_mastery);
        master.labelNum.Fill(SysString.GetCommon(FixedStringAppStringCmn.ID.Mastery), _mastery);
    }

    private void ShowMissions()
    {
        // Only the third mission can change its text here. If there is none, or it is of another
        // type, the label keeps what it has.
        var last = SysMaster.GetProgramLessonMissionObject(m_scene.programId, m_scene.lessonId, 3)?.mission_type;
        if (last is (int)MissionType.ClearCount or (int)MissionType.SelectCharacter)
            Result.ctrlMissionLabelInfo03.Write(SysString.GetD_MissionName(
                last == (int)MissionType.ClearCount ? MissionId.Result_Mission005 : MissionId.Result_Mission003));
        // Shows the missions as the scene's flags have them. StampMissions adds the new ones
        // later.
        foreach (var (icon, flag) in Result.ctrlMissionIcons.Zip(m_scene.missionClearFlags))
            icon.Move(flag == 1 ? "On" : "Off");
    }

    private IEnumerator StampMissions()
    {
        var now = Plan.MissionFlags();
        // A mission is fresh if its flag now differs from the one the scene kept. With 1, 0, 0
        // before and 1, 0, 1 now, only the third is stamped.
        var fresh = Result.ctrlMissionIcons.Where((_, i) => now[i] != m_scene.missionClearFlags[i]).ToArray();
        if (fresh.Length == 0)
            yield break;
        // Cleared once for all the stamps, so a single tap skips those that remain: they make no
        // sound and go straight to On.
        _tapFlag = false;
        foreach (var icon in fresh)
        {
            if (!_tapFlag)
                Sound("se_Lesson10");
            yield return OrTap(icon.Moving("In"));
            if (_tapFlag)
                icon.Move("On");
        }
        yield return GiveGems(TextId.Ls_Dialog_Title06, Ended.lesson_mission_achievement);
        // Asked only after a fresh stamp, so a lesson that adds no mission does not give the gems
        // for all of them again.
        if (Array.TrueForAll(now, flag => flag == 1))
            yield return GiveGems(TextId.Ls_Dialog_Title07, Ended.lesson_mission_all_achievement);

        // Adds up the amounts of all rewards. A missing list counts as 0, and the dialog is still
        // shown.
        static IWait GiveGems(TextId title, ItemEventInfoRootObject? rewards) => Wait.For(closed =>
            LessonDialogs.GiveGems(Text(title), rewards?.item_event_info?.Sum(reward => reward.num) ?? 0, Tag, closed));
    }

    private IEnumerator OpenDrops()
    {
        _tapFlag = false;
        yield return OrTap(Wait.For(Result.ctrlDrops.Open));
        // Called whether the opening ran to its end or was cut short by a tap.
        Result.ctrlDrops.Finish();
        // The belt with the notice comes only if there were drops and over_flag is 1.
        if (Ended.lesson_clear is not { over_flag: 1, item_event_info: not null })
            yield break;
        _tapFlag = false;
        yield return OrTap(Wait.For(gone => UIDialogManager.CreateBelt(App.UI.Front, Tag)
            .In(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Belt_Reword_Text001), _ => gone())));
    }

    /// <summary>
    /// Ends with the wait or with a tap, whichever is first. A tap does not stop the animation
    /// itself, so the caller has to put up the end state, and has to clear _tapFlag beforehand.
    /// </summary>
    private IWait OrTap(IWait wait) => Wait.Until(() => wait.IsDone || _tapFlag);

    private void LeaveResult()
    {
        // The tutorial is asked first, so during it an outing does not change the way out.
        if (IsInTutorial)
        {
            Leave(AppScreen.ScreenType.Acting_Main);
        }
        else if (Plan.RunningOuting is { } outing)
        {
            // This way out does not go through Leave, so the music and the voices are stopped
            // here.
            stopBGM();
            removeSeVoice();
            AppSceneOutingMap.Next(outing.event_id, Plan.Spot?.spot_id);
        }
        else
        {
            Leave(AppScreen.ScreenType.Acting_Main, new KeyValuePair<string, object?>("program_id", m_scene.programId));
        }
    }

    /// <summary>The parts of one of the three panels for mastery. That of an outing has a name in place of pictures.</summary>
    private sealed class LessonResultInfoMasterObj(SceneObject panel)
    {
        public Label labelNum => panel.Part<Label>("Label_Mastery");

        public Label teamName => panel.Part<Label>("Label_Team");

        public Sprite[] icons => panel.Parts<Sprite>("Mark", 3);

        /// <summary>
        /// The pictures are numbered from 1, unlike the index of the teachers.
        /// </summary>
        public Picture imgChr(int number) => panel.Part<Picture>($"Img_Chr_{number}");
    }
}
