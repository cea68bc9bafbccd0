using System.Diagnostics;
using K7.Engine.Assets;
using K7.Engine.Audio;
using K7.Engine.Graphics;
using K7.Engine.Input;
using K7.Engine.Platform;

namespace K7.Game;

/// <summary>
/// One run of the game on one platform, a window or none: it makes the world and the boot scene, and steps frames. Tests
/// step the same run by hand, in milliseconds.
/// </summary>
public sealed class GameRun : IDisposable
{
    /// <summary>The seconds that a screen may take to go out when the player closes the window.</summary>
    public const double LongestLeaving = 2;

    /// <summary>
    /// No frame takes so many seconds: the computer has slept, and what was playing goes on where it stood.
    /// </summary>
    private const double ShortestSleep = 10;

    private static readonly PerGame<GameRun?> s_current = new();

    private readonly World _world;
    private readonly Stage _stage;
    private readonly InputRouter _input;
    private readonly Action _draw;
    private readonly HashSet<string> _failures = [];
    private long _frameStart;
    private bool _isPaused;
    private bool _isOver;

    public GameRun(GameSettings settings, GamePlatform platform)
    {
        Settings = settings;
        Platform = platform;
        Figures = new Figures(platform);
        Current = this;
        Layers.Set(["Default", .. Enum.GetValues<App.UI>().Select(AppUIManager.GetLayerName)]);
        ComponentTypes.Add(typeof(GameRun).Assembly);
        _world = new World();
        _stage = new Stage(platform, new Screen((int)AppView.DefaultScreenX, (int)AppView.DefaultScreenY));
        _input = new InputRouter(_stage);
        _draw = Draw;
        BuiltIn = new BuiltInAssets(platform, Path.Combine(settings.ContentFolder, "builtin"));
    }

    public static GameRun Current { get => s_current.Value!; private set => s_current.Value = value; }

    public GameSettings Settings { get; }

    public GamePlatform Platform { get; }

    /// <summary>Makes the run behave as in a minimised window, whatever the window does.</summary>
    public bool IsPutAway { get; set; }

    /// <summary>All that sounds. It runs the same whether anybody hears it or not.</summary>
    public Mixer Mixer { get; } = new();

    public Figures Figures { get; }

    /// <summary>Whether nothing of the screen is left to save.</summary>
    public bool HasLeftScreen =>
        AppSceneManager.IsChanging || StaticMenu.Instance is not { HasGoneOut: false, NextSceneCallBack: not null };

    /// <summary>What ships with the program.</summary>
    public BuiltInAssets BuiltIn { get; }

    /// <summary>The window's icon, which is needed before there is anything to load assets with.</summary>
    public static PixelImage? ReadIcon(GameSettings settings)
    {
        var file = Path.Combine(settings.ContentFolder, "builtin", "art", "icon.png");
        return File.Exists(file) && Container.TryOpen(File.ReadAllBytes(file), out _, out var picture)
            ? PixelImage.Decode(picture.Span)
            : null;
    }

    public void Start()
    {
        if (BuiltIn.Load(typeof(SceneObject), "boot") is SceneObject boot)
            boot.Copy(_world.Root);
        else
            throw new PlatformException($"The game's content is missing in {Settings.ContentFolder}.");
    }

    /// <summary>Closes the window after this frame.</summary>
    public void Quit() => _isOver = true;

    /// <summary>Runs, to be seen and heard, until the player closes the window, the system asks for it, or the game ends itself.</summary>
    public void PlayInWindow(CancellationToken asked)
    {
        using var speaker = Speaker.Open(Mixer);
        _world.Failed = GoOn;
        PlayWhile(() => !Platform.CloseRequested && !asked.IsCancellationRequested && !_isOver);
        if (_isOver)
            return;
        LeaveScreen();
        var end = _world.Time.RealSinceStart + LongestLeaving;
        PlayWhile(() => !HasLeftScreen && _world.Time.RealSinceStart < end);
    }

    /// <summary>Before the game ends, the screen goes out as by the footer, so that it saves what was changed on it.</summary>
    public void LeaveScreen()
    {
        if (!HasLeftScreen)
            StaticMenu.Instance!.NextSceneCallBack!();
    }

    /// <param name="isShown">Without it the frame happens, but isn't drawn.</param>
    public void Frame(double seconds, bool isShown = true)
    {
        _frameStart = Stopwatch.GetTimestamp();
        if (seconds >= ShortestSleep)
            seconds = 0;
        Platform.PumpEvents();
        Pause(Platform.IsMinimized || IsPutAway);
        Mixer.Update(seconds);
        if (!_isPaused)
            Figures.Update(seconds);
        _world.Frame(seconds, isShown ? _draw : static () => { });
        if (isShown)
            Platform.Present();
    }

    /// <summary>Draws things as they stand.</summary>
    public void Show()
    {
        Draw();
        Platform.Present();
    }

    public void Dispose()
    {
        var assets = AppResourceManager.AssetManager;
        _world.Dispose();
        assets?.ReleaseAll();
        Platform.Pictures.IsScreenCovered = false;
        _input.Dispose();
        _stage.Dispose();
        Mixer.Dispose();
        BuiltIn.Dispose();
    }

    /// <summary>
    /// A mistake in one place costs the player one step, and not the whole game. Each is told once, however many frames it
    /// comes back in. The report leaves the device, so it only says where it was.
    /// </summary>
    private void GoOn(Exception failure)
    {
        var place = $"{failure.GetType().Name} {failure.TargetSite?.DeclaringType?.Name}.{failure.TargetSite?.Name}";
        if (!_failures.Add(place))
            return;
        App.LogException(failure);
        AppErrorReportManager.Write(place, false);
    }

    private void PlayWhile(Func<bool> goesOn)
    {
        for (var last = _world.Time.RealSinceStart; goesOn();)
        {
            var now = _world.Time.RealSinceStart;
            Frame(now - last);
            last = now;
        }
    }

    private void Draw()
    {
        Platform.Pictures.Serve(Stopwatch.GetElapsedTime(_frameStart));
        if (!_isPaused)
            _stage.Draw(_world.Root);
    }

    private void Pause(bool paused)
    {
        if (_isPaused == paused)
            return;
        _isPaused = Mixer.Paused = paused;
        _world.Pause(paused);
    }
}
