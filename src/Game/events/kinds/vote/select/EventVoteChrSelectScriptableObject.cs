namespace K7.Game;

/// <summary>What everybody says as the player's favorite in one vote.</summary>
[Authored]
public sealed class EventVoteChrSelectScriptableObject
{
    public EventVoteChrSelectSheetData?[] sheetList = [];

    public void Add(EventVoteChrSelectSheetData sheet) => sheetList = Added(sheetList, sheet);

    public void Clear() => sheetList = [null];

    /// <summary>An empty last slot is filled before the array grows.</summary>
    internal static T?[] Added<T>(T?[] slots, T element) where T : class =>
        slots is [.. var filled, null] ? [.. filled, element] : [.. slots, element];
}
