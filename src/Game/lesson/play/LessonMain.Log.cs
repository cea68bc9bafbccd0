using static K7.Game.LessonMain.PerformanceType;
using TextId = K7.Game.FixedStringAppStringLessonMain.ID;

namespace K7.Game;

// The server's answer as lines for the notebook, and what happens on the screen as each of them is written.
public sealed partial class LessonMain
{
    /// <summary>The lines of every turn that was played on this screen.</summary>
    private readonly List<List<string>> _multiLogList = [];

    /// <summary>The kind of each line of this turn.</summary>
    private readonly List<PerformanceType> _logPerformanceList = [];

    [Part("Drop")] private SceneObject ctrlDrop = null!;
    [Part("Pop")] private SceneObject ctrlPop = null!;
    [Part("Gains")] private SceneObject m_gains = null!;
    [Part("Drop/Find")] private Sprite ctrlDropIcon = null!;
    [Part("Pop/Base")] private Sprite ctrlPopBase = null!;
    private int _displayLogCount;
    private int _dropCardCount;
    private int _dropItemCount;
    private bool _itemDropFlag;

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

    private void responseLogAdd()
    {
        var (turn, number) = (Turn, _myRestLessonValue + 1);
        _multiLogList.Add([]);
        Add(kLessonCount, TextId.Lsm_Log_Message001, number);
        var isTrained = Plan.Type == Sys.ProgramType.EventCamp && _sileInChrNumber == LessonPlan.SecondPosition;
        Add(kChrLesson, isTrained ? TextId.Lsm_Message026 : TextId.Lsm_Log_Message002, OnStage?.chrName);

        if (turn.add_point != 0 && m_partnerFlag)
        {
            Add(kFriendship, TextId.Lsm_Log_Message004, turn.add_point);
            AddAny(kActorsHighFriendship, TextId.Lsm_Log_Message018, turn.add_point_actorshigh);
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
            AddIf(turn.rank_up_flag == 1, kRankUp, TextId.Lsm_Log_Message007);
            AddIf(turn is { rank_up_flag: not 1, loop_rank_up_flag: 1 }, kRankLimit, TextId.Lsm_Message024);
        }

        AddIf(turn.drop_item_flag == 1, kItemDrop, TextId.Lsm_Log_Message009);
        AddIf(turn.drop_card_flag == 1, kNewMember, TextId.Lsm_Log_Message008);
        if (turn.drop_item_flag == 1 || turn.drop_card_flag == 1)
            ctrlDropIcon.ShowVariant(turn.drop_card_flag == 1 ? 2 : 1);

        if (turn.add_tension != 0)
        {
            Add(kTension, TextId.Lsm_Log_Message010, turn.add_tension);
            AddIf(turn.actorshigh_flag == 1, kFeverStart, TextId.Lsm_Log_Message011);
        }
        else
        {
            AddAny(kFeverCount, TextId.Lsm_Log_Message012, turn.remaining_actorshigh);
            AddIf(turn is { remaining_actorshigh: 0, add_player_exp_actorshigh: > 0 }, kFeverEnd, TextId.Lsm_Log_Message013);
        }

        AddIf(turn.performance_flag == 1, kEventPerformance, TextId.Lsm_Message023);
        AddIf(turn.etude_flag == 1, kEventEtude, TextId.Lsm_Message023);
        AddIf(turn.outing_flag == 1, kEventOuting, TextId.Lsm_Message023);
        Add(kLessonCount, TextId.Lsm_Log_Message014, number);
        AddIf(number >= _lessonEndValue, kLessonEnd, TextId.Lsm_Log_Message015);
    }

    /// <summary>Names the lowest mark of mastery that this turn reaches.</summary>
    private void lessonAdvFlagCrosenessValue()
    {
        var after = _mastery + Turn.add_point + Turn.add_point_actorshigh;
        AddAny(kFriendshipComplete, TextId.Lsm_Log_Message006,
            Array.Find([.. LessonPlan.MasteryMarks], mark => _mastery < mark && mark <= after));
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

    private void logContentAnimation(int count)
    {
        var turn = Turn;
        ShowGain(_logPerformanceList[count]);
        switch (_logPerformanceList[count])
        {
            case kChrLesson:
                lessonGaugeUp();
                if (turn.special_lesson_adv_flag == 1)
                {
                    ctrlPopBase.SpriteName = "Pop02";
                    AnnounceStory(EventSceneNextType.kSpecialLessonAdv);
                }
                break;
            case kExp:
                expGaugeUp(turn.add_player_exp);
                break;
            case kActorsHighExp:
                expGaugeUp(turn.add_player_exp_actorshigh);
                break;
            case kPlayerExpBoost:
                expGaugeUp(turn.add_player_exp_boost_card ?? 0);
                break;
            case kRankUp:
                CelebrateRank();
                break;
            case kRankLimit:
                UIDialogManager.CreateRankUp(Tag).InLimit(Halt(), null, 0, 0);
                break;
            case kTension:
                tensionGaugeUp();
                break;
            case kFriendship:
                crosenessGaugeUp(turn.add_point);
                break;
            case kActorsHighFriendship:
                crosenessGaugeUp(turn.add_point_actorshigh);
                break;
            case kFriendshipComplete:
                AnnounceStory(EventSceneNextType.kLessonAdv);
                var gems = turn.lesson_learning?.item_event_info?.LastOrDefault()?.num ?? 0;
                LessonDialogs.GiveGems(Text(TextId.Lsm_Dialog_Title08), gems, Tag, Halt());
                break;
            case kItemDrop:
                _dropItemCount = turn.drop_item_count;
                ShowDrop();
                break;
            case kNewMember:
                _dropCardCount = turn.drop_card_count;
                ShowDrop();
                break;
            case kFeverStart:
                ctrlCutinAnimation.Move("Cutin_InOut");
                Sound("se_Lesson01");
                break;
            case kFeverCount or kFeverEnd:
                tensionGaugeSub();
                break;
            case kEventPerformance:
                AnnounceAct(EventSceneNextType.kPerformance, m_scene.lessonMainEvCutin);
                break;
            case kEventEtude:
                AnnounceAct(EventSceneNextType.kEtude, m_scene.lessonMainEtudeCutin);
                break;
            case kEventOuting:
                AnnounceAct(EventSceneNextType.kOuting, m_scene.lessonMainOutingCutin);
                break;
        }
    }

    private void ShowGain(PerformanceType line)
    {
        if (line is kFriendship or kUnitFriendship or kExp or kTension)
            m_gains.Move(line == kExp ? "Wiser" : line == kTension ? "Merrier" : "Closer");
    }

    private void CelebrateRank()
    {
        var opened = Turn.rank_up_event_info ?? new();
        UIDialogManager.CreateRankUp(Tag).In(
            Halt(), _playerRank, Status.player_rank, opened.story_open_flag, opened.program_open_flag, opened.spot_open_flag,
            opened.friend_open_flag, Turn.rank_up?.item_event_info, null, 0, 0);
        ShowRank();
    }

    private void AnnounceStory(EventSceneNextType story)
    {
        _eventSceneType = story;
        ctrlPop.Move("In");
    }

    private void AnnounceAct(EventSceneNextType act, SceneObject? holder)
    {
        _eventSceneType = act;
        if (holder?.GetComponent<LessonCutin>() is { } cutin)
        {
            cutin.ctrlCutin.Move("Cutin_In");
            cutin.ctrlAllDay.SetActive(m_isAllDayTicket);
        }
        Sound("se_Lesson13");
    }

    private void ShowDrop()
    {
        _itemDropFlag = true;
        ctrlDrop.Move("In");
        Sound("se_Lesson03");
    }

    private void HideDrop()
    {
        if (_itemDropFlag)
            ctrlDrop.Move("Out");
        _itemDropFlag = false;
    }
}
