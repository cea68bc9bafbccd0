using System.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;
using K7.Play;

namespace K7.Bench;

/// <summary>
/// Flicks a list of 5,000 lines from end to end in the running game, and by turns one of 50 lines to and fro, so that both
/// meet the same load of the machine. The goal: a frame costs no more with the long one, and nothing is allocated.
/// </summary>
internal static class List
{
    private const string Tag = "Bench";
    private const string Template = "Prefab/UI/Dialog/DialogContL_Scroll_V.prefab";
    private const string LineTemplate = "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab";

    /// <summary>A flick of forty lines, and the frames until the next one.</summary>
    private const float Momentum = 900;
    private const int FramesPerFlick = 15;

    public static void Run()
    {
        using var fresh = new FreshGame();
        using (var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" }))
        using (var driver = new Driver(fresh.Settings, platform))
        {
            driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
            platform.TargetFrameRate = 0;
            AppResourceManager.Download(Template, Tag);
            AppResourceManager.Download(LineTemplate, Tag);
            driver.WaitUntil(() => !AppResourceManager.IsDownload, "the templates");

            Measured few = new(driver, 50), many = new(driver, 5000);
            for (var down = true; !many.IsAtEnd; down = !down)
            {
                few.Flick(driver, down);
                many.Flick(driver, true);
            }
            few.Print();
            many.Print();
        }
    }

    private sealed class Measured
    {
        private readonly List<double> _times = new(10_000);
        private readonly SceneObject _object;
        private readonly UIScrollViewCamera _list;
        private readonly int _count;
        private long _allocated;

        public Measured(Driver driver, int count)
        {
            _count = count;
            _object = AppUIManager.CreateInstance(Template, App.UI.Main, Tag);
            _list = _object.GetComponentInChildren<UIScrollViewCamera>()!;
            _list.OnStart(LineTemplate, count, Tag, Fill, null);
            driver.Play(0.1);
            // There and back: every item has been seen once.
            Push(-Momentum * 2);
            driver.Play(1);
            _list.Refresh(true);
            _object.SetActive(false);
        }

        public bool IsAtEnd => _list.Camera_B <= _list.GetAllBounds().Min.Y + 1;

        public void Flick(Driver driver, bool down)
        {
            _object.SetActive(true);
            driver.Game.Frame(1 / 60.0);
            Push(down ? -Momentum : Momentum);
            for (var frame = 0; frame < FramesPerFlick; frame++)
            {
                var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
                driver.Game.Frame(1 / 60.0);
                _allocated += GC.GetAllocatedBytesForCurrentThread() - before;
                _times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            _object.SetActive(false);
        }

        public void Print()
        {
            _times.Sort();
            Console.WriteLine($"{_count,5} lines: {_times[_times.Count / 2]:0.00} ms a frame, {_allocated} bytes allocated in " +
                $"{_times.Count} frames");
        }

        private void Push(float momentum) => _list.GetComponent<UIDraggableCamera>()!.currentMomentum = new(0, momentum);

        private static void Fill(int index, SceneObject line) =>
            line.GetComponent<Sprite>()!.SpriteName = index % 2 == 0 ? "Plate02" : "Plate02_02";
    }
}
