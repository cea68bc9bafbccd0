using K7.Server;
using K7.Server.Acts;
using K7.Server.Events;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>
/// Preparations in events. The clock has to stand on one of the event's days: "player; day 9; player points 601 5000".
/// </summary>
internal static class Events
{
    /// <summary>So many more points, with the rewards and episodes on the way.</summary>
    public static void Points(Call call, int eventId, int points, int spot = 1)
    {
        Calendar.CatchUp(call);
        if (EventRuns.Find(call, eventId) is not { event_ed_flag: 0 } running)
            throw new FormatException($"Event {eventId} doesn't run today.");
        EventPoints.Add(call, running, points, spot);
    }

    /// <summary>An outing's spot, which had no points, is so many short of its last reward.</summary>
    public static void Lacking(Call call, int eventId, int points, int spot = 1)
    {
        Calendar.CatchUp(call);
        Points(call, eventId, (int)EventPoints.Ladder(call, EventRuns.Find(call, eventId)!, spot).Top - points, spot);
    }

    /// <summary>One point short of the event's next reward.</summary>
    public static void Nearly(Call call, int eventId)
    {
        var points = EventPoints.Of(call, eventId);
        var next = EventPoints.Ladder(call, EventRuns.Find(call, eventId)!).Between(points, int.MaxValue).First();
        Points(call, eventId, (int)(next.min_event_point - 1 - points));
    }

    /// <summary>An outing's spots are open up to this one, and those before it are cleared.</summary>
    public static void Reached(Call call, int eventId, int spot)
    {
        Calendar.CatchUp(call);
        for (var before = 1; before < spot; before++)
        {
            Spots.Clear(call, Spots.Find(call, eventId, before)!);
            Spots.Open(call, eventId, before + 1);
        }
    }

    /// <summary>The revival is chosen, and nothing more has happened in it.</summary>
    public static void Reviving(Call call, int eventId)
    {
        Calendar.CatchUp(call);
        call.User.u_event_revival_select =
            new() { event_revival_id = Revivals.Find(call, eventId)!.event_revival_id, event_id = eventId, selected_flag = 1 };
    }

    /// <summary>The card of a camp has had so many points, cleared acts and turns in lessons.</summary>
    public static void Trained(Call call, int eventId, int points, int clears, int turns)
    {
        Calendar.CatchUp(call);
        Camps.Train(call, EventRuns.Find(call, eventId), points, clears, turns);
    }

    /// <summary>So many points of the running vote have gone to a member.</summary>
    public static void Voted(Call call, int eventId, int charaId, int points)
    {
        Calendar.CatchUp(call);
        Rows.Open(ref call.User.u_event_cheer_place, row => (row.event_id, row.chara_id),
            new() { event_id = eventId, chara_id = charaId, up_date = ServerClock.Text(call.Now) }).cheer_point += points;
    }

    /// <summary>An event's act is on show, as if it had just turned up in a lesson.</summary>
    public static void Showing(Call call, int programId, int number, int level = 1, int spot = 1)
    {
        Calendar.CatchUp(call);
        foreach (var other in Act.All(call, programId))
            other.Close();
        var act = Act.Find<Act>(call, programId, number);
        act.SetLevel(level);
        act.Open(spot);
    }
}
