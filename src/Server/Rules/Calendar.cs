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
        TurnedClock.Mend(call);
        Stamina.Recover(call);
        EventRuns.CatchUp(call);
        Mailbox.Empty(call);
        Videos.BeginDay(call);
        if (call.Hidden.day == call.Today)
            return;
        // After a clock that ran ahead was put right, the month and the week are the same as before.
        if (call.Hidden.day / 100 < call.Today / 100)
            ExchangeOperations.BeginMonth(call);
        if (call.Hidden.day > 0)
            Scouts.End(call, call.Hidden.day);
        call.Hidden.day = call.Today;
        call.User.u_scout_limited = Scouts.KeepOverNight(call);
        Goods.DropExpired(call);
        Neighbours.BeginDay(call);
        Missions.BeginDay(call);
        var monday = Call.DayNumber(Renewals.Monday(call.Now));
        if (call.Hidden.week < monday)
            Missions.BeginWeek(call);
        call.Hidden.week = monday;
        Missions.Count(call, Deed.Login);
    }
}
