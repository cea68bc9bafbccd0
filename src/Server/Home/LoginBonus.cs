using K7.Server.Events;
using K7.Server.Rules;

namespace K7.Server.Home;

using Reply = Api.Mypage.Mypage.Response;

/// <summary>What players get for coming, on the first visit of each day.</summary>
internal static class LoginBonus
{
    private const string Reason = "Login bonus";
    private const int WelcomeDays = 60;

    /// <summary>The days of the special bonuses that run. One without dates begins with the player's first day.</summary>
    public static Reply.MLoginbonusLimited.MLoginbonusLimitedObject[] Limited(Call call)
    {
        var first = (ServerClock.Parse(call.User.in_date) ?? call.Now).Date;
        var last = first.AddDays(WelcomeDays).AddSeconds(-1);
        return
        [
            .. (call.Rules.loginbonus_limited ?? [])
                .Select(day => day.op_date is not null ? day : DatedTables.With(day, copy =>
                    (copy.op_date, copy.ed_date) = (ServerClock.Text(first), ServerClock.Text(last))))
                .Where(day => ServerClock.Parse(day.op_date) <= call.Now && ServerClock.Parse(day.ed_date) >= call.Now),
        ];
    }

    public static void Give(Call call, Reply.Main reply)
    {
        var hidden = call.Hidden;
        if (hidden.login_day == call.Today)
            return;
        var isFirstVisit = hidden.login_day == 0;
        hidden.login_day = call.Today;

        // Beginners have a calendar of their own, once through.
        if (hidden.login_rookie_count < reply.m_loginbonus_rookie?.Length)
        {
            var day = reply.m_loginbonus_rookie[hidden.login_rookie_count++];
            reply.u_loginbonus_rookie = new() { login_count = hidden.login_rookie_count };
            Give(call, day.type, day.num, day.option_id);
        }
        else if (reply.m_loginbonus is { Length: > 0 } calendar)
        {
            var place = hidden.login_count++ % calendar.Length;
            reply.u_loginbonus = new() { login_count = place + 1 };
            Give(call, calendar[place].type, calendar[place].num, calendar[place].option_id);
        }

        // Clients count the days since registration, whether the player came or not, and tell of one gift a day: the latest, unless
        // an event's end or a new rank is told. All others lie in the present box, and say there what they are for.
        var days = (call.Now.Date - (ServerClock.Parse(call.User.in_date) ?? call.Now).Date).Days + 1;
        var marks = Array.FindAll(
            reply.m_loginbonus_just ?? [], mark => mark.just_num > hidden.login_just_num && mark.just_num <= days);
        var told = Notices.AreGreat(call) ? null : marks.LastOrDefault();
        foreach (var mark in marks)
        {
            hidden.login_just_num = mark.just_num;
            if (mark != told)
                Goods.Send(call, new() { item_event_info = [Good(mark.type, mark.num, mark.option_id)] },
                    $"For {mark.just_num} days in all");
        }
        if (told is not null)
        {
            reply.u_loginbonus_just = new() { login_count = told.just_num };
            Give(call, told.type, told.num, told.option_id);
        }

        Notices.LeaveRoom(call, isJubilee: reply.u_loginbonus_just is not null);
        // A day that has more to tell leaves the special bonus to the next one, which loses nothing by it. So does the first evening,
        // on which a new Director has come through the whole tutorial.
        if (!isFirstVisit && reply.u_loginbonus_just is null && !Notices.AreWaiting(call)
            && GiveLimited(call, reply.m_loginbonus_limited ?? []) is { } special)
            reply.u_loginbonus_limited = [special];
    }

    /// <summary>The next gift of the first special bonus that isn't through. They follow each other.</summary>
    private static Reply.ULoginbonusLimited.ULoginbonusLimitedObject? GiveLimited(
        Call call, Reply.MLoginbonusLimited.MLoginbonusLimitedObject[] campaigns)
    {
        var counts = call.Hidden.login_limited ??= [];
        if (Array.Find(campaigns, day => day.login_limited_count == counts.GetValueOrDefault(day.loginbonus_limited_id) + 1)
            is not { loginbonus_limited_id: var id } today)
            return null;
        counts[id] = today.login_limited_count;
        Give(call, today.type, today.num, today.option_id);
        return new() { loginbonus_limited_id = id, login_count = today.login_limited_count };
    }

    private static void Give(Call call, int type, int num, int? option) =>
        Goods.Give(call, new() { item_event_info = [Good(type, num, option)] }, Reason);

    private static ItemEventInfoObject Good(int type, int num, int? option) => new() { type = type, num = num, option_id = option };
}
