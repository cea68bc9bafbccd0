using K7.Game;

namespace K7.Play.Regulars;

/// <summary>What the player has in store to refill LP and SP with.</summary>
internal static class Pantry
{
    private const int Bun = 4, Basket = 5, Drop = 6, Tin = 7, FreshBun = 34, FreshBasket = 35, SoftDrop = 36, SoftTin = 37;

    /// <summary>In halves of all LP.</summary>
    public static int Buns => Count(Bun, FreshBun) + 2 * Count(Basket, FreshBasket);

    /// <summary>In SP.</summary>
    public static int Honey => Count(Drop, SoftDrop) + 5 * Count(Tin, SoftTin);

    private static int Count(params int[] items) => items.Sum(SysUser.GetItemNum);
}
