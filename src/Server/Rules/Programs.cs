namespace K7.Server.Rules;

/// <summary>The programs and work spots open to a player.</summary>
internal static class Programs
{
    private const int Normal = 1, Week = 2; // program types; all others belong to events
    private const int NormalPerformance = 1;

    /// <summary>Opens the programs that the player's rank allows, with their lessons and their show.</summary>
    public static bool Open(Call call)
    {
        UserObject user = call.User;
        int before = user.u_program?.Length ?? 0;
        foreach (MProgramObject program in call.Master.m_program ?? [])
        {
            if (program.program_type is Normal or Week && program.program_open_rank <= call.Status.player_rank)
                Rows.Open(ref user.u_program, row => row.program_id, new() { program_id = program.program_id, new_flag = 1 });
        }
        var open = (user.u_program ?? []).Select(program => program.program_id).ToHashSet();
        foreach (MProgramLessonObject lesson in call.Master.m_program_lesson ?? [])
        {
            if (open.Contains(lesson.program_id)) LessonOf(call, lesson.program_id, lesson.lesson_id);
        }
        foreach (MProgramPerformanceObject show in call.Master.m_program_performance ?? [])
        {
            if (show.performance_type != NormalPerformance || !open.Contains(show.program_id)) continue;
            Rows.Open(ref user.u_program_performance, row => (row.program_id, row.performance_id), new()
            {
                program_id = show.program_id,
                performance_id = show.performance_id,
                showing_flag = 1,
                performance_level = 1,
                attr_type = 1 + (show.program_id + show.performance_id) % 3,
                need_satisfy_point = (uint)show.satisfy_point,
            });
        }
        return user.u_program?.Length > before;
    }

    public static UProgramLessonObject LessonOf(Call call, int programId, int lessonId) => Rows.Open(
        ref call.User.u_program_lesson, row => (row.program_id, row.lesson_id),
        new UProgramLessonObject { program_id = programId, lesson_id = lessonId });

    /// <summary>Opens the work spots that the player's rank allows.</summary>
    public static bool OpenSpots(Call call)
    {
        UserObject user = call.User;
        int before = user.u_workspot?.Length ?? 0;
        foreach (MWorkspotObject spot in call.Master.m_workspot ?? [])
        {
            if (spot.spot_open_rank > call.Status.player_rank) continue;
            Rows.Open(ref user.u_workspot, row => (row.workarea_id, row.workspot_id),
                new() { workarea_id = spot.workarea_id, workspot_id = spot.workspot_id, new_flag = 1 });
        }
        return user.u_workspot?.Length > before;
    }
}
