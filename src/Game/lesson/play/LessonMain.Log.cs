/*
 * Turns the server's answer for a turn into lines of text, each with a kind that picks the effect
 * shown beside it. BeginTurn empties the kinds, responseLogAdd opens a new list of texts and fills
 * both, and KindOf and Write then read the lines by index. Text and kind share that index because
 * only Add puts them in. The gauges still stand as before the turn while the lines are made.
 */
using static K7.Game.LessonMain.PerformanceType;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>
    /// kLessonCount marks both the first line of a turn and a closing one, and like kLessonEnd it
    /// sets nothing off in logContentAnimation.
    /// </summary>
    public enum PerformanceType
    {
        kNone,
        kChrLesson,
        kLessonCount,
        kExp,
        kActorsHighExp,
        kPlayerExpBoost,
        kRankUp,
        kRankLimit,
        kTension,
        kFriendship,
        kFriendshipComplete,
        kUnitFriendship,
        kActorsHighFriendship,
        kActorsHighUnitFriendship,
        kItemDrop,
        kNewMember,
        kFeverStart,
        kFeverCount,
        kFeverEnd,
        kEventPerformance,
        kEventEtude,
        kEventOuting,
        kLessonEnd,
    }

    /// <summary>The server's answers as lines for the notebook.</summary>
    public sealed class LessonLog
    {
        /// <summary>The lines of every turn that was played on this screen.</summary>
        private readonly List<List<string>> _multiLogList = [];

        /// <summary>The kind of each line of this turn.</summary>
        private readonly List<PerformanceType> _logPerformanceList = [];

        /// <summary>How many lines of this turn stand in the notebook.</summary>
        private int _displayLogCount;

        /// <summary>The lines of this turn.</summary>
        public int Count => _logPerformanceList.Count;

        /// <summary>All that the player has read so far, a line each.</summary>
        public string Written => string.Concat(_multiLogList
            .SelectMany(lines => lines == _multiLogList[^1] ? lines.Take(_displayLogCount) : lines).Select(line => line + "\n"));

        public PerformanceType KindOf(int line) => _logPerformanceList[line];

        /// <summary>The line's text, which counts as read from now on.</summary>
        public string Write(int line)
        {
            _displayLogCount = line + 1;
            return _multiLogList[^1][line];
        }

        public void BeginTurn()
        {
            // The texts stay for Written, but old kinds left here would push the new ones out of
            // step with their texts.
            _logPerformanceList.Clear();
            _displayLogCount = 0;
        }

        public void responseLogAdd()
        {
            // TurnsDone rises only when the kChrLesson line is shown, so this turn is one more:
            // with 3 done it is turn 4, and a max_lesson_count of 4 adds kLessonEnd.
            var (turn, number) = (Turn, Gauges.TurnsDone + 1);
            _multiLogList.Add([]);
            Add(kLessonCount, TextId.Lsm_Log_Message001, number);
            Add(kChrLesson, Stage.IsTrained ? TextId.Lsm_Message026 : TextId.Lsm_Log_Message002, Stage.OnStage?.chrName);

            if (turn.add_point != 0 && Stage.m_partnerFlag)
            {
                Add(kFriendship, TextId.Lsm_Log_Message004, turn.add_point);
                AddAny(kActorsHighFriendship, TextId.Lsm_Log_Message018, turn.add_point_actorshigh);
                // Comes after both gains, so the mastery gauge has taken them in before the story
                // is announced.
                if (turn.lesson_adv_flag == 1)
                    lessonAdvFlagCrosenessValue();
            }
            else if (turn.add_point != 0)
            {
                Add(kUnitFriendship, TextId.Lsm_Log_Message003, turn.add_point);
                AddAny(kActorsHighUnitFriendship, TextId.Lsm_Log_Message017, turn.add_point_actorshigh);
            }

            if (turn.add_player_exp != 0)
            {
                Add(kExp, TextId.Lsm_Log_Message005, turn.add_player_exp);
                AddAny(kActorsHighExp, TextId.Lsm_Log_Message019, turn.add_player_exp_actorshigh);
                AddAny(kPlayerExpBoost, TextId.Lsm_Message025, turn.add_player_exp_boost_card ?? 0);
                // Rank lines need experience in the same turn, and a rise shuts out the limit, so
                // one of the two comes at most.
                AddIf(turn.rank_up_flag == 1, kRankUp, TextId.Lsm_Log_Message007);
                AddIf(turn is { rank_up_flag: not 1, loop_rank_up_flag: 1 }, kRankLimit, TextId.Lsm_Message024);
            }

            AddIf(turn.drop_item_flag == 1, kItemDrop, TextId.Lsm_Log_Message009);
            AddIf(turn.drop_card_flag == 1, kNewMember, TextId.Lsm_Log_Message008);

            if (turn.add_tension != 0)
            {
                Add(kTension, TextId.Lsm_Log_Message010, turn.add_tension);
                AddIf(turn.actorshigh_flag == 1, kFeverStart, TextId.Lsm_Log_Message011);
            }
            else
            {
                // Without new tension a high counts down: 2 left gives kFeverCount, and 0 left
                // gives kFeverEnd only if the high still added experience this turn.
                AddAny(kFeverCount, TextId.Lsm_Log_Message012, turn.remaining_actorshigh);
                AddIf(turn is { remaining_actorshigh: 0, add_player_exp_actorshigh: > 0 }, kFeverEnd, TextId.Lsm_Log_Message013);
            }

            AddIf(turn.performance_flag == 1, kEventPerformance, TextId.Lsm_Message023);
            AddIf(turn.etude_flag == 1, kEventEtude, TextId.Lsm_Message023);
            AddIf(turn.outing_flag == 1, kEventOuting, TextId.Lsm_Message023);
            Add(kLessonCount, TextId.Lsm_Log_Message014, number);
            AddIf(number >= Plan.Row.max_lesson_count, kLessonEnd, TextId.Lsm_Log_Message015);
        }

        /// <summary>Names the lowest mark of mastery that this turn reaches.</summary>
        private void lessonAdvFlagCrosenessValue()
        {
            // Gauges.Mastery lacks this turn's gains, so both are added here. With a mark at 50,
            // 45 + 4 + 2 reaches 51 and finds 50. If no mark is reached, Find gives 0 and AddAny
            // writes nothing.
            var (before, after) = (Gauges.Mastery, Gauges.Mastery + Turn.add_point + Turn.add_point_actorshigh);
            AddAny(kFriendshipComplete, TextId.Lsm_Log_Message006,
                Array.Find([.. LessonPlan.MasteryMarks], mark => before < mark && mark <= after));
        }

        private void Add(PerformanceType kind, TextId text, object? value = null)
        {
            _multiLogList[^1].Add(Text(text, value));
            _logPerformanceList.Add(kind);
        }

        private void AddIf(bool happened, PerformanceType kind, TextId text, object? value = null)
        {
            if (happened)
                Add(kind, text, value);
        }

        private void AddAny(PerformanceType kind, TextId text, int amount) => AddIf(amount != 0, kind, text, amount);
    }
}
