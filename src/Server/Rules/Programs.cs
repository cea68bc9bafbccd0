using K7.Server.Acts;

namespace K7.Server.Rules;

/// <summary>The programs and work spots open to a player.</summary>
internal static class Programs
{
    /// <summary>Opens the programs that the player's rank and the calendar allow, with their lessons and acts.</summary>
    public static bool Open(Call call)
    {
        var user = call.User;
        var before = user.u_program?.Length ?? 0;
        foreach (var program in call.Master.m_program ?? [])
        {
            if (IsDue(call, program))
                Rows.Open(ref user.u_program, row => row.program_id, new() { program_id = program.program_id, new_flag = 1 });
        }
        var open = (user.u_program ?? []).Select(program => program.program_id).ToHashSet();
        foreach (var lesson in call.Master.m_program_lesson ?? [])
        {
            if (open.Contains(lesson.program_id))
                LessonOf(call, lesson.program_id, lesson.lesson_id);
        }
        foreach (var programId in open)
        {
            NoteFinished(call, programId);
            Bill.PutUp(call, programId);
        }
        return user.u_program?.Length > before;
    }

    /// <summary>An event's program keeps the player's rows when it closes, but is no longer shown.</summary>
    public static bool IsDue(Call call, MProgramObject program) => (ProgramKind)program.program_type >= ProgramKind.Event
        ? program.show_flag == 1 : program.program_open_rank <= call.Status.player_rank;

    public static UProgramLessonObject LessonOf(Call call, int programId, int lessonId) => Rows.Open(
        ref call.User.u_program_lesson, row => (row.program_id, row.lesson_id),
        new UProgramLessonObject { program_id = programId, lesson_id = lessonId });

    /// <summary>A program is finished with its last lesson. The tutorial's is in no list, and may have been skipped.</summary>
    public static void NoteFinished(Call call, int programId)
    {
        var lessons = Array.FindAll(call.User.u_program_lesson ?? [],
            row => row.program_id == programId && row is not { program_id: 1, lesson_id: Tutorial.Lesson });
        if (lessons.Length > 0 && lessons.All(row => row.lesson_clear_flag == 1)
            && Array.Find(call.User.u_program ?? [], row => row.program_id == programId) is { } program)
            program.clear_flag = 1;
    }

    /// <summary>Opens the work spots that the player's rank allows.</summary>
    public static bool OpenSpots(Call call)
    {
        var user = call.User;
        var before = user.u_workspot?.Length ?? 0;
        foreach (var spot in call.Master.m_workspot ?? [])
        {
            if (spot.spot_open_rank > call.Status.player_rank)
                continue;
            Rows.Open(ref user.u_workspot, row => (row.workarea_id, row.workspot_id),
                new() { workarea_id = spot.workarea_id, workspot_id = spot.workspot_id, new_flag = 1 });
        }
        return user.u_workspot?.Length > before;
    }
}
