using K7.Server.Acts;
using K7.Server.Lesson;
using K7.Server.Players;
using K7.Server.Rules;

namespace K7.Server.Events;

/// <summary>What the end and the beginning of an event do to a player, however long they were away.</summary>
internal static class EventRuns
{
    public static MEventObject? Find(Call call, int eventId) =>
        Array.Find(call.Master.m_event ?? [], row => row.event_id == eventId);

    /// <summary>The first event of a kind, running or not. The world has one petit event, one vote and one anniversary.</summary>
    public static MEventObject? Find(Call call, EventKind kind) =>
        Array.Find(call.Master.m_event ?? [], row => row.Kind == kind);

    /// <summary>The event that a program plays for. Revivals share theirs, so there it is the chosen one.</summary>
    public static MEventObject? OfProgram(Call call, int programId) => Array.Find(call.Master.m_event ?? [], row =>
        row.program_id == programId && (!row.Traits.IsRevival || row.event_id == call.User.u_event_revival_select?.event_id));

    public static void CatchUp(Call call)
    {
        var calendar = call.Events;
        foreach (var mark in call.Hidden.events ?? [])
        {
            if (mark.settled_flag == 1 || mark.slot == calendar.Slot || Find(call, mark.event_id) is not { } ended)
                continue;
            mark.settled_flag = 1;
            Settle(call, ended, calendar.RunAt(mark.slot));
        }
        foreach (var rule in calendar.Rules.each ?? [])
        {
            var slot = calendar.RunOf(rule.event_id).Slot;
            if (!calendar.IsOpen(rule.event_id) || call.Hidden.events?.Any(IsThisRun) == true)
                continue;
            var mark = Rows.Open(ref call.Hidden.events, row => row.event_id, new() { event_id = rule.event_id });
            // Who comes only after the end has nothing to be paid.
            (mark.slot, mark.settled_flag) = (slot, calendar.Runs(rule.event_id) ? 0 : 1);
            Begin(call, Find(call, rule.event_id)!);

            bool IsThisRun(EventMark known) => known.event_id == rule.event_id && known.slot == slot;
        }
        Camps.TellOfEndOnly(call);
    }

    private static void Settle(Call call, MEventObject ended, EventRun run)
    {
        if (call.Hidden.deal?.event_id == ended.event_id)
            Deals.Settle(call);
        var foundMore = call.Hidden.lesson is { } lesson && lesson.program_id == ended.program_id && LessonOperations.Drop(call);
        var points = EventPoints.Of(call, ended.event_id);
        if (points > 0 || foundMore)
            Notices.Of(call).event_finish_flag = 1;
        if (points > 0 && ended.Traits.IsRanked)
            Goods.Send(call, new Field(call, ended, run).RewardFor(points), "Event ranking");
        else if (points > 0)
            Goods.Send(call, call.Rules.events.thanks, "For taking part");
        Camps.Settle(call, ended);
        if (ended.Traits.HasMap)
            Spots.Settle(call, ended.event_id);
        Revivals.NoteFirstRun(call, ended, points);
        if (ended.program_id is not { } programId)
            return;
        foreach (var act in Act.All(call, programId))
            act.Close();
        Programs.Open(call);
    }

    // Episodes, titles and voices stay.
    private static void Begin(Call call, MEventObject begun)
    {
        (var user, var id) = (call.User, begun.event_id);
        Drop(ref user.u_event, row => row.event_id == id);
        Drop(ref user.u_event_dudiduv, row => row.event_id == id);
        Drop(ref user.u_event_dudiduv_sheet, row => row.event_id == id);
        Drop(ref user.u_cheer_point, row => row.event_id == id);
        Drop(ref user.u_event_cheer_place, row => row.event_id == id);
        Drop(ref user.u_track_point, row => row.event_id == id);
        Drop(ref user.u_event_anniv2nd_stage, row => row.event_id == id);
        Drop(ref user.u_event_outing_spot, row => row.event_id == id);
        Drop(ref user.u_event_training_card, row => row.event_id == id);
        Drop(ref user.u_program, row => row.program_id == begun.program_id);
        Drop(ref user.u_program_lesson, row => row.program_id == begun.program_id);
        Drop(ref user.u_program_performance, row => row.program_id == begun.program_id);
        Drop(ref user.u_program_etude, row => row.program_id == begun.program_id);
        Drop(ref user.u_program_outing, row => row.program_id == begun.program_id);
        if (call.Master.m_task_limited_term?.event_id == id)
            (user.u_task_limited, Notices.Of(call).last_get_task_limited_id) = (null, null);
        if (begun.Traits.IsRevival)
            user.u_event_revival_select = null;

        if (begun.Traits.HasMap)
            Spots.Release(call, id, 1).open_flag = 1;
        Camps.Begin(call, begun);
        if (!begun.Traits.IsRevival)
            EventPoints.OpenEpisodes(call, begun);
        Programs.Open(call);
    }

    private static void Drop<T>(ref T[]? rows, Predicate<T> isOld) =>
        rows = rows is null ? null : [.. rows.Where(row => !isOld(row))];
}
