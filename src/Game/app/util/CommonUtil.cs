namespace K7.Game;

/// <summary>Small questions to lists and optional numbers.</summary>
public static class CommonUtil
{
    public static void For<T>(IEnumerable<T> list, Action<T> action)
    {
        foreach (var item in list)
            action(item);
    }

    /// <summary>Any element, each as likely. The list must not be empty.</summary>
    public static T GetRandom<T>(IReadOnlyList<T> list) => list[AppRandom.Shared.Next(list.Count)];

    public static int GetValue(int? value) => value ?? 0;

    /// <summary>The largest element, but never below 0.</summary>
    public static int GetMax(List<int> list) => Math.Max(0, list.DefaultIfEmpty().Max());
}
