using System.Collections.Concurrent;
using System.Diagnostics;
using K7.Engine.Scene;

namespace K7.Engine.Diagnostics;

/// <summary>The program's one way to speak to its developer: lines on the console's error stream.</summary>
public static class Log
{
    private static readonly PerGame<Action<string>> OwnWriter = new(() => Console.Error.WriteLine);
    private static readonly PerGame<ConcurrentDictionary<string, bool>> MissingLines = new(() => new());

    /// <summary>Where lines go; tests may listen here.</summary>
    public static Action<string> Writer { get => OwnWriter.Value; set => OwnWriter.Value = value; }

    /// <summary>
    /// Everything that code or content named and that was not there, since the start or the last <see cref="Forget"/>.
    /// </summary>
    public static ICollection<string> MissingThings => MissingLines.Value.Keys;

    /// <summary>What went as it should. It is for the system's log and a debugger, and no player's terminal shows it.</summary>
    public static void Info(string text) => Trace.WriteLine(text);

    public static void Warning(string text) => Writer($"warning: {text}");

    /// <summary>Something that code names and content lacks. It is said once, and the game goes on without it.</summary>
    public static void Missing(string kind, string path)
    {
        var line = $"missing {kind}: {path}";
        if (MissingLines.Value.TryAdd(line, true))
            Writer(line);
    }

    public static void Forget() => MissingLines.Value.Clear();
}
