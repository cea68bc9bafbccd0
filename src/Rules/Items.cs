namespace K7.Rules;

/// <summary>What an item brings and how it looks.</summary>
public static class Items
{
    /// <summary>What a video gives of all LP.</summary>
    public const int VideoPercent = 50;

    /// <summary>The LP that come of a percentage, as items and videos give them.</summary>
    public static int LpOf(int percent, int lpMax) => percent * lpMax / 100;

    /// <summary>The number of an item's picture. Those that pass look like those that stay.</summary>
    public static int PictureOf(int itemId) => itemId is >= 34 and <= 37 ? itemId - 30 : itemId;
}
