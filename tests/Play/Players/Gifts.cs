using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations for the login bonus, the present box and the missions.</summary>
internal static class Gifts
{
    /// <summary>The login bonuses of so many first days are taken, without what they give.</summary>
    public static void Came(Call call, int days)
    {
        call.Hidden.login_rookie_count = Math.Min(days, call.Rules.loginbonus_rookie!.Length);
        call.Hidden.login_count = days - call.Hidden.login_rookie_count;
        call.Hidden.login_limited = call.Rules.loginbonus_limited!.CountBy(day => day.loginbonus_limited_id)
            .ToDictionary(bonus => bonus.Key, bonus => Math.Min(days, bonus.Value));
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
