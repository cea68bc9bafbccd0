using K7.Api.Master;
using K7.Game;
using static K7.Game.AppScreen;

namespace K7.Play.Regulars;

// The rest of his time goes to lessons: those of the event that lags while there are SP for its acts, else those of the plays.
internal sealed partial class Regular
{
    /// <summary>The program whose lessons he has opened last.</summary>
    private int _opened;

    /// <summary>Plays a lesson, or a play's act, and tells whether there was the strength for one.</summary>
    private bool Rehearse()
    {
        if (User.u_continue?.continue_main is { program_id: { } unfinished, lesson_id: { } number })
        {
            Attend(unfinished, number);
            return true;
        }
        var goal = Lagging();
        if (goal is null && AppUser.Sp >= AppUser.SpMax - 1)
        {
            Open(Plays().Where(id => SysUser.GetProgramPerformanceObjectNormal(id) is { showing_flag: 1 })
                .MinBy(id => SysUser.GetProgramPerformanceObjectNormal(id)!.need_satisfy_point));
            play("tap Btn_Digest; screen Acting_Digest_Top");
            var before = AppUser.Sp;
            SeeThrough();
            if (AppUser.Sp < before)
                return true;
        }
        if (goal is not null && SpAtHand == 0)
            goal = null;
        if (goal?.Event.Traits.IsRevival == true && User.u_event_revival_select?.event_id != goal.Id)
            Revive(goal);
        var lesson = LessonFor(goal);
        if (AppUser.Lp < lesson.need_lp && Pantry.Buns == 0)
            return false;
        Attend(lesson.program_id, lesson.lesson_id);
        return true;
    }

    /// <summary>The event with acts that is furthest from its end. Revivals come one by one, and are over when won.</summary>
    private static Goal? Lagging() => Tracks().Where(track => track.Any(goal => !goal.IsReached || track.Count() == 1))
        .MinBy(track => track.Average(goal => goal.Progress))?.OrderBy(goal => goal.IsReached).First();

    private static IEnumerable<IGrouping<int?, Goal>> Tracks() =>
        Goal.Running().Where(goal => goal.Event.program_id is not null).GroupBy(goal => goal.Event.program_id);

    private static IEnumerable<int> Plays() =>
        from row in SysMaster.Instance.m_program
        where row.program_type == (int)ProgramKind.Normal && SysUser.GetProgramObject(row.program_id) is not null
        select row.program_id;

    /// <summary>The open lesson that he has mastered least, of an event or else of the plays.</summary>
    private static MProgramLessonObject LessonFor(Goal? goal) => SysMaster.Instance.m_program_lesson!
        .Where(row => goal is null ? Plays().Contains(row.program_id) : row.program_id == goal.Event.program_id)
        .Where(row => row.lesson_id != Server.Rules.Tutorial.Lesson && Goal.IsNow(row.op_date, row.ed_date))
        .Where(row => goal?.Event.Traits.HasMap != true || row.lesson_id == goal.Spot)
        .MinBy(row => SysUser.GetProgramLessonObject(row.program_id, row.lesson_id) is { } known
            ? (known.learning == 100, known.learning == 100 ? known.clear_count : 0) : (false, 0))!;

    private void Attend(int program, int lesson)
    {
        Open(program);
        if (Screen == ScreenType.Acting_OutingMap && !CanTap($"Lesson{lesson}"))
            play($"tap Link_Spot{lesson} > Btn_Spot");
        else if (!CanTap($"Lesson{lesson}"))
            play($"wheel Lesson* by 10; rest; until touchable Lesson{lesson}: wheel Lesson* by -1");
        play($"tap Lesson{lesson}; expect no screen {Screen}");
        SeeThrough();
    }

    /// <summary>Goes to a program's lessons, unless they are on the screen already.</summary>
    private void Open(int program)
    {
        var areLessonsShown = Screen == ScreenType.Acting_OutingMap || Screen == ScreenType.Acting_Main && CanTap("Lesson*");
        if (program != _opened || !areLessonsShown)
        {
            GoTo("Programs");
            var tab = Plays().Contains(program) ? "Main" : "Event";
            play($"tap Tab_{tab}; past-help");
            for (var turns = 0; turns < 9 && Sight.Find($"program_id = {program} > Large") is null; turns++)
                play($"wheel Window_{tab} by {(turns < 3 == (tab == "Main") ? -1 : 1)}; rest");
            play($"tap program_id = {program} > Large; play 1; past-help");
            _opened = program;
        }
        WaitForMap();
    }

    /// <summary>Goes along with all that a lesson or an act leads to, until a list of lessons is back.</summary>
    private void SeeThrough()
    {
        while (Screen is var screen and not (ScreenType.Acting_Main or ScreenType.Acting_Event or ScreenType.Acting_OutingMap))
        {
            _diary.BeginStaging();
            switch (screen)
            {
                case ScreenType.Acting_Lesson_Top:
                    play("screen Acting_Lesson_Top; past-help; tap Btn_Start");
                    Until(HasLeft, "Yes | Use #1 | Close | Btn_Start");
                    break;
                case ScreenType.Acting_Lesson_Game when IsActWaiting:
                    play("tap To the Act | To the Etude | To the Crowd; tap Yes | Close");
                    Until(HasLeft, Onward);
                    break;
                case ScreenType.Acting_Digest_Top:
                    Cast();
                    Until(HasLeft, "CloseHelp | Yes | Page_Items > Use #1 | Close | Btn_Right | Btn_Start");
                    break;
                case ScreenType.Story_Game:
                    play("screen Story_Game; read");
                    Until(HasLeft, Onward);
                    break;
                default:
                    Until(HasLeft, $"Btn_Skip | No | {Onward} | Btn_Change | Hurry");
                    break;
            }
            if (screen is ScreenType.Acting_Lesson_Game or ScreenType.Acting_Digest_Game
                or ScreenType.Acting_Etude_Game or ScreenType.Acting_Outing_Game)
                _diary.EndStaging();

            bool HasLeft() => Screen != screen;
        }
        Driver.WaitForScreen(Screen);
        WaitForMap();
    }

    /// <summary>The map of an outing may have its guide to show, or a new spot.</summary>
    private void WaitForMap()
    {
        if (Screen != ScreenType.Acting_OutingMap)
            return;
        Driver.Play(2);
        Until(() => CanTap("Lesson*"), $"{Onward} | Navi");
    }

    /// <summary>Has a look at an event's page, by way of its lessons. A revival's comes when it is chosen.</summary>
    private void LookAt(Goal goal)
    {
        if (goal.Event.Traits.IsRevival)
            return;
        // On the map of an outing, the guide allows nothing before the first lesson.
        if (goal.Event.Traits.HasMap)
            Attend(goal.Event.program_id!.Value, 1);
        else
            Open(goal.Event.program_id ?? Plays().First());
        play("tap To Event | Btn_Back; expect Btn_Reward; past-help");
    }

    private void Revive(Goal goal)
    {
        Open(goal.Event.program_id!.Value);
        play("tap To Event");
        if (User.u_event_revival_select is not null)
            play("screen Mypage_EventTop; tap Btn_EvSelect; tap Btn_Right");
        var place = Goal.Running().Where(other => other.Event.Traits.IsRevival).TakeWhile(other => other.Id != goal.Id).Count();
        play($"screen Mypage_RevivalEventSelect; past-help; wheel Img_Bnr by {(place == 2 ? -10 : 10)}");
        play($"tap Img_Bnr #{place + 1}; until screen Mypage_EventTop: tap OK");
        play("until Where Will You Start?: tap at 0,0; tap Start Here; tap Yes");
        play($"expect player u_event_revival_select.event_id = {goal.Id}; rest");
    }
}
