using K7.Server.Events;

namespace K7.Server.Acts;

/// <summary>Which of a program's acts is on show: one at a time.</summary>
internal static class Bill
{
    /// <summary>
    /// Puts up the acts that stay. A play's comes with its first lesson cleared; the first play's lesson may be the tutorial's. An
    /// outing's closing act comes with the event's end.
    /// </summary>
    public static void PutUp(Call call, int programId)
    {
        foreach (var act in Act.All(call, programId).Where(act => act is { IsStanding: true, Showing: 0 }))
        {
            if (act.Event is { event_ed_flag: 1 } ended)
                (act.Showing, act.Until) = (1, ended.ed_date);
            else if (act.Event is null
                && (programId == call.Master.m_program![0].program_id && call.User.main_tutorial_clear_flag == 1
                    || call.User.u_program_lesson!.Any(row => row.program_id == programId && row.lesson_clear_flag == 1)))
                act.Showing = 1;
        }
    }

    /// <summary>Perhaps brings up an act in a lesson of a running event. One whose time ran out gives way.</summary>
    public static Act? TurnUp(Call call, int programId, int? spotId)
    {
        if (EventRuns.OfProgram(call, programId) is not { event_ed_flag: 0 } running
            || running.Traits.IsRevival && call.User.u_event_revival_select is not { start_level_flag: 1, clear_flag: 0 })
            return null;
        Act[] acts = Act.All(call, programId), usual = [.. acts.Where(act => act.IsOnOffer && act.Rule.weight > 0)];
        if (usual.Length == 0 || acts.Any(act => act.IsOnShow) || !call.Dice.Chance(call.Rules.events.act_rate))
            return null;
        foreach (var act in acts)
            act.Close();
        var next = call.Dice.Pick(usual, act => act.Rule.weight);
        next.Open(spotId);
        return next;
    }

    /// <summary>Perhaps brings up the emergency act after a clear.</summary>
    public static Act? Follow(Call call, Act cleared, int? spotId)
    {
        if (cleared.IsEmergency || cleared.IsStanding
            || cleared.Event?.Traits.IsRevival == true && call.User.u_event_revival_select is { clear_flag: 1 }
            || Array.Find(Act.All(call, cleared.ProgramId), act => act is { IsEmergency: true, IsOnOffer: true }) is not { } next
            || !call.Dice.Chance(call.Rules.events.emergency_rate))
            return null;
        next.Open(spotId);
        return next;
    }

    /// <summary>
    /// Gives an event's act up. It comes back a level lower. One that stays only leaves its spot, and takes its applause along.
    /// </summary>
    public static void Retire(Act act)
    {
        if (!act.IsOnShow)
            throw new Refusal(enStatusCode.TimeOver);
        if (act.IsStanding)
        {
            act.Spot = null;
            return;
        }
        act.SetLevel(act.Level - 1);
        act.Close();
    }
}
