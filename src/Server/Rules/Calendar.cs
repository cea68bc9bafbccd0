using K7.Server.Events;
using K7.Server.Friend;
using K7.Server.Shop;
using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>What time does to a player. It is caught up with at the player's next request.</summary>
internal static class Calendar
{
    public static void CatchUp(Call call)
    {
        Stamina.Recover(call);
        EventRuns.CatchUp(call);
        Mailbox.Empty(call);
        Videos.BeginDay(call);
        if (call.Hidden.day == call.Today)
            return;
        if (call.Hidden.day / 100 != call.Today / 100)
            ExchangeOperations.BeginMonth(call);
        Scouts.Extend(call, call.Hidden.day);
        call.Hidden.day = call.Today;
        call.User.u_scout_limited = Scouts.KeepOverNight(call);
        Goods.DropExpired(call);
        Neighbours.BeginDay(call);
        Missions.BeginDay(call);
        var monday = Call.DayNumber(call.Now.AddDays(-(((int)call.Now.DayOfWeek + 6) % 7)));
        if (call.Hidden.week != monday)
        {
            call.Hidden.week = monday;
            Missions.BeginWeek(call);
        }
        Missions.Count(call, Deed.Login);
    }
}
