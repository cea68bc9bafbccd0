using System.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;
using K7.Play;
using K7.Server;
using K7.Server.Tests;

namespace K7.Bench;

/// <summary>
/// Flicks a list of 5,000 lines from end to end in the running game, and one of 50 lines to and fro for as long. The goal: a
/// frame costs no more with the long one, and nothing is allocated once the items are made.
/// </summary>
internal static class List
{
    private const string Tag = "Bench";
    private const string Template = "Prefab/UI/Dialog/DialogContL_Scroll_V.prefab";
    private const string LineTemplate = "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab";
    private const int LongCount = 5000, ShortCount = 50;

    /// <summary>A flick of forty lines, after which the short list turns round, and the frames until the next one.</summary>
    private const float Momentum = 900, Way = 4900;
    private const int FramesPerFlick = 15;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("k7-bench-");
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        var server = GameServer.Start(new ServerSettings
        {
            ContentFolder = content, DataFolder = Path.Combine(folder.FullName, "server"), World = SmallWorld.Make(), Log = _ => { },
        });
        GameSettings.Current = new GameSettings
        {
            DataFolder = folder.FullName, CacheFolder = folder.FullName, ContentFolder = content, ServerUrl = server.Address,
        };
        using (var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" }))
        using (var driver = new Driver(GameSettings.Current, platform))
        {
            driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
            platform.TargetFrameRate = 0;
            AppResourceManager.Download(Template, Tag);
            AppResourceManager.Download(LineTemplate, Tag);
            driver.WaitUntil(() => !AppResourceManager.IsDownload, "the templates");
            // The first round is there to warm up, and to count the frames from end to end.
            var frames = Flick(driver, LongCount, null, out _);
            var times = new double[frames];
            foreach (var count in new[] { ShortCount, LongCount, ShortCount, LongCount })
            {
                Flick(driver, count, times, out var allocated);
                Array.Sort(times);
                Console.WriteLine($"{count,5} lines: {times[frames / 2]:0.00} ms a frame, {allocated} bytes allocated in {frames} frames");
            }
        }
        server.DisposeAsync().AsTask().Wait();
        folder.Delete(recursive: true);
    }

    /// <param name="times">Receives the milliseconds of as many frames; without it the list goes to its end once.</param>
    private static int Flick(Driver driver, int count, double[]? times, out long allocated)
    {
        var list = AppUIManager.CreateInstance(Template, App.UI.Main, Tag).GetComponentInChildren<UIScrollViewCamera>()!;
        var drag = list.GetComponent<UIDraggableCamera>()!;
        list.OnStart(LineTemplate, count, Tag, Fill, null);
        driver.Play(0.1);
        drag.currentMomentum = new(0, -10);
        driver.Play(1);
        list.Refresh(true);

        var (end, start) = (list.GetAllBounds().Min.Y + 1, list.Camera_T);
        var down = true;
        var before = GC.GetAllocatedBytesForCurrentThread();
        var frame = 0;
        for (; times is null ? list.Camera_B > end : frame < times.Length; frame++)
        {
            var began = Stopwatch.GetTimestamp();
            if (frame % FramesPerFlick == 0)
            {
                down = down ? times is null || list.Camera_B - Way > end : list.Camera_T + Way > start;
                drag.currentMomentum = new(0, down ? -Momentum : Momentum);
            }
            driver.Game.Frame(1 / 60.0);
            if (times is not null)
                times[frame] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        AppTagManager.ReleaseTags(Tag);
        driver.Play(0.1);
        return frame;
    }

    private static void Fill(int index, SceneObject line) =>
        line.GetComponent<Sprite>()!.SpriteName = index % 2 == 0 ? "Plate02" : "Plate02_02";
}
