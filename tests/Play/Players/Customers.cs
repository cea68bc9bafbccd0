using K7.Server;

namespace K7.Play.Players;

/// <summary>Preparations for the shop.</summary>
internal static class Customers
{
    public static void Born(Call call, int year) => call.User.birthday = $"{year}-05-03";

    /// <summary>The player holds no item at all.</summary>
    public static void Emptied(Call call) => call.User.u_item = [];
}
