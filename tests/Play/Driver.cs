using System.Diagnostics;
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play;

/// <summary>
/// Plays the game as a player would, only quicker: taps what is in <see cref="Sight"/>, types, waits, and looks. Scripts and
/// end-to-end tests use it, in a window or without one. All its seconds are the game's: they pass as fast as frames can be
/// stepped and stand still while the game waits for a file or the server, so a busy machine changes nothing.
/// </summary>
public sealed class Driver : IDisposable
{
    public const double FrameSeconds = 1 / 30.0;

    private const int FramesPerDrawing = 30;

    /// <summary>How long a player lets things move before a tap. A staging never comes to rest.</summary>
    private const double SettleSeconds = 2;

    /// <summary>Work beside the frames that takes longer is slow on purpose, or hangs: the game gets a look at it.</summary>
    private static readonly TimeSpan Glance = TimeSpan.FromSeconds(0.1);

    private static readonly TimeSpan LongestWork = TimeSpan.FromMinutes(3);

    private readonly GamePlatform _platform;
    private readonly Stopwatch _working = new();
    private long _frames;
    private (Vector2 Point, double At) _tapped = (default, double.NegativeInfinity);
    private long _allocated;

    public Driver(GameSettings settings, GamePlatform platform)
    {
        _platform = platform;
        _platform.TargetFrameRate = 0;
        Game = new GameRun(settings, platform);
        Game.Start();
    }

    public GameRun Game { get; }

    /// <summary>The seconds that were played so far.</summary>
    public double Seconds { get; private set; }

    /// <summary>
    /// Whether frames go on while the game waits, with no time passing in them, so that a slow server can be watched. Without
    /// it every frame finds done what the one before has begun.
    /// </summary>
    public bool IsImpatient { get; set; } = true;

    /// <summary>Whether only one frame in thirty is drawn, and those that are saved: drawing is most of the work.</summary>
    public bool Skims { get; set; }

    /// <summary>The seconds of a frame. Longer ones get through hours of play.</summary>
    public double Stride { get; set; } = FrameSeconds;

    /// <summary>What the game itself spent on the last frame, without the looking and waiting around it.</summary>
    public (TimeSpan Time, long Bytes) FrameCost { get; private set; }

    /// <summary>Raised after every frame, with its seconds.</summary>
    public event Action<double>? Stepped;

    /// <summary>Whether the game has yet to take a touch or a key.</summary>
    public bool HasPendingInput => Input.HasPending;

    private InputState Input => _platform.Input;

    /// <summary>Lets the game go on for some seconds.</summary>
    public void Play(double seconds)
    {
        for (var end = Seconds + seconds - 1e-6; Seconds < end;)
            Frame();
    }

    /// <summary>The same, and tells how many bytes the game took from the memory. A screen at rest takes none.</summary>
    public long Allocations(double seconds)
    {
        var before = _allocated;
        Play(seconds);
        return _allocated - before;
    }

    /// <summary>Does something between two frames of a wait, whose patience doesn't run out meanwhile.</summary>
    public void Aside(Action action)
    {
        var before = Seconds;
        action();
        Seconds = before;
    }

    /// <summary>Goes on until the condition holds.</summary>
    public void WaitUntil(Func<bool> condition, string what, double seconds = 20)
    {
        if (!PlayUntil(condition, seconds))
            throw new TimeoutException($"Waited {seconds} s for {what}.\n{Sight.Describe()}");
    }

    /// <summary>Goes on until the condition holds or the time is up, and tells which it was.</summary>
    public bool PlayUntil(Func<bool> condition, double seconds)
    {
        for (var end = Seconds + seconds; !condition(); Frame())
            if (Seconds > end)
                return false;
        return true;
    }

    /// <summary>Waits for an object or a text to be seen.</summary>
    public SceneObject WaitFor(string what, double seconds = 20)
    {
        SceneObject? found = null;
        WaitUntil(() => (found = Sight.Find(what)) is not null, $"\"{what}\"", seconds);
        return found!;
    }

    public void WaitForScreen(AppScreen.ScreenType screen, double seconds = 30)
    {
        WaitUntil(() => AppSceneManager.CurrentScreen == screen, screen.ToString(), seconds);
        WaitUntil(() => !AppLoading.IsOn && AppFade.IsDone, $"{screen} to show", seconds);
        Settle();
    }

    /// <summary>Waits until nothing moves, loads or blocks the screen any more. Loops may go on.</summary>
    public void Rest(double seconds = 20) => WaitUntil(AtRest(), "things to come to rest", seconds);

    /// <summary>Gives things a moment to come to rest.</summary>
    public void Settle() => PlayUntil(AtRest(), SettleSeconds);

    /// <summary>Waits until a finger reaches the thing and the screen has settled, and tells where.</summary>
    public Vector2 Reach(string what, bool settle = true, double seconds = 20)
    {
        SceneObject? found = null;
        if (settle)
        {
            Reach(what, settle: false, seconds);
            Settle();
        }
        WaitUntil(() => (found = Sight.FindTouchable(what)) is not null, $"a way to touch \"{what}\"", seconds);
        if (settle)
            TakeTime(Sight.PointOn(found!)!.Value);
        return Sight.PointOn(found!)!.Value;
    }

    /// <summary>Taps the thing as soon as it can be touched.</summary>
    public void Tap(string what) => Tap(Reach(what));

    /// <summary>Taps where the thing is, even if it is covered or takes no touches.</summary>
    public void Poke(string what) => Tap(Sight.MiddleOf(WaitFor(what)));

    /// <summary>A player who wants something else at the same place reads it first.</summary>
    private void TakeTime(Vector2 point)
    {
        const double reading = 1.3;
        if (Vector2.Distance(point, _tapped.Point) < 11 && Seconds - _tapped.At is >= 0 and < reading and var since)
            Play(reading - since + FrameSeconds);
    }

    /// <summary>Taps points of the screen, counted from its bottom left corner, all within one frame.</summary>
    public void Tap(params ReadOnlySpan<Vector2> points)
    {
        foreach (var point in points)
        {
            Input.Click(InWindow(point));
            _tapped = (point, Seconds);
        }
        TakeInput();
    }

    /// <summary>Drags from the thing by so many units of the screen, y up.</summary>
    public void Drag(string what, Vector2 by, int frames = 8) => Drag(Reach(what), by, frames);

    public void Drag(Vector2 from, Vector2 by, int frames)
    {
        Input.MovePointer(InWindow(from));
        Input.PressPointer();
        Play(FrameSeconds);
        for (var i = 1; i <= frames; i++)
        {
            Input.MovePointer(InWindow(from + by * i / frames));
            Play(FrameSeconds);
        }
        Input.ReleasePointer();
        Play(FrameSeconds);
    }

    /// <summary>Turns the wheel over a point, positive away from the player.</summary>
    public void Wheel(Vector2 point, float notches)
    {
        Input.MovePointer(InWindow(point));
        Input.TurnWheel(notches);
        TakeInput();
    }

    public void Type(string text)
    {
        Input.Type(text);
        TakeInput();
    }

    public void Press(Key key)
    {
        Input.TapKey(key);
        TakeInput();
    }

    public void Save(string path) => Capture().SavePng(path);

    public PixelImage Capture()
    {
        if (Skims)
            Game.Show();
        var pixels = _platform.Capture(out var width, out var height);
        return new PixelImage(width, height, pixels);
    }

    /// <inheritdoc cref="Sight.Find"/>
    public static SceneObject? Find(string what) => Sight.Find(what);

    /// <inheritdoc cref="Sight.Texts"/>
    public static IEnumerable<string> Texts() => Sight.Texts();

    public void Dispose() => Game.Dispose();

    private void TakeInput()
    {
        while (Input.HasPending)
            Frame();
        Frame();
    }

    private void Frame()
    {
        var isDone = Background.Wait(IsImpatient ? Glance : LongestWork);
        if (isDone)
            _working.Reset();
        else if (!IsImpatient || _working.Elapsed > LongestWork)
            throw new TimeoutException($"Work beside the frames doesn't end.\n{Sight.Describe()}");
        else
            _working.Start();
        if (Skims || !IsImpatient)
            _platform.Pictures.ServeAll();
        var seconds = isDone ? Stride : 0;
        var (start, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Game.Frame(seconds, isShown: !Skims || ++_frames % FramesPerDrawing == 0);
        FrameCost = (Stopwatch.GetElapsedTime(start), GC.GetAllocatedBytesForCurrentThread() - bytes);
        _allocated += FrameCost.Bytes;
        Seconds += seconds;
        Stepped?.Invoke(seconds);
    }

    /// <summary>A condition that holds once things have been still for some frames.</summary>
    private Func<bool> AtRest()
    {
        var moved = Seconds;
        return () => Seconds - (moved = IsStill() ? moved : Seconds) > 2.5 * Stride;
    }

    private static bool IsStill()
    {
        // The error dialogs stand above all that blocks touches.
        var isAsked = DialogNetworkError.IsActive || DialogResourceError.IsActive;
        if (!isAsked && (AppUICollider.IsOn || AppScreenCollider.IsOn || AppConnecting.IsOn) || !AppFade.IsDone)
            return false;
        if (World.Current.Root.GetComponentsInChildren<PageView>().Exists(page => page.IsLoading))
            return false;
        foreach (var animator in World.Current.Root.GetComponentsInChildren<Animator>())
            if (animator.IsRunning && !animator.Loops && animator.Weight > 0 && animator.NormalizedTime < 1)
                return false;
        return true;
    }

    private static Vector2 InWindow(Vector2 point) => Stage.Current.Screen.ToWindow(point);
}
