/*
 * Times Copy and Fetch through Median and prints each fetch as a multiple of the copying time.
 * Fetch starts its own server and headless game in a new temporary folder, so no round finds the
 * files of an earlier one. Step then runs frames until no download is left, at the pace that Run
 * asks for.
 */
using System.Diagnostics;
using K7.Api;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Game;
using K7.Server;
using K7.Server.World;

namespace K7.Bench;

/// <summary>
/// Compares fetching all files of the asset server over loopback, checked and in their places, with copying the same files from
/// folder to folder.
/// </summary>
internal static class Download
{
    private const int Rounds = 5;

    public static void Run()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        FileInfo[] files =
            [.. new DirectoryInfo(Path.Combine(content, "assets")).EnumerateFiles("*", SearchOption.AllDirectories)];
        Console.WriteLine($"{files.Length} files, {files.Sum(file => file.Length) / 1048576.0:0.0} MB");
        var copy = Median(() => Copy(files));
        Console.WriteLine($"copying them takes {copy:0} ms");
        foreach (var frames in new[] { 30, 60, 0 })
        {
            var time = Median(() => Fetch(content, frames));
            Console.WriteLine(
                $"fetching them at {(frames == 0 ? "any number of" : frames)} frames a second: {time:0} ms, x{time / copy:0.0}");
        }
    }

    private static double Copy(FileInfo[] files)
    {
        var folder = Directory.CreateTempSubdirectory("k7-bench-");
        var start = Stopwatch.GetTimestamp();
        // The index serves as the name because all files land in one folder, where equal names
        // from different subfolders would collide.
        for (var i = 0; i < files.Length; i++)
            files[i].CopyTo(Path.Combine(folder.FullName, $"{i}"));
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        folder.Delete(recursive: true);
        return time;
    }

    private static double Fetch(string content, int framesPerSecond)
    {
        var folder = Directory.CreateTempSubdirectory("k7-bench-");
        var server = GameServer.Start(new ServerSettings
        {
            ContentFolder = content,
            DataFolder = Path.Combine(folder.FullName, "server"),
            World = new GameWorld(new(), new()),
            Log = _ => { },
        });
        var settings = new GameSettings { DataFolder = folder.FullName, CacheFolder = folder.FullName, ContentFolder = content };
        GameSettings.Current = settings;
        using var platform = GamePlatform.Headless();
        using var game = new GameRun(settings, platform);
        var managers = new SceneObject("Resource");
        managers.AddComponent<AppTime>();
        managers.AddComponent<AppResourceManager>();
        managers.AddComponent<AppSaveDataManager>();
        // The reply goes straight to the reader, without a request. It carries the address of this
        // round's server, which therefore has to be running by now.
        managers.AddComponent<ApiCommManager>().DataStoreReader.Accept(enApiType.InfoConfig, new Api.Info.Config.Response.Root
        {
            status_code = 200,
            body = new() { base_url_resource = $"{server.Address}assets/" },
        }, null);

        var assets = AppResourceManager.AssetManager!;
        assets.DownloadManifest();
        // The manifest has to be there before the loop below goes through Assets. Waiting for it
        // stays outside the measured time.
        Step(0);
        var start = Stopwatch.GetTimestamp();
        foreach (var path in assets.Assets.Keys)
            AppResourceManager.Download(path, "Bench");
        Step(framesPerSecond);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Checked after the clock has stopped. A file that failed ends the benchmark, since the
        // time would otherwise look too good.
        if (!assets.Assets.Values.All(asset => asset.IsVerified))
            throw new InvalidOperationException("A file is missing.");
        // The server's data lies inside this folder, so the server stops before the folder goes.
        server.DisposeAsync().AsTask().Wait();
        folder.Delete(recursive: true);
        return time;
    }

    /// <summary>
    /// The sleep is a whole number of milliseconds, 33 for 30 frames and 16 for 60, and the frame's
    /// own work comes on top. With 0 the thread only yields. Game time advances by 0.001 a frame in
    /// either case.
    /// </summary>
    private static void Step(int framesPerSecond)
    {
        while (AppResourceManager.IsDownload)
        {
            World.Current.Frame(0.001);
            if (framesPerSecond > 0)
                Thread.Sleep(1000 / framesPerSecond);
            else
                Thread.Yield();
        }
    }

    private static double Median(Func<double> measure)
    {
        // Six runs, of which the first is the warm-up. Skip has to come before Order, or it would
        // drop the fastest run instead of the first.
        double[] times = [.. Enumerable.Range(0, Rounds + 1).Select(_ => measure()).Skip(1).Order()];
        return times[times.Length / 2];
    }
}
