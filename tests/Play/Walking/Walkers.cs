using System.Diagnostics;
using System.Text.Json;
using K7.Engine.Platform;

namespace K7.Play.Walking;

/// <summary>
/// Plays many walks side by side. A process holds one game at a time, so each subject gets a process of its own, in which its
/// walks follow each other in the order of their names, whatever the machine.
/// </summary>
public static class Walkers
{
    /// <summary>The verb with which the program is asked to be such a process.</summary>
    public const string Verb = "walker";

    private const string OutcomeMark = "outcome: ";

    /// <summary>A walk that takes longer hangs within a frame, where no limit of its own can end it.</summary>
    private static readonly TimeSpan LongestSilence = TimeSpan.FromMinutes(20);

    private static readonly SemaphoreSlim Places = new(AtOnce);

    /// <summary>A game keeps about two processors busy: its frames, and its server and files.</summary>
    public static int AtOnce => Math.Max(1, Environment.ProcessorCount / 2);

    /// <summary>Begins all of them, and gives each one's outcome by its name.</summary>
    /// <param name="pictures">The folder for the pictures of a tour; nothing to play without a window.</param>
    public static Dictionary<string, Task<Walk.Outcome>> Begin(IEnumerable<Walk> walks, string? pictures = null)
    {
        var outcomes = new Dictionary<string, Task<Walk.Outcome>>();
        // The long ones go first, so that no process is left alone at the end.
        foreach (var subject in walks.GroupBy(walk => walk.Subject)
            .OrderByDescending(all => (all.Any(walk => walk.IsLong), all.Sum(walk => walk.Steps.Length))))
        {
            var awaited = subject.ToDictionary(walk => walk.Name, _ => new TaskCompletionSource<Walk.Outcome>());
            _ = PlayApart(awaited, subject.Any(walk => walk.IsLong) ? null : pictures);
            foreach (var (name, outcome) in awaited)
                outcomes.Add(name, outcome.Task);
        }
        return outcomes;
    }

    /// <summary>The other side: plays the walks of one subject and tells each outcome in a line.</summary>
    public static void PlayHere(string pictures, string[] names)
    {
        using var platform =
            pictures == "" ? GamePlatform.Headless() : GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        var walks = Walk.Named(names);
        var album = pictures == "" ? null : new Album(pictures, walks[0].Subject);
        foreach (var walk in walks)
        {
            album?.Begin(walk);
            var outcome = walk.Play(platform, album);
            if (walk == walks[^1])
                album?.SaveSheets();
            Console.WriteLine(OutcomeMark + JsonSerializer.Serialize(outcome));
        }
    }

    private static async Task PlayApart(Dictionary<string, TaskCompletionSource<Walk.Outcome>> awaited, string? pictures)
    {
        await Places.WaitAsync();
        var last = "";
        try
        {
            var start = new ProcessStartInfo("dotnet", [typeof(Walkers).Assembly.Location, Verb, pictures ?? "", .. awaited.Keys])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            };
            using var process = Process.Start(start)!;
            var errors = process.StandardError.ReadToEndAsync();
            using var patience = new CancellationTokenSource(LongestSilence);
            await using var ending = patience.Token.Register(process.Kill);
            while (await process.StandardOutput.ReadLineAsync() is { } line)
            {
                patience.CancelAfter(LongestSilence);
                if (!line.StartsWith(OutcomeMark, StringComparison.Ordinal))
                    Console.WriteLine(line);
                else if (JsonSerializer.Deserialize<Walk.Outcome>(line[OutcomeMark.Length..]) is { } outcome)
                    awaited[outcome.Name].SetResult(outcome);
            }
            last = await errors;
        }
        finally
        {
            Places.Release();
            foreach (var (name, outcome) in awaited)
                outcome.TrySetResult(new Walk.Outcome(name, $"The process ended before the walk did.\n{last}", 0, []));
        }
    }
}
