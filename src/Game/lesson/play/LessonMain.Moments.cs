/*
 * Plays what belongs to a notebook line as it is written. logContentAnimation looks up the line's
 * kind in Notebook.Log, shows the sign for a gain, and then moves gauges, stage, floor, dialogs or
 * exits with the numbers of the current Turn. Some of these steps count up, so a line has to be
 * played once, and in order. The drop sign and the totals found outlast their line: ShowDrop
 * raises the sign and HideDrop takes it down.
 */
using static K7.Game.LessonMain.PerformanceType;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>What happens on the screen while a line is written, and the signs that stay up after it.</summary>
    public sealed class LessonMoments : LessonPart<LessonMoments>
    {
        [Part("Closer")] private SceneObject m_closer = null!;
        [Part("Fonder")] private SceneObject m_fonder = null!;
        [Part("Wiser")] private SceneObject m_wiser = null!;
        [Part("Merrier")] private SceneObject m_merrier = null!;
        [Part("Fever")] private SceneObject ctrlCutinAnimation = null!;
        [Part("Drop")] private SceneObject ctrlDrop = null!;
        [Part("Drop/Find")] private Sprite ctrlDropIcon = null!;
        [Part("Pop")] private SceneObject ctrlPop = null!;
        [Part("Pop/Base")] private Sprite ctrlPopBase = null!;
        private int _dropItemCount;
        private int _dropCardCount;
        /// <summary>
        /// True from ShowDrop until HideDrop, which therefore moves the sign out once and does
        /// nothing when none is up.
        /// </summary>
        private bool _itemDropFlag;

        /// <summary>What the whole lesson has brought so far.</summary>
        public (int Items, int Cards) Found => (_dropItemCount, _dropCardCount);

        public void SetFound(int items, int cards) => (_dropItemCount, _dropCardCount) = (items, cards);

        public void logContentAnimation(int count)
        {
            var turn = Turn;
            var line = Notebook.Log.KindOf(count);
            // Friendship within the unit has no case below, so this sign is all that its lines set
            // off.
            ShowGain(line);
            switch (line)
            {
                case kChrLesson:
                    // TurnsDone rises here, so the log must have numbered the turn before.
                    Gauges.lessonGaugeUp();
                    if (turn.special_lesson_adv_flag == 1)
                    {
                        ctrlPopBase.SpriteName = "Pop02";
                        AnnounceStory(EventSceneNextType.kSpecialLessonAdv);
                    }
                    break;
                case kExp:
                    // The bar is drawn from the player's record, which has the gain already, and
                    // not by adding up the amounts of these lines.
                    Gauges.expGaugeUp(turn.add_player_exp);
                    break;
                case kActorsHighExp:
                    Gauges.expGaugeUp(turn.add_player_exp_actorshigh);
                    break;
                case kPlayerExpBoost:
                    Gauges.expGaugeUp(turn.add_player_exp_boost_card ?? 0);
                    break;
                case kRankUp:
                    CelebrateRank();
                    break;
                case kRankLimit:
                    UIDialogManager.CreateRankUp(Tag).InLimit(Controls.Halt(), null, 0, 0);
                    break;
                case kTension:
                    Gauges.tensionGaugeUp();
                    break;
                case kFriendship:
                    Gauges.crosenessGaugeUp(turn.add_point);
                    break;
                case kActorsHighFriendship:
                    Gauges.crosenessGaugeUp(turn.add_point_actorshigh);
                    break;
                case kFriendshipComplete:
                    AnnounceStory(EventSceneNextType.kLessonAdv);
                    // Only the last entry counts, and the dialog is given 0 when the list is empty
                    // or missing.
                    var gems = turn.lesson_learning?.item_event_info?.LastOrDefault()?.num ?? 0;
                    LessonDialogs.GiveGems(Text(TextId.Lsm_Dialog_Title08), gems, Scene.Lead, Tag, Controls.Halt());
                    break;
                case kItemDrop:
                    // The answer carries the total for the whole lesson, so it replaces the old
                    // count and is not added to it.
                    _dropItemCount = turn.drop_item_count;
                    ShowDrop();
                    break;
                case kNewMember:
                    _dropCardCount = turn.drop_card_count;
                    ShowDrop();
                    break;
                case kFeverStart:
                    Stage.Leap();
                    Floor.BeginHigh();
                    ctrlCutinAnimation.Move("Cutin_InOut");
                    Sound("se_Lesson01");
                    break;
                case kFeverCount:
                    // With 3 turns left the segment at index 3 is emptied, and those at 0 to 2
                    // stay.
                    Gauges.tensionGaugeSub();
                    break;
                case kFeverEnd:
                    // No turns are left here, so this empties the first segment and sets the
                    // tension to 0. The floor only cools and slows down, and its staging runs on.
                    Gauges.tensionGaugeSub();
                    Floor.SetHigh(false);
                    break;
                case kEventPerformance:
                    AnnounceAct(EventSceneNextType.kPerformance, Scene.lessonMainEvCutin);
                    break;
                case kEventEtude:
                    AnnounceAct(EventSceneNextType.kEtude, Scene.lessonMainEtudeCutin);
                    break;
                case kEventOuting:
                    AnnounceAct(EventSceneNextType.kOuting, Scene.lessonMainOutingCutin);
                    break;
            }
        }

        public void HideDrop()
        {
            if (_itemDropFlag)
                ctrlDrop.Move("Out");
            _itemDropFlag = false;
        }

        private static void CelebrateRank()
        {
            // Gauges.Rank holds the old rank until ShowRank, which must stay last. With 11 shown
            // and 12 in Status, the dialog gets 11 and 12, and an entry at home that starts from
            // 11 loses its reward. After ShowRank both would see 12.
            var opened = Turn.rank_up_event_info ?? new();
            UIDialogManager.CreateRankUp(Tag).In(
                Controls.Halt(), Gauges.Rank, Status.player_rank, opened.story_open_flag, opened.program_open_flag,
                opened.spot_open_flag, opened.friend_open_flag, Turn.rank_up?.item_event_info, null, 0, 0);
            // Home needn't tell it again, unless one from before still waits there.
            if (SysUser.Instance.u_mypage_announce is { } atHome && atHome.rank_replace_old_rank == Gauges.Rank)
                atHome.rank_replace_reward = null;
            Gauges.ShowRank();
        }

        private static void AnnounceAct(EventSceneNextType act, SceneObject? holder)
        {
            Exits.Await(act);
            Stage.Cheer();
            Floor.BeGlad();
            // Without a holder or its LessonCutin only the picture is left out; the act is still
            // awaited, cheered and heard.
            if (holder?.GetComponent<LessonCutin>() is { } cutin)
            {
                cutin.ctrlCutin.Move("Cutin_In");
                cutin.ctrlAllDay.SetActive(Exits.IsAllDayTicket);
            }
            Sound("se_Lesson13");
        }

        private void AnnounceStory(EventSceneNextType story)
        {
            Exits.Await(story);
            ctrlPop.Move("In");
        }

        private void ShowGain(PerformanceType line)
        {
            var gain = line switch
            {
                kExp or kActorsHighExp or kPlayerExpBoost => m_wiser,
                kTension => m_merrier,
                kFriendship or kActorsHighFriendship => m_closer,
                kUnitFriendship or kActorsHighUnitFriendship => m_fonder,
                _ => null,
            };
            // The animation goes by the sign's own name, so neither can be renamed alone.
            gain?.Move(gain.Name);
            if (gain is not null)
                GameRun.Current.Figures.Nod(LessonChr.instance.lessonChr);
        }

        /// <summary>Somebody new is the greater find, and the sign is theirs when a turn brings both.</summary>
        private void ShowDrop()
        {
            _itemDropFlag = true;
            // The flag is read from the turn and not from the line, so a turn with both finds
            // comes here twice and shows variant 2 each time.
            ctrlDropIcon.ShowVariant(Turn.drop_card_flag == 1 ? 2 : 1);
            ctrlDrop.Move("In");
            Floor.ShowFind();
            Sound("se_Lesson03");
        }
    }
}
