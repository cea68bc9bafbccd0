using System.Diagnostics;
using K7.Engine.Platform;
using K7.Play.Walking;

namespace K7.Bench;

/// <summary>
/// Plays the steps of a walk in the window, and times the frames of what shows then, without a frame cap. The goal: 60 a second.
/// </summary>
internal static class Frames
{
    private const int Count = 300;

    private static readonly string[] Usual =
    [
        "title; play 7", "home", "stories", "tryouts", "view main_001_001; read to *third*", "show StagingSequence; play 4",
        "show StagingParade",
    ];

    public static void Run(string[] scripts)
    {
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        foreach (var steps in scripts is [] ? Usual : scripts)
        {
            using var session = new Session(platform);
            new Script(session).Run(steps, "steps");
            platform.TargetFrameRate = 0;
            var times = new double[Count];
            var work = WorkSoFar();
            for (var i = 0; i < Count; i++)
            {
                var start = Stopwatch.GetTimestamp();
                session.Driver.Game.Frame(1 / 60.0);
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
            work = WorkSoFar() - work;
            Array.Sort(times);
            Console.WriteLine($"middle ms: {times[Count / 2],5:F1}, slow ms: {times[Count * 99 / 100],5:F1}, "
                + $"work ms: {work.TotalMilliseconds / Count,5:F1}  {steps}");
        }
    }

    /// <summary>Of all threads together. Other programs hardly change it, so it also compares on a busy machine.</summary>
    private static TimeSpan WorkSoFar() => Process.GetCurrentProcess().TotalProcessorTime;
}
