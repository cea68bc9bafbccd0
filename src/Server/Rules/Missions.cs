using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>Counts what players do towards missions and titles.</summary>
internal static class Missions
{
    // How the task types of the master tables read as deeds. The type 255 asks for all other missions.
    private static readonly Deed[] Daily = [0, Deed.Lesson, Deed.Digest, Deed.Work];
    private static readonly Deed[] Weekly = [0, Deed.Login, Deed.Lesson, Deed.Digest, Deed.Work];
    private static readonly Deed[] Limited = [0, Deed.Login, Deed.Lesson, Deed.Digest, Deed.Work, Deed.Flower];
    private static readonly Deed[] Rookie =
    [
        0, Deed.Digest, Deed.FriendRequest, Deed.FriendScout, Deed.Lesson, Deed.Rank, Deed.MainStory, Deed.CardLevel,
        Deed.Theater, Deed.Handover, Deed.AllRookie,
    ];

    public static void Count(Call call, Deed deed, int times = 1)
    {
        if (times <= 0)
            return;
        var deeds = call.Hidden.deeds ??= [];
        deeds[(int)deed] = deeds.GetValueOrDefault((int)deed) + times;
        Titles.Check(call, deed, deeds[(int)deed]);

        Mission[] missions = [.. All(call)];
        foreach (var mission in missions)
        {
            if (mission.Deed == deed)
                Advance(call, mission, mission.Row.clear_count + times);
        }
        foreach (var mission in missions)
        {
            if (mission.Deed != 0)
                continue;
            var others = Array.FindAll(missions, other => other.Kind == mission.Kind && other.Deed != 0);
            Advance(call, mission with { Aim = others.Length }, others.Count(other => other.Row.clear_flag == 1));
        }
    }

    /// <summary>Clears what asks for less than when the player was last here.</summary>
    public static void CatchUp(Call call)
    {
        foreach (var mission in All(call))
            if (mission.Deed != 0 && mission.Row.clear_count >= mission.Aim)
                Advance(call, mission, mission.Row.clear_count);
    }

    /// <summary>Brings missions and titles up to date that ask for what a player has reached, however that came about.</summary>
    public static void Measure(Call call)
    {
        var episodes = call.User.u_story_episode?.Count(episode => episode.read_flag == 1) ?? 0;
        Titles.Check(call, Deed.MainStory, episodes);
        foreach (var mission in Rookies(call))
        {
            var reached = mission.Row.clear_flag == 1 ? null : mission.Deed switch
            {
                Deed.Rank => call.Status.player_rank,
                Deed.MainStory => episodes,
                Deed.CardLevel => call.User.u_card?.Max(card => (int?)card.card_level),
                _ => null,
            };
            if (reached is { } count)
                Advance(call, mission, count);
        }
    }

    /// <summary>All missions that run, with a row of the player's for each.</summary>
    public static IEnumerable<Mission> All(Call call)
    {
        (var user, var master) = (call.User, call.Master);
        foreach (var task in master.m_task_daily ?? [])
        {
            UTask row = Rows.Open(ref user.u_task_daily, row => row.task_daily_id, new() { task_daily_id = task.task_daily_id });
            yield return new(MissionKind.Daily, task.task_daily_id, DeedOf(Daily, task.task_type), task.max_clear_count ?? 1,
                task.reward, row);
        }
        foreach (var task in master.m_task_weekly ?? [])
        {
            UTask row = Rows.Open(ref user.u_task_weekly, row => row.task_weekly_id,
                new() { task_weekly_id = task.task_weekly_id });
            yield return new(MissionKind.Weekly, task.task_weekly_id, DeedOf(Weekly, task.task_type), task.max_clear_count ?? 1,
                task.reward, row);
        }
        foreach (var task in LimitedNow(call))
        {
            UTask row = Rows.Open(ref user.u_task_limited, row => row.task_limited_id,
                new() { task_limited_id = task.task_limited_id });
            yield return new(MissionKind.Limited, task.task_limited_id, DeedOf(Limited, task.task_type),
                task.max_clear_count ?? 1, task.reward, row);
        }
        foreach (var mission in Rookies(call))
            yield return mission;
    }

    public static void BeginDay(Call call)
    {
        call.User.u_task_daily = null;
        Notices.Of(call).last_get_task_daily_id = null;
        call.User.u_task_limited =
            [.. (call.User.u_task_limited ?? [])
                .Where(row => LimitedNow(call).Any(task => task.task_limited_id == row.task_limited_id))];
        if (call.User.u_task_limited is [])
            Notices.Of(call).last_get_task_limited_id = null;
    }

    public static void BeginWeek(Call call)
    {
        call.User.u_task_weekly = null;
        Notices.Of(call).last_get_task_weekly_id = null;
    }

    private static IEnumerable<Mission> Rookies(Call call) => (call.World.Master.m_task_rookie ?? []).Select(task => new Mission(
        MissionKind.Rookie, task.task_rookie_id, DeedOf(Rookie, task.task_rookie_type), task.max_clear_count ?? 1, task.reward,
        Rows.Open(ref call.User.u_task_rookie, row => row.task_rookie_id, new() { task_rookie_id = task.task_rookie_id })));

    private static MTaskLimitedObject[] LimitedNow(Call call) =>
        ServerClock.Parse(call.Master.m_task_limited_term?.ed_date) > call.Now ? call.Master.m_task_limited ?? [] : [];

    private static Deed DeedOf(Deed[] types, int type) => type > 0 && type < types.Length ? types[type] : 0;

    private static void Advance(Call call, Mission mission, int count)
    {
        var row = mission.Row;
        if (row.clear_flag == 1)
            return;
        row.clear_count = Math.Min(count, mission.Aim);
        if (count < mission.Aim)
            return;
        row.clear_flag = 1;
        var notices = Notices.Of(call);
        switch (mission.Kind)
        {
            case MissionKind.Daily:
                notices.last_get_task_daily_id = mission.Id;
                break;
            case MissionKind.Weekly:
                notices.last_get_task_weekly_id = mission.Id;
                break;
            case MissionKind.Limited:
                notices.last_get_task_limited_id = mission.Id;
                break;
            case MissionKind.Rookie:
                notices.last_get_task_rookie_id = mission.Id;
                break;
        }
    }
}
