using System.Diagnostics;
using K7.Engine.Platform;
using K7.Game;
using K7.Play;
using K7.Play.Walking;

namespace K7.Bench;

/// <summary>
/// Plays through the game in the window, without a frame cap, and prints a row for each screen. A first round fills the cache;
/// then come two that are timed, and so with the events and some walks. Whatever else the machine does only adds time, so the
/// better of the two counts. Frames are told in yardsticks, the direct frame of <see cref="Grid"/>. The goals: middle 2, slow 3,
/// change 50 ms, 600 MB, growth 1.05.
/// </summary>
internal static class Screens
{
    private const double Megabyte = 1 << 20;

    private static readonly (string Round, int Day, string Preparations)[] Events =
    [
        ("etude-round", 2, "points 301 2700, showing 301 1"),
        ("vote-round", 5, "points 401 1, give VotePoint 1000"),
        ("outing-round", 9, "company 701, points 701 1, showing 701 1"),
        ("anniversary-round", 13, "points 801 1, give TrackPoint 30000"),
    ];

    /// <summary>For the screens that no round passes. A walk begins with an empty cache, so these also download.</summary>
    private static readonly string[] Walks =
    [
        "title/menu", "title/prologue", "rewards/login-calendar", "rewards/rookie", "members/line-up", "members/act-units",
        "growth/bloom", "growth/training", "growth/farewell", "event-pages/camp", "event-pages/petit", "menu/options",
        "collections/credits", "rewards/friends",
    ];

    /// <param name="only">Walks, or another round than the usual one, from the home screen back to it.</param>
    public static void Run(string[] only)
    {
        var rows = new SortedDictionary<string, Row>(StringComparer.Ordinal);
        using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
        var walks = Walk.Named(only is [] ? Walks : only);
        var growth = only is [] ? PlayRounds(platform, "round", Events, Measure)
            : walks is [] ? PlayRounds(platform, only[0], [], Measure)
            : 1;
        foreach (var walk in walks)
            foreach (var play in (Walk[])[walk with { Measure = Measure(0) }, walk with { Measure = Measure(1) }])
            {
                // Each is a game of its own, and doesn't answer for what the one before has left.
                Memory();
                if (play.Play(platform) is { Failure: not null } outcome)
                    throw new WalkFailure(outcome.ToString());
            }

        var largest = Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte;
        // It comes last, so that its window library's memory isn't counted.
        platform.Dispose();
        var yardstick = Math.Min(Grid.Direct(), Grid.Direct());
        Console.WriteLine($"yardstick ms: {yardstick:F2}");
        Console.WriteLine($"{"",-32}frames  middle    slow  change ms  frames that allocate      MB");
        foreach (var (screen, row) in rows)
            Console.WriteLine(
                $"{screen,-32}{row.Frames,6}{row.Within(0.5) / yardstick,8:F2}{row.Within(0.99) / yardstick,8:F2}"
                + $"{row.Change,11:F0}{row.Allocating,10}{row.Bytes / Megabyte,20:F0}");
        Console.WriteLine($"middle: {rows.Values.Max(row => row.Within(0.5)) / yardstick:F2}, "
            + $"slow: {rows.Values.Max(row => row.Within(0.99)) / yardstick:F2}, "
            + $"change ms: {rows.Values.Max(row => row.Change):F0}, MB: {largest:F0}, growth: {growth:F2}");

        Action<Driver> Measure(int pass) => driver =>
        {
            // Every start of the game sets the player's frame rate again; a frame that has waited for it tells nothing.
            if (platform.TargetFrameRate == 0)
                Note(rows, driver, pass);
            platform.TargetFrameRate = 0;
        };
    }

    /// <returns>The memory after the last round over that after the first.</returns>
    private static double PlayRounds(
        GamePlatform platform, string round, (string Round, int Day, string Preparations)[] events,
        Func<int, Action<Driver>> measure)
    {
        using var session = new Session(platform);
        var script = new Script(session);
        script.Run($"old-hand; {round}", "first round");
        var afterFirst = Memory();
        Time(round, "");
        var growth = Memory() / afterFirst;
        foreach (var (name, day, preparations) in events)
        {
            var arrival = $"player {preparations}; restart; home";
            script.Run($"day {day}; {arrival}; {name}", name);
            Time(name, arrival);
        }
        return growth;

        void Time(string timed, string arrival)
        {
            for (var pass = 0; pass < Row.Passes; pass++)
            {
                script.Run(arrival, "arrival");
                session.Measure = measure(pass);
                script.Run(timed, "timed round");
                session.Measure = null;
            }
        }
    }

    /// <summary>A change belongs to the screen that it leads to.</summary>
    private static void Note(SortedDictionary<string, Row> rows, Driver driver, int pass)
    {
        var screen = AppSceneManager.NextScreen.ToString();
        var row = rows.TryGetValue(screen, out var known) ? known : rows[screen] = new();
        var milliseconds = driver.FrameCost.Time.TotalMilliseconds;
        row.Bytes = Math.Max(row.Bytes, Environment.WorkingSet);
        if (AppSceneManager.IsChanging || row.WasChanging)
        {
            row.Changes[pass] = Math.Max(row.Changes[pass], milliseconds);
        }
        else
        {
            row.Times[pass].Add(milliseconds);
            row.Allocating += driver.FrameCost.Bytes > 0 ? 1 : 0;
        }
        row.WasChanging = AppSceneManager.IsChanging;
    }

    private static double Memory()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        return Environment.WorkingSet;
    }

    private sealed class Row
    {
        public const int Passes = 2;

        public readonly List<double>[] Times = [[], []];
        public readonly double[] Changes = new double[Passes];
        public int Allocating;
        public long Bytes;
        public bool WasChanging;

        public int Frames => Times.Sum(pass => pass.Count);

        public double Change => Changes.Where(change => change > 0).DefaultIfEmpty().Min();

        /// <summary>The time within which such a share of a pass's frames is done.</summary>
        public double Within(double share) => Times.Where(pass => pass.Count > 0)
            .Select(pass => pass.Order().ElementAt((int)(pass.Count * share))).DefaultIfEmpty().Min();
    }
}
