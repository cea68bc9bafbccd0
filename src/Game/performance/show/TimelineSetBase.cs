using System.Collections;

namespace K7.Game;

/// <summary>A show's files of one kind on their way to the player of timelines.</summary>
/// <param name="m_data">Nothing when the show has none of that kind.</param>
/// <param name="set">Hands one file over, and takes as many frames as that needs.</param>
public sealed class TimelineSetBase(PerformanceDownloadScriptableData[]? m_data, Func<string, IEnumerator> set)
{
    /// <summary>For files that are handed over at once.</summary>
    public TimelineSetBase(PerformanceDownloadScriptableData[]? data, Action<string> add) : this(data, path => AtOnce(add, path))
    {
    }

    public static string getPrefabPath(string path) => path.Contains(".prefab") ? path : path + ".prefab";

    public IEnumerator Setting()
    {
        foreach (var entry in m_data ?? [])
            yield return set(entry.resourcePath);
        yield return null;
    }

    private static IEnumerator AtOnce(Action<string> add, string path)
    {
        add(path);
        yield break;
    }
}
