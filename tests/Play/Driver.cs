using System.Diagnostics;
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play;

/// <summary>
/// Plays the game as a player would, only quicker: taps what it sees by name or text, types, waits, and looks. Scripts and
/// end-to-end tests use it, in a window or without one.
/// </summary>
public sealed class Driver : IDisposable
{
    private const double FrameSeconds = 1 / 30.0;

    private readonly GamePlatform _platform;
    private readonly GameRun _game;

    public Driver(GameSettings settings, GamePlatform platform)
    {
        _platform = platform;
        _platform.TargetFrameRate = 0;
        _game = new GameRun(settings, platform);
        _game.Start();
    }

    public GameRun Game => _game;

    /// <summary>Lets the game go on for some seconds of its own time.</summary>
    public void Play(double seconds)
    {
        for (var played = 0.0; played < seconds; played += FrameSeconds)
            Frame();
    }

    /// <summary>Goes on until the condition holds. The limit is real time: what the game waits for may be outside it.</summary>
    public void WaitUntil(Func<bool> condition, string what, double seconds = 20)
    {
        var clock = Stopwatch.StartNew();
        while (!condition())
        {
            if (clock.Elapsed.TotalSeconds > seconds)
                throw new TimeoutException($"Waited {seconds} s for {what}. On the screen: {string.Join(" | ", Texts())}");
            Frame();
        }
    }

    /// <summary>Waits for an object or a text to be seen.</summary>
    public SceneObject WaitFor(string nameOrText, double seconds = 20)
    {
        SceneObject? found = null;
        WaitUntil(() => (found = Find(nameOrText)) is not null, $"\"{nameOrText}\"", seconds);
        return found!;
    }

    public void WaitForScreen(AppScreen.ScreenType screen, double seconds = 30)
    {
        WaitUntil(() => AppSceneManager.CurrentScreen == screen, screen.ToString(), seconds);
        Rest();
    }

    /// <summary>Waits until nothing moves, loads or blocks the screen any more. Loops may go on.</summary>
    public void Rest(double seconds = 20)
    {
        var still = 0;
        WaitUntil(() => (still = IsAtRest() ? still + 1 : 0) > 3, "things to come to rest", seconds);
    }

    /// <summary>Taps the middle of what has this name or text.</summary>
    public void Tap(string nameOrText)
    {
        var target = WaitFor(nameOrText);
        Rest();
        _platform.Input.Click(WindowPointOf(TouchableOf(target)));
        Frame();
        Frame();
        Frame();
    }

    public void Type(string text)
    {
        _platform.Input.Type(text);
        Frame();
    }

    public void Press(Key key)
    {
        _platform.Input.TapKey(key);
        Frame();
        Frame();
    }

    /// <summary>Drags from the middle of the object by so many units of the screen.</summary>
    public void Drag(string nameOrText, Vector2 by, int frames = 8)
    {
        var from = WindowPointOf(TouchableOf(WaitFor(nameOrText)));
        var input = _platform.Input;
        input.MovePointer(from);
        input.PressPointer();
        Frame();
        for (var i = 1; i <= frames; i++)
        {
            input.MovePointer(from + new Vector2(by.X, -by.Y) * Stage.Current.Screen.Scale * i / frames);
            Frame();
        }
        input.ReleasePointer();
        Frame();
    }

    public void Save(string path) => Capture().SavePng(path);

    public PixelImage Capture()
    {
        Frame();
        var pixels = _platform.Capture(out var width, out var height);
        return new PixelImage(width, height, pixels);
    }

    /// <summary>The first shown object of that name, or whose label says exactly that.</summary>
    public static SceneObject? Find(string nameOrText) => Find(World.Current.Root, nameOrText);

    /// <summary>All that can be read on the screen.</summary>
    public static IEnumerable<string> Texts() =>
        World.Current.Root.GetComponentsInChildren<Label>().Where(IsSeen).Select(label => label.Text.ReplaceLineEndings(" "));

    public void Dispose() => _game.Dispose();

    private void Frame()
    {
        // Replies and files come at the pace of the real world; the game's clock must not run away from them.
        var waits = AppConnecting.IsOn || AppResourceManager.IsDownload && !DialogResourceError.IsActive;
        if (waits)
            Thread.Sleep(1);
        _game.Frame(waits ? 0.002 : FrameSeconds);
    }

    private static bool IsAtRest()
    {
        // The error dialogs stand above all that blocks touches.
        var isAsked = DialogNetworkError.IsActive || DialogResourceError.IsActive;
        if (!isAsked && (AppUICollider.IsOn || AppScreenCollider.IsOn) || !AppFade.IsDone)
            return false;
        foreach (var animator in World.Current.Root.GetComponentsInChildren<Animator>())
            if (animator.IsRunning && !animator.Loops && animator.Weight > 0 && animator.NormalizedTime < 1)
                return false;
        return true;
    }

    private static SceneObject? Find(SceneObject at, string nameOrText)
    {
        if (!at.IsAlive || !at.ActiveInHierarchy)
            return null;
        if (at.Name == nameOrText || at.GetComponent<Label>() is { } label && label.Text == nameOrText && IsSeen(label))
            return at;
        foreach (var child in at.Children)
            if (Find(child, nameOrText) is { } found)
                return found;
        return null;
    }

    private static bool IsSeen(Label label) => label.Text != "" && label.IsRunning && label.Object.WorldAlpha > 0.5f;

    /// <summary>What takes the touch: the object itself, something in it, or the button that it is written on.</summary>
    private static SceneObject TouchableOf(SceneObject target) =>
        (target.GetComponentInChildren<BoxCollider>() ?? target.GetComponentInSelfOrParent<BoxCollider>())?.Object ?? target;

    private static Vector2 WindowPointOf(SceneObject target)
    {
        var camera = Stage.Current.CameraOf(target) ?? throw new InvalidOperationException($"No camera shows {target}.");
        var middle = target.ToWorld(target.GetComponent<BoxCollider>()?.Center ?? default);
        var point = camera.WorldToScreen(middle);
        return Stage.Current.Screen.ToWindow(new Vector2(point.X, point.Y));
    }
}
