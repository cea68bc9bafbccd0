/*
 * Leads from the members' belts to the summary panel and then out of the lesson.
 * lessonResultNextAnimation is the one way in, and it calls the private steps in a fixed order:
 * fill the panels, swap the belts, stamp new missions, open the drops, wait for a tap, leave. The
 * steps keep no state of their own and read the scene, the plan, the gauges and the end response.
 * Taps go through Controls, and ForgetTap is called before each wait that a tap can end, so that
 * one tap does not end two stages.
 */
using System.Collections;
using K7.Engine.Graphics;
using MissionId = K7.Game.FixedStringAppStringD_Mission.ID;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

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

    /// <summary>
    /// The second half of the result: mastery, missions and drops beside whoever had the last turn, and the way out.
    /// </summary>
    public sealed class LessonSummary : LessonPart<LessonSummary>
    {
        /// <summary>Where the panel stands.</summary>
        private const float PanelX = 240;

        /// <summary>Over the missions, between the drops and what is said below.</summary>
        private const float BeltY = -152, BeltBreadth = 72;

        /// <summary>
        /// Has to run as a coroutine after the end response has arrived, since the drops and
        /// rewards are read from it.
        /// </summary>
        public IEnumerator lessonResultNextAnimation()
        {
            ShowMaster();
            // Leaves a frame between filling the mastery and filling the missions and drops.
            yield return null;
            ShowMissions();
            // Merged by type and option: 3 and 2 of one thing are shown as 5. A response without
            // lesson_clear gives an empty list.
            Result.SetDrops(MergeDrops(Ended.lesson_clear?.item_event_info ?? []), Tag);
            Sound("se_Lesson06");
            yield return Result.ctrlChrBeltSetAnimation.Moving("Out");
            Result.ctrlTitleAnimation.Move(SysUser.TutorialClear ? "Aside" : "Alone");
            Scene.lessonChr.Move("In");
            // Before the tutorial is cleared, the belt with the missions and drops is switched
            // off, and the title takes its other position.
            if (SysUser.TutorialClear)
            {
                Sound("se_Lesson06");
                yield return Result.ctrlInfoBeltSetAnimation.Moving("In");
            }
            else
            {
                Result.ctrlInfoBeltSetAnimation.SetActive(false);
            }

            Stage.Speak("lesson05");
            Scene.touchScreen.Part("Ctrl_Anime").LocalPosition = new(PanelX, 0, 0);
            Controls.ShowPrompt();
            // The stamps come before the drops, and each is waited for. The prompt is already
            // showing, because a tap can hurry both along.
            if (SysUser.TutorialClear)
            {
                yield return StampMissions();
                yield return OpenDrops();
            }
            // A tap that hurried the drops is still set at this point and would leave the result
            // at once.
            Controls.ForgetTap();
            yield return Controls.PlayerTaps();
            Controls.HidePrompt();
            LeaveResult();
        }

        private static void ShowMaster()
        {
            // The company decides which of the three panels is shown, and any company not named
            // here falls to panel 0.
            var shown = Plan.Company switch { LessonCompany.TwoTeachers => 1, LessonCompany.Troupe => 2, _ => 0 };
            // Goes through all the panels, so that the ones not wanted are switched off too.
            foreach (var (i, panel) in Result.ctrlMasters.Index())
                panel.SetActive(i == shown);
            var master = new LessonResultInfoMasterObj(Result.ctrlMasters[shown]);
            // A troupe has no pictures but a team name, which is empty without a spot. For the
            // others, Take(shown + 1) gives one teacher to panel 0 and two to panel 1.
            if (Plan.Company == LessonCompany.Troupe)
                master.teamName.Text = Plan.Spot is { } spot ? SysString.GetD_Lesson(spot.team_name_id) : "";
            else
                foreach (var (i, teacher) in Plan.Partners().Take(shown + 1).Index())
                    master.imgChr(i + 1).Texture = AppResourceManager.Load<Texture>(teacher.Icon, Tag);
            // The marks and the number are drawn from the same mastery value, so they agree.
            master.icons.LightMarks(Gauges.Mastery);
            master.labelNum.Fill(SysString.GetCommon(FixedStringAppStringCmn.ID.Mastery), Gauges.Mastery);
        }

        private static void ShowMissions()
        {
            // Asks for the third mission, whose label has to be rewritten for two of its types. A
            // null or any other type leaves the label alone.
            var last = SysMaster.GetProgramLessonMissionObject(Scene.programId, Scene.lessonId, 3)?.mission_type;
            if (last is (int)MissionType.ClearCount or (int)MissionType.SelectCharacter)
                Result.ctrlMissionLabelInfo03.Write(SysString.GetD_MissionName(
                    last == (int)MissionType.ClearCount ? MissionId.Result_Mission005 : MissionId.Result_Mission003));
            // Uses the flags kept in the scene and not those of the plan, so that new missions can
            // still be stamped afterwards.
            foreach (var (icon, flag) in Result.ctrlMissionIcons.Zip(Scene.missionClearFlags))
                icon.Move(flag == 1 ? "On" : "Off");
        }

        private static IEnumerator StampMissions()
        {
            var now = Plan.MissionFlags();
            // Compares by position and keeps the icons whose flag has changed: 0, 1, 0 before and
            // 1, 1, 0 now leave only the first. ToArray fixes the choice before the stamping
            // starts.
            var fresh = Result.ctrlMissionIcons.Where((_, i) => now[i] != Scene.missionClearFlags[i]).ToArray();
            if (fresh.Length == 0)
                yield break;
            Controls.ForgetTap();
            foreach (var icon in fresh)
            {
                // Once tapped, the flag stays set for the rest of the loop, so the remaining icons
                // are stamped silently and without waiting.
                if (!Controls.IsTapped)
                    Sound("se_Lesson10");
                yield return Controls.OrTap(icon.Moving("In"));
                // OrTap can return while the stamp is still moving, so the icon is put in its
                // final state here.
                if (Controls.IsTapped)
                    icon.Move("On");
            }
            yield return GiveGems(TextId.Ls_Dialog_Title06, Ended.lesson_mission_achievement);
            // Reached only if some mission was new, so these gems go with the lesson that
            // completes the set.
            if (Array.TrueForAll(now, flag => flag == 1))
                yield return GiveGems(TextId.Ls_Dialog_Title07, Ended.lesson_mission_all_achievement);

            // Sums the amounts in the list, with 0 if there is none. The closing of the dialog
            // ends the wait, so the two dialogs never overlap.
            static IWait GiveGems(TextId title, ItemEventInfoRootObject? rewards) => Wait.For(closed =>
                LessonDialogs.GiveGems(
                    Text(title), rewards?.item_event_info?.Sum(reward => reward.num) ?? 0, Scene.Lead, Tag, closed));
        }

        private static IEnumerator OpenDrops()
        {
            Controls.ForgetTap();
            yield return Controls.OrTap(Wait.For(Result.ctrlDrops.Open));
            // Runs after a full opening as well as after a tap.
            Result.ctrlDrops.Finish();
            // Without drops, or with an over_flag other than 1, there is nothing to announce.
            if (Ended.lesson_clear is not { over_flag: 1, item_event_info: not null })
                yield break;
            // The tap that cut the opening short would otherwise end the wait for the belt as
            // well.
            Controls.ForgetTap();
            // Created outside the wait, so that it can be placed before it moves in.
            var belt = UIDialogManager.CreateBelt(App.UI.Front, Tag);
            belt.LieAt(BeltY, BeltBreadth);
            yield return Controls.OrTap(Wait.For(gone =>
                belt.In(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Belt_Reword_Text001), _ => gone())));
        }

        private static void LeaveResult()
        {
            // The order matters: the tutorial comes before a running outing, and the program's own
            // page is what remains.
            if (IsInTutorial)
            {
                LessonExits.Leave(AppScreen.ScreenType.Acting_Main);
            }
            else if (Plan.RunningOuting is { } outing)
            {
                // Going back to the map does not pass through LessonExits.Leave, so the sound is
                // stopped by hand first.
                LessonExits.stopBGM();
                LessonExits.removeSeVoice();
                AppSceneOutingMap.Next(outing.event_id, Plan.Spot?.spot_id);
            }
            else
            {
                // The program's id goes along, so that the next screen can tell which program was
                // rehearsed.
                LessonExits.Leave(
                    AppScreen.ScreenType.Acting_Main, new KeyValuePair<string, object?>("program_id", Scene.programId));
            }
        }

        /// <summary>The parts of one of the three panels for mastery. An outing's has a name in place of pictures.</summary>
        private sealed class LessonResultInfoMasterObj(SceneObject panel)
        {
            /// <summary>
            /// Looks the part up in the panel at each read, as the others here do, so a result used
            /// often is better kept in a variable.
            /// </summary>
            public Label labelNum => panel.Part<Label>("Label_Mastery");

            public Label teamName => panel.Part<Label>("Label_Team");

            public Sprite[] icons => panel.Parts<Sprite>("Mark", 3);

            /// <summary>
            /// Numbers start at 1, and only the panels with teachers are asked for pictures.
            /// </summary>
            public Picture imgChr(int number) => panel.Part<Picture>($"Img_Chr_{number}");
        }
    }
}
