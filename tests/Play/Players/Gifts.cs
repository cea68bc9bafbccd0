using K7.Server;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Play.Players;

/// <summary>Preparations for the login bonus, the present box, the missions and friends.</summary>
internal static class Gifts
{
    /// <summary>The login bonuses of so many first days are taken, without what they give.</summary>
    public static void Came(Call call, int days)
    {
        call.Hidden.login_rookie_count = Math.Min(days, call.Rules.loginbonus_rookie!.Length);
        call.Hidden.login_count = days - call.Hidden.login_rookie_count;
        // The special ones follow each other.
        var specials = call.Rules.loginbonus_limited!.Take(days);
        call.Hidden.login_limited = specials.CountBy(day => day.loginbonus_limited_id).ToDictionary();
    }

    /// <summary>Counts for missions and titles, as in "did Lesson 2".</summary>
    public static void Did(Call call, Deed deed, int times) => Missions.Count(call, deed, times);

    /// <summary>All nine rookie missions are cleared.</summary>
    public static void Rookie(Call call)
    {
        foreach (var mission in Missions.All(call).Where(mission => mission is { Kind: MissionKind.Rookie, Id: <= 9 }))
            (mission.Row.clear_count, mission.Row.clear_flag) = (mission.Aim, 1);
    }

    /// <summary>The neighbour of that number is a friend.</summary>
    public static void Friend(Call call, uint neighbour)
    {
        if (call.Ties.To(neighbour) is null)
            call.Ties.Open(call.User.player_id, neighbour);
        call.Ties.Befriend(call.Ties.To(neighbour)!);
    }

    /// <summary>So many presents of coins, each of one more than the last, and no others.</summary>
    public static void Parcels(Call call, int count)
    {
        call.User.u_box = [];
        for (var i = 1; i <= count; i++)
            Basics.Present(call, K7.Rules.ItemType.Coin, i);
        Presents.Count(call);
    }
}
