using System.Diagnostics;
using System.Reflection;
using K7.Engine.Platform;
using K7.Game;

namespace K7.Play.Walking;

/// <summary>A script that is played on a fresh game, and that passes or fails.</summary>
/// <param name="Name">"subject/file" for those in the folder of walks.</param>
public sealed record Walk(string Name, string Steps)
{
    private const string Ending = ".walk";

    /// <summary>So long may a game offer nothing to touch.</summary>
    public const double LongestBlock = 10;

    public static string Folder { get; } =
        typeof(Walk).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "Walks").Value!;

    public string Subject => Name.Split('/')[0];

    /// <summary>Whether it plays through whole days, which in a window would take longer than all other walks together.</summary>
    public bool IsLong => Steps.Contains("\nlive ");

    /// <summary>The walks of these subjects or names; all of them when none is named.</summary>
    public static List<Walk> Named(params string[] names) =>
    [
        .. from file in Directory.EnumerateFiles(Folder, $"*{Ending}", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
           let walk = new Walk(Path.GetRelativePath(Folder, file)[..^Ending.Length].Replace('\\', '/'), File.ReadAllText(file))
           where names is [] || names.Contains(walk.Subject) || names.Contains(walk.Name)
           select walk,
    ];

    /// <inheritdoc cref="Session.Measure"/>
    public Action<Driver>? Measure { get; init; }

    /// <param name="mustEndFree">Whether the game has to take input again after the last step.</param>
    public Outcome Play(GamePlatform platform, Album? album = null, bool mustEndFree = true, params string[] settings)
    {
        var clock = Stopwatch.StartNew();
        using var session = new Session(platform, settings) { Measure = Measure };
        var script = new Script(session, album);
        string? failure = null;
        try
        {
            script.Run(Steps, Name);
            if (mustEndFree)
                session.Driver.WaitUntil(Sight.IsFree, "input to come free at the end", LongestBlock);
        }
        catch (Exception problem)
        {
            failure = string.Join('\n', [.. script.Places, Explain(problem, session)]);
            album?.Add("failure", session.Driver.Capture());
        }
        return new Outcome(Name, failure, clock.Elapsed.TotalSeconds, [.. session.Screens]);
    }

    /// <summary>What went wrong, what was on the screen, and the last things that were logged.</summary>
    public static string Explain(Exception problem, Session session) => string.Join('\n',
    [
        problem switch
        {
            TimeoutException or FormatException { TargetSite.Module.Name: "K7.Play.dll" } => problem.Message,
            WalkFailure => $"{problem.Message}\n{Sight.Describe()}",
            _ => $"{problem}\n{Sight.Describe()}",
        },
        .. session.Said.TakeLast(6).Select(line => $"logged: {line}"),
    ]);

    /// <param name="Failure">Nothing when the walk passed.</param>
    public sealed record Outcome(string Name, string? Failure, double Seconds, AppScreen.ScreenType[] Screens)
    {
        public override string ToString() =>
            Failure is null ? $"passed {Name} ({Seconds:0.0} s)" : $"FAILED {Name}\n    {Failure.ReplaceLineEndings("\n    ")}";
    }
}
