using K7.Server.Events;
using K7.Server.Rules;

namespace K7.Server.Home;

using Reply = Api.Mypage.Mypage.Response;

/// <summary>What players get for coming, on the first visit of each day.</summary>
internal static class LoginBonus
{
    private const string Reason = "Login bonus";

    /// <summary>Who comes once a week gets all special bonuses within this time.</summary>
    private const int WelcomeDays = 15 * 7;

    /// <summary>The days of the special bonus that runs. They follow each other, from the player's second day on.</summary>
    public static Reply.MLoginbonusLimited.MLoginbonusLimitedObject[] Limited(Call call)
    {
        var first = (ServerClock.Parse(call.User.in_date) ?? call.Now).Date.AddDays(1);
        var last = first.AddDays(WelcomeDays).AddSeconds(-1);
        if (call.Now < first || call.Now > last)
            return [];
        var running = (call.Rules.loginbonus_limited ?? []).GroupBy(day => day.loginbonus_limited_id)
            .FirstOrDefault(bonus => bonus.Count() > (call.Hidden.login_limited?.GetValueOrDefault(bonus.Key) ?? 0));
        return
        [
            .. running?.Select(day => DatedTables.With(day, copy =>
                (copy.op_date, copy.ed_date) = (ServerClock.Text(first), ServerClock.Text(last)))) ?? [],
        ];
    }

    public static void Give(Call call, Reply.Main reply)
    {
        var hidden = call.Hidden;
        if (hidden.login_day == call.Today)
            return;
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

        // Clients count the days since registration, whether the player came or not, and tell of one gift a day: the latest.
        // Those of days that were missed before lie in the present box, and say there what they are for.
        var days = (call.Now.Date - (ServerClock.Parse(call.User.in_date) ?? call.Now).Date).Days + 1;
        var marks = Array.FindAll(
            reply.m_loginbonus_just ?? [], mark => mark.just_num > hidden.login_just_num && mark.just_num <= days);
        foreach (var mark in marks.SkipLast(1))
        {
            Goods.Send(call, new() { item_event_info = [Good(mark.type, mark.num, mark.option_id)] },
                $"For day {mark.just_num}");
        }
        if (marks is [.., var told])
        {
            hidden.login_just_num = told.just_num;
            reply.u_loginbonus_just = new() { login_count = told.just_num };
            Give(call, told.type, told.num, told.option_id);
        }

        if (reply.m_loginbonus_limited is [{ loginbonus_limited_id: var id }, ..] special)
        {
            var count = (hidden.login_limited ??= [])[id] = hidden.login_limited.GetValueOrDefault(id) + 1;
            reply.u_loginbonus_limited = [new() { loginbonus_limited_id = id, login_count = count }];
            Give(call, special[count - 1].type, special[count - 1].num, special[count - 1].option_id);
        }
    }

    private static void Give(Call call, int type, int num, int? option) =>
        Goods.Give(call, new() { item_event_info = [Good(type, num, option)] }, Reason);

    private static ItemEventInfoObject Good(int type, int num, int? option) => new() { type = type, num = num, option_id = option };
}
