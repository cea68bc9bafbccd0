using System.Diagnostics;
using System.Text.Json;
using K7.Engine.Platform;

namespace K7.Play.Walking;

/// <summary>
/// Plays many walks side by side, each on a thread and in a game of its own. A window has to stay alone in its process, so on a
/// tour each subject gets a process, in which its walks follow each other in the order of their names.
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
        // The long ones go first, so that none is left alone at the end.
        foreach (var subject in walks.GroupBy(walk => pictures is null || walk.IsLong ? walk.Name : walk.Subject)
            .OrderByDescending(all => (all.Any(walk => walk.IsLong), all.Sum(walk => walk.Steps.Length))))
        {
            if (pictures is null || subject.First() is { IsLong: true })
            {
                outcomes.Add(subject.Key, Play(subject.First()));
                continue;
            }
            var awaited = subject.ToDictionary(walk => walk.Name, _ => new TaskCompletionSource<Walk.Outcome>());
            _ = PlayApart(awaited, pictures);
            foreach (var (name, outcome) in awaited)
                outcomes.Add(name, outcome.Task);
        }
        return outcomes;
    }

    /// <summary>Plays on a thread of its own, as soon as there is a place.</summary>
    public static async Task<T> Beside<T>(Func<T> play)
    {
        await Places.WaitAsync();
        try
        {
            return await Task.Factory.StartNew(play, TaskCreationOptions.LongRunning).WaitAsync(LongestSilence);
        }
        finally
        {
            Places.Release();
        }
    }

    /// <summary>The other side: tours the walks of one subject and tells each outcome in a line.</summary>
    public static void PlayHere(string pictures, string[] names)
    {
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        var walks = Walk.Named(names);
        var album = new Album(pictures, walks[0].Subject);
        foreach (var walk in walks)
        {
            album.Begin(walk);
            var outcome = walk.Play(platform, album);
            if (walk == walks[^1])
                album.SaveSheets();
            Console.WriteLine(OutcomeMark + JsonSerializer.Serialize(outcome));
        }
    }

    private static async Task<Walk.Outcome> Play(Walk walk)
    {
        try
        {
            return await Beside(() =>
            {
                using var platform = GamePlatform.Headless();
                return walk.Play(platform);
            });
        }
        catch (Exception problem)
        {
            return new Walk.Outcome(walk.Name, problem.ToString(), 0, []);
        }
    }

    private static async Task PlayApart(Dictionary<string, TaskCompletionSource<Walk.Outcome>> awaited, string pictures)
    {
        await Places.WaitAsync();
        var last = "";
        try
        {
            var start = new ProcessStartInfo("dotnet", [typeof(Walkers).Assembly.Location, Verb, pictures, .. awaited.Keys])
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
