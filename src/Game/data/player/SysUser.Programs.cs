namespace K7.Game;

/// <summary>What is on show in a program right now.</summary>
public static partial class SysUser
{
    /// <summary>The program's act that is open for a limited time.</summary>
    public static UProgramPerformanceObject? GetEventProgramObject(int programId_) => OnShow(
        Instance.u_program_performance, programId_, row => (row.program_id, row.showing_flag, row.performance_limited_date));

    /// <inheritdoc cref="GetEventProgramObject"/>
    public static UProgramEtudeObject? GetEventEtudeProgramObject(int programId_) =>
        OnShow(Instance.u_program_etude, programId_, row => (row.program_id, row.showing_flag, row.etude_limited_date));

    /// <inheritdoc cref="GetEventProgramObject"/>
    public static UProgramOutingObject? GetEventOutingProgramObject(int programId_) =>
        OnShow(Instance.u_program_outing, programId_, row => (row.program_id, row.showing_flag, row.outing_limited_date));

    /// <summary>The outing that is open, or after the event the one that closes it.</summary>
    public static UProgramOutingObject? GetProgramOutingObject(int programId_, bool isEventEnd)
    {
        if (!isEventEnd)
            return GetEventOutingProgramObject(programId_);
        var closing = Rows.Find(
            Master.m_program_outing, (programId_, (int)Sys.OutingType.Close), row => (row.program_id, row.outing_type));
        return closing is null ? null : GetProgramOutingObject(programId_, closing.outing_id);
    }

    public static UProgramPerformanceObject? GetProgramPerformanceObjectNormal(int program_id)
    {
        foreach (var row in Instance.u_program_performance ?? [])
            if (row.program_id == program_id && SysMaster.GetProgramPerformanceObject(program_id, row.performance_id)
                is { performance_type: (int)Sys.DigestType.Normal })
                return row;
        return null;
    }

    /// <summary>The number of the act that is open in the program, 0 for none. Outings have none.</summary>
    public static int Get_currentOpen_id(int program_id)
    {
        switch (SysMaster.GetProgramObject(program_id)?.Traits.Acts)
        {
            case ActForm.Standing:
                var normal = Rows.Find(
                    Master.m_program_performance,
                    (program_id, (int)Sys.DigestType.Normal),
                    row => (row.program_id, row.performance_type));
                return normal is not null && GetProgramPerformanceObject(program_id, normal.performance_id) is { showing_flag: 1 }
                    ? normal.performance_id
                    : 0;
            case ActForm.Passing:
                return GetEventProgramObject(program_id)?.performance_id ?? 0;
            case ActForm.Etude:
                return GetEventEtudeProgramObject(program_id)?.etude_id ?? 0;
            default:
                return 0;
        }
    }

    /// <summary>Whether an act can be put on again. Without a date it stays on show.</summary>
    public static bool IsStillOnShow(int showing_flag, string? limited_date) =>
        showing_flag == 1 && (limited_date is null || AppUser.Date <= SysRequest.StringToDate(limited_date));

    private static T? OnShow<T>(T[]? rows, int program, Func<T, (int Program, int IsShowing, string? Until)> stateOf)
        where T : class
    {
        foreach (var row in rows ?? [])
        {
            var (owner, isShowing, until) = stateOf(row);
            if (owner == program && isShowing == 1 && until is not null && AppUser.Date <= SysRequest.StringToDate(until))
                return row;
        }
        return null;
    }
}
