/*
 * Downloads all templates up front, so that fetching them doesn't count, then measures each one
 * and prints the slowest with their three parts. Measure releases its tag after every round, and
 * Median picks one whole round by its total. An empty frame is timed the same way, as a base for
 * reading the others.
 */
using System.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Game;
using K7.Play;

namespace K7.Bench;

/// <summary>
/// How long each template takes from the file on the player's disk to its first frame on the screen, in the running game. In a
/// window where there is a display, else without one. The goal is one frame of 60 a second for the heaviest.
/// </summary>
internal static class Load
{
    private const string Tag = "Bench";
    private const int Rounds = 15;
    private const int Shown = 8;

    public static void Run()
    {
        using var fresh = new FreshGame();
        using (var platform = Open())
        using (var driver = new Driver(fresh.Settings, platform))
        {
            driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
            // Without a cap no frame waits for its turn, which would hide what it costs.
            platform.TargetFrameRate = 0;
            string[] templates = [.. AppResourceManager.AssetManager!.Assets.Keys.Where(path => path.EndsWith(".prefab"))];
            foreach (var path in templates)
                AppResourceManager.Download(path, Tag);
            driver.WaitUntil(() => !AppResourceManager.IsDownload, "all templates");

            var times = templates.Select(path => (Path: path, Time: Median(() => Measure(driver, path))))
                .OrderByDescending(row => row.Time.Total).ToArray();
            // The draw part of each row includes the work of such a frame, so this is the least it
            // can be expected to show.
            var idle = Median(() => MeasureFrame(driver)).Total;
            Console.WriteLine($"{templates.Length} templates; load, copy and first frame, in milliseconds. A frame without any " +
                $"takes {idle:0.0}.");
            foreach (var (path, time) in times.Take(Shown))
                Console.WriteLine($"{time.Total,6:0.0} = {time.Load:0.0} + {time.Copy:0.0} + {time.Draw:0.0}  {path}");
        }
    }

    private static GamePlatform Open()
    {
        try
        {
            return GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        }
        catch (PlatformException)
        {
            Console.WriteLine("There is no display: what the graphics card would do is missing.");
            return GamePlatform.Headless();
        }
    }

    /// <summary>
    /// The clock is read three times from one start and the parts are the differences: readings of
    /// 4, 7 and 12 ms give 4, 3 and 5. The path must have been downloaded already.
    /// </summary>
    private static Times Measure(Driver driver, string path)
    {
        var start = Stopwatch.GetTimestamp();
        // The result isn't kept. The call is here so that loading is timed apart from the copying
        // that CreateInstance does next.
        AppResourceManager.Load<SceneObject>(path, Tag);
        var load = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        AppUIManager.CreateInstance(path, App.UI.Fore, Tag).SetActive(true);
        var copy = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        driver.Game.Frame(1 / 60.0);
        var total = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Cleaning up, and the frame after it, come once the last time is taken, so neither
        // counts.
        AppTagManager.ReleaseTags(Tag);
        driver.Game.Frame(1 / 60.0);
        return new Times(load, copy - load, total - copy);
    }

    private static Times MeasureFrame(Driver driver)
    {
        var start = Stopwatch.GetTimestamp();
        driver.Game.Frame(1 / 60.0);
        return new Times(0, 0, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    private static Times Median(Func<Times> measure)
    {
        // No warm-up round is dropped; one slow first round can't move the middle of 15. Sorting
        // whole rounds keeps the three parts from the same one, so they add up to the printed
        // total.
        var times = Enumerable.Range(0, Rounds).Select(_ => measure()).OrderBy(time => time.Total).ToArray();
        return times[Rounds / 2];
    }

    private readonly record struct Times(double Load, double Copy, double Draw)
    {
        public double Total => Load + Copy + Draw;
    }
}
