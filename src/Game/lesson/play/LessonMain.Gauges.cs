using System.Collections;

namespace K7.Game;

public sealed partial class LessonMain
{
    /// <summary>Tension in steps of ten, two to a segment.</summary>
    public enum TensionGaugeLevel
    {
        kLevel00,
        kLevel01Half,
        kLevel01Full,
        kLevel02Half,
        kLevel02Full,
        kLevel03Half,
        kLevel03Full,
        kLevel04Half,
        kLevel04Full,
        kLevel05Half,
        kLevel05Full,
    }

    /// <summary>
    /// The panel above the notebook: turns left, rank, tension and mastery. The server has decided all of them; they only follow
    /// what the player has read.
    /// </summary>
    public sealed class LessonGauges : LessonPart<LessonGauges>
    {
        private const int Segments = 5, FullTension = 100, FullMastery = 100;

        [Part("NumLesson")] private SceneObject ctrlNumLesson = null!;
        [Part("NumRank")] private SceneObject ctrlNumRank = null!;
        [Part("NumExp")] private SceneObject ctrlNumExp = null!;
        [Part("NumMaster")] private SceneObject ctrlNumMaster = null!;
        [Part("NumLesson/Num_#")] private Sprite[] _lessonNumObjList = [];
        [Part("NumRank/Num_#")] private Sprite[] _rankNumObjList = [];
        [Part("NumExp/Num_#")] private Sprite[] _expNumObjList = [];
        [Part("NumMaster/Num_#")] private Sprite[] _masterNumObjList = [];
        [Part("Exp/Gauge")] private Sprite ctrlInfoCtrlExpGauge = null!;
        [Part("Tension")] private SceneObject ctrlInfoCtrlTensionAnimation = null!;
        [Part("Segment_#")] private Sprite[] ctrlInfoCtrlTensionGauge = [];
        [Part("Mastered_#")] private SceneObject[] ctrlInfoCtrlMasterGauge = [];
        private int _lessonEndValue;

        /// <summary>Turns done. It rises with the line about who steps forward, not with the answer.</summary>
        private int _myRestLessonValue;

        private int _playerRank;
        private int _mastery;
        private int _myTensionValue;
        private TensionGaugeLevel _myTensionGaugeLevel;

        public int TurnsDone => _myRestLessonValue;

        public bool IsOver => _myRestLessonValue >= _lessonEndValue;

        public int Rank => _playerRank;

        public int Mastery => _mastery;

        /// <summary>A new rank comes with the last turn, and until then the experience stands one short of it.</summary>
        public static bool IsRankWaiting => SysUser.NeedEXP == 1;

        /// <summary>How full the rank's bar is. It stays full until the new rank is shown, whose own share begins low.</summary>
        private float ExpShare => IsRankWaiting || _playerRank < Status.player_rank ? 1
            : SysUser.NeedEXP == 0 ? 0 : SysUser.ExpFillAmount;

        public void lessonUIGaugeInit()
        {
            var feverTurns = TakeUp();
            ShowRank();
            ShowTurnsLeft();
            ctrlInfoCtrlExpGauge.Object.SetActive((int)(ExpShare * 100) != 0);

            foreach (var segment in ctrlInfoCtrlTensionGauge)
                segment.FillAmount = 0;
            if (feverTurns != 0)
                ctrlInfoCtrlTensionAnimation.Move("Color_Loop");
            Floor.SetHigh(feverTurns != 0);
            // During a high the tension stays full, and each segment stands for a turn.
            Run(tensionGaugeAnimation(feverTurns != 0 ? 2 * feverTurns : _myTensionValue / 10, initFlag: true));

            foreach (var (i, mark) in ctrlInfoCtrlMasterGauge.Index())
                mark.SetActive(_mastery >= LessonPlan.MasteryMarks[i]);
            headerNumListTexChange(_masterNumObjList, _mastery, ctrlNumMaster);
        }

        public void ShowRank()
        {
            headerNumListTexChange(_rankNumObjList, _playerRank = Status.player_rank, ctrlNumRank);
            ShowExp(ExpShare);
        }

        public void lessonGaugeUp()
        {
            _myRestLessonValue++;
            ShowTurnsLeft();
            ctrlNumLesson.Move("On");
        }

        /// <param name="addValue">The player's record has it already.</param>
        public void expGaugeUp(int addValue)
        {
            ShowExp(ExpShare);
            ctrlInfoCtrlExpGauge.Object.SetActive(true);
        }

        public void tensionGaugeUp()
        {
            var (before, gain) = (_myTensionValue, Turn.add_tension);
            _myTensionValue = Math.Min(before + gain, FullTension);
            Run(tensionGaugeAnimation((gain + before % 10) / 10, initFlag: false));
        }

        public void tensionGaugeSub()
        {
            var turns = Turn.remaining_actorshigh;
            if (turns is < 0 or >= Segments)
                return;
            ctrlInfoCtrlTensionGauge[turns].FillAmount = 0;
            _myTensionGaugeLevel = (TensionGaugeLevel)(2 * turns);
            if (turns > 0)
                return;
            ctrlInfoCtrlTensionAnimation.Move("Color_Base");
            _myTensionValue = 0;
        }

        public void crosenessGaugeUp(int addValue)
        {
            var (before, after) = (_mastery, _mastery + addValue);
            if (Array.FindLastIndex([.. LessonPlan.MasteryMarks], mark => before < mark && mark <= after) is >= 0 and var reached)
            {
                ctrlInfoCtrlMasterGauge[reached].SetActive(true);
                ctrlInfoCtrlMasterGauge[reached].Move("Mark_Reaction");
                Sound("se_Lesson10");
            }
            _mastery = Math.Min(after, FullMastery);
            headerNumListTexChange(_masterNumObjList, _mastery, ctrlNumMaster);
        }

        /// <param name="digits">The ones first. Of a longer number only the lowest digits show.</param>
        private static void headerNumListTexChange(Sprite[] digits, long number, SceneObject? row)
        {
            foreach (var (place, digit) in digits.Index())
            {
                digit.Object.SetActive(place == 0 || number > 0);
                digit.ShowVariant((int)(number % 10));
                number /= 10;
            }
            row?.GetComponent<Table>()!.LayOut();
        }

        /// <summary>Takes up the numbers as the lesson stands, and returns the turns left of an actor's high.</summary>
        private int TakeUp()
        {
            _lessonEndValue = Plan.Row.max_lesson_count;
            if (!Scene.lessonReturnFlag || Resumed.next_lesson_count == 0)
            {
                (_mastery, _myTensionValue) = (Scene.userProgramLessonObject?.learning ?? 0, Status.tension);
                return Status.remaining_actorshigh;
            }
            _myRestLessonValue = Resumed.next_lesson_count - 1;
            (_mastery, _myTensionValue) = (Resumed.learning, Resumed.tension);
            return Resumed.remaining_actorshigh;
        }

        private void ShowTurnsLeft() =>
            headerNumListTexChange(_lessonNumObjList, _lessonEndValue - _myRestLessonValue, ctrlNumLesson);

        private void ShowExp(float share)
        {
            ctrlInfoCtrlExpGauge.FillAmount = share;
            headerNumListTexChange(_expNumObjList, (int)(share * 100), ctrlNumExp);
        }

        private IEnumerator tensionGaugeAnimation(int addLevel, bool initFlag)
        {
            for (var left = addLevel; left > 0 && _myTensionGaugeLevel < TensionGaugeLevel.kLevel05Full; left--)
            {
                var level = (int)++_myTensionGaugeLevel;
                var (segment, isFull) = (ctrlInfoCtrlTensionGauge[(level - 1) / 2], level % 2 == 0);
                if (!isFull && left > 1)
                    continue; // the next step fills it anyway
                segment.FillAmount = isFull ? 1 : 0.5f;
                if (isFull)
                    segment.Object.Move("Mark_Reaction");
                if (isFull && !initFlag)
                    Sound("se_Lesson04");
                yield return Wait.Seconds(0.3);
            }
            if (_myTensionGaugeLevel == TensionGaugeLevel.kLevel05Full)
                ctrlInfoCtrlTensionAnimation.Move("Color_Loop");
        }
    }
}
