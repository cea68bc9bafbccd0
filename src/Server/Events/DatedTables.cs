using System.Reflection;
using System.Web;

namespace K7.Server.Events;

/// <summary>
/// The world's tables for one player and one day. Clients show boosts, banners and much else without a look at dates, so what is
/// of other times is left out. None of these tables travels in the replies that clients keep.
/// </summary>
internal static class DatedTables
{
    private static readonly Func<object, object> Clone = typeof(object)
        .GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!
            .CreateDelegate<Func<object, object>>();

    public static MasterObject Of(MasterObject world, EventCalendar calendar, DateTime now)
    {
        var master = With(world, master =>
        {
            master.m_scout = Array.FindAll(Array.ConvertAll(world.m_scout ?? [], scout => With(scout, copy =>
                (copy.early_ed_date, copy.ed_date) = (Seasons.Date(scout.early_ed_date, scout.ed_date, now),
                    Seasons.Date(scout.ed_date, scout.ed_date, now)))), scout => !(ServerClock.Parse(scout.ed_date) < now));
            master.m_exchange = Array.ConvertAll(world.m_exchange ?? [],
                offer => With(offer, copy => copy.ed_date = Seasons.Date(offer.ed_date, offer.ed_date, now)));
            master.m_bloom_group_ultimate_limited = Array.FindAll(world.m_bloom_group_ultimate_limited ?? [],
                group => ServerClock.Parse(group.op_date) > now);
        });
        return world.m_event is { Length: > 0 } events ? WithEvents(master, events, calendar) : master;
    }

    private static MasterObject WithEvents(MasterObject world, MEventObject[] events, EventCalendar calendar) =>
        With(world, master =>
        {
            master.m_event = [.. events.Select(row => With(row, copy => Date(copy, calendar)))];
            master.m_campaign = [.. (world.m_campaign ?? []).Where(campaign => calendar.HasCampaign(campaign.campaign_id))];
            master.m_event_boost_card = [.. (world.m_event_boost_card ?? []).Where(boost =>
                Array.Find(events, row => row.event_boost_id == boost.event_boost_id) is { } row && calendar.Runs(row.event_id))];
            // Home shows them in this order, so an event that has ended goes to the back.
            master.m_mypage_banner = [.. (world.m_mypage_banner ?? [])
                .Where(banner => EventOf(banner) is not { } eventId || calendar.IsOpen(eventId))
                .OrderBy(banner => EventOf(banner) is { } eventId && !calendar.Runs(eventId))];
            // One of the running events may have a title screen of its own, which all see.
            master.m_title_background = [.. events.Where(row => calendar.Runs(row.event_id))
                .Select(row => calendar.RuleOf(row.event_id).title_screen)
                .SelectMany(screen => (world.m_option_background ?? []).Where(row => row.prefab_id == screen)).Take(1)
                .Select(row => new MTitleBackgroundObject
                {
                    prefab_id = row.prefab_id, queue_sheet_name = row.queue_sheet_name, voice_name = row.voice_name,
                })];

            if (world.m_blog is { Length: > 0 } blog)
                master.m_blog = [With(
                    blog[calendar.Slot % blog.Length], entry => entry.ed_date = ServerClock.Text(calendar.RunAt(calendar.Slot).End))];
            // An outing's map stays open after the end, with one act that can be played anywhere.
            master.m_program = [.. (world.m_program ?? []).Select(program =>
                OfProgram(program.program_id) is { } row && !calendar.Runs(row.event_id)
                && !(row.Traits.HasMap && calendar.IsOpen(row.event_id))
                    ? With(program, copy => copy.show_flag = 0) : program)];
            master.m_program_lesson = [.. (world.m_program_lesson ?? [])
                .Select(lesson => OfProgram(lesson.program_id) is { } row ? Dated(lesson, row, calendar) : lesson)];
            master.m_skill_link_special = [..
                from link in world.m_skill_link_special ?? []
                let row = OfProgram(link.program_id)
                where row is { event_ed_flag: 0 }
                select With(link, copy => copy.ed_date = row.event_ed_date)];

            var anniversary = Array.Find(master.m_event, row => row.Kind == EventKind.Anniversary);
            master.m_exchange = [.. (world.m_exchange ?? []).Select(offer =>
                offer.special_exchange_flag == 1 ? With(offer, copy => copy.ed_date = anniversary?.ed_date) : offer)];
            if (world.m_task_limited_term is { event_id: { } id } term)
            {
                master.m_task_limited_term = With(term, copy => copy.ed_date = ServerClock.Text(calendar.RunOf(id).End));
                if (!calendar.Runs(id))
                    master.m_task_limited = [];
            }

            MEventObject? OfProgram(int programId) => Array.Find(master.m_event, row => row.program_id == programId);
        });

    private static void Date(MEventObject row, EventCalendar calendar)
    {
        var run = calendar.RunOf(row.event_id);
        row.event_ed_flag = calendar.Runs(row.event_id) ? 0 : 1;
        row.event_ed_date = ServerClock.Text(run.End);
        row.ed_date = ServerClock.Text(run.Close);
        if (row.Kind != EventKind.Vote)
            return;
        row.middle_report_date = ServerClock.Text(run.Begin.AddDays(1.5));
        row.final_report_date = row.event_ed_date;
    }

    /// <summary>Lessons close with their event. Day lessons begin with it; each closes a day before the one above it.</summary>
    private static MProgramLessonObject Dated(MProgramLessonObject lesson, MEventObject of, EventCalendar calendar)
    {
        const int DayLesson = 2;
        if (of is { event_ed_flag: 1, Traits: { IsRevival: false, HasMap: false } })
            return With(lesson, copy => copy.ed_date = of.event_ed_date);
        if (lesson.lesson_type != DayLesson)
            return lesson;
        var run = calendar.RunOf(of.event_id);
        var end = run.End.AddDays(-Math.Min(lesson.lesson_id - 1, run.Days - 1));
        return With(lesson, copy => (copy.op_date, copy.ed_date) = (ServerClock.Text(run.Begin), ServerClock.Text(end)));
    }

    private static int? EventOf(MMypageBannerObject banner) =>
        HttpUtility.ParseQueryString(banner.url ?? "") is var link && link["type"] is "event" or "eventRevival"
            && int.TryParse(link["param"], out var eventId) ? eventId : null;

    /// <summary>A changed copy of a row that all players share.</summary>
    public static T With<T>(T row, Action<T> change) where T : class
    {
        var copy = (T)Clone(row);
        change(copy);
        return copy;
    }
}
