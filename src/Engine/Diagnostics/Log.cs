using System.Collections.Concurrent;

namespace K7.Engine.Diagnostics;

/// <summary>The program's one way to speak to its developer: lines on the console's error stream.</summary>
public static class Log
{
    private static readonly ConcurrentDictionary<string, bool> _missing = new();

    /// <summary>Where lines go; tests may listen here.</summary>
    public static Action<string> Writer { get; set; } = Console.Error.WriteLine;

    /// <summary>
    /// Everything that code or content named and that was not there, since the start or the last <see cref="Forget"/>.
    /// </summary>
    public static ICollection<string> MissingThings => _missing.Keys;

    public static void Info(string text) => Writer(text);

    public static void Warning(string text) => Writer($"warning: {text}");

    /// <summary>Something that code names and content lacks. It is said once, and the game goes on without it.</summary>
    public static void Missing(string kind, string path)
    {
        var line = $"missing {kind}: {path}";
        if (_missing.TryAdd(line, true))
            Writer(line);
    }

    public static void Forget() => _missing.Clear();
}
