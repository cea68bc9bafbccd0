using System.Collections.Concurrent;
using K7.Api;
using K7.Engine.Diagnostics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Game;
using K7.Play.Players;
using K7.Server;

namespace K7.Play.Walking;

/// <summary>
/// A fresh game with its server and their clock, from the first start over any number of restarts. It watches every frame, and
/// ends the play with a <see cref="WalkFailure"/> at whatever must never happen.
/// </summary>
public sealed class Session : IDisposable
{
    private readonly ConcurrentQueue<string> _faults = [];
    private readonly ConcurrentQueue<string> _said = [];
    private readonly GamePlatform _platform;
    private readonly string[] _settings;
    private FreshGame _game = null!;
    private GameSettings _device = null!;

    /// <summary>The caller goes on in this game, whatever others run beside it.</summary>
    /// <param name="settings">As the game itself takes them.</param>
    public Session(GamePlatform platform, params string[] settings)
    {
        (_platform, _settings) = (platform, settings);
        GameScope.Begin();
        Log.Writer = Hear;
        Install();
    }

    /// <summary>The screens that a scene shows.</summary>
    public static AppScreen.ScreenType[] AllScreens =>
        Array.FindAll(Enum.GetValues<AppScreen.ScreenType>(), screen => AppSceneType.HasClass(AppScreen.GetScene(screen)));

    public Driver Driver { get; private set; } = null!;

    public Gallery Gallery { get; private set; } = null!;

    public ServerSwitches Switches { get; } = new() { DiceSeed = 1 };

    public WalkClock Clock { get; private set; } = null!;

    /// <summary>Nothing while all goes well between game and server.</summary>
    public BadLine? Line { get; set; }

    /// <summary>The screens that showed so far.</summary>
    public HashSet<AppScreen.ScreenType> Screens { get; } = [];

    /// <summary>Beginnings of the faults that a script brings about on purpose, or has to live with.</summary>
    public List<string> Allowed { get; } = [];

    /// <summary>Gets every frame, across restarts. While it is set, all frames are drawn.</summary>
    public Action<Driver>? Measure { get; set; }

    /// <summary>The seconds of a frame, across restarts, when they are to be longer than usual. Few are drawn then.</summary>
    public double? Stride { get; set; }

    /// <summary>Whether most frames go undrawn even without a window, where drawing only looks for faults.</summary>
    public bool IsHasty { get; init; }

    /// <summary>What game and server have logged.</summary>
    public IEnumerable<string> Said => _said.Concat(_faults);

    internal StageDoor Door => new(_game.Server ?? throw new FormatException("Only the game's own server lets a script in."));

    /// <summary>Ends the game without a warning and starts it again, on the same device unless another is named.</summary>
    public void Restart(string? device = null)
    {
        EndGame();
        if (device is not null)
            _device = device == "first" ? _game.Settings : _game.SettingsOf(device);
        Start();
    }

    /// <summary>Closes the window as a player does, and opens it again.</summary>
    public void Reopen()
    {
        Driver.Game.LeaveScreen();
        Driver.PlayUntil(() => Driver.Game.HasLeftScreen, GameRun.LongestLeaving);
        Restart();
    }

    /// <summary>Throws game, server and clock away, and begins with the first start again.</summary>
    public void BeginAnew()
    {
        EndGame();
        _game.Dispose();
        Install();
    }

    /// <summary>Brings the server new content, in which that file is another one.</summary>
    public void Update(string path) => Switches.NewerAssets = _game.MakeUpdate(path);

    /// <summary>Adds a line to what was logged.</summary>
    public void Tell(string line) => _said.Enqueue(line);

    /// <summary>Follows a change of the switches: what the server does slowly is there to be watched.</summary>
    public void KeepPace() => Driver.IsImpatient = Switches.Delay > TimeSpan.Zero || Switches.AssetBytesPerSecond > 0;

    public void Dispose()
    {
        try
        {
            EndGame();
        }
        finally
        {
            _game.Dispose();
        }
    }

    /// <summary>What the game still does beside its frames would meet the next one in the same folders.</summary>
    private void EndGame()
    {
        try
        {
            Driver.Dispose();
        }
        finally
        {
            Background.Wait(TimeSpan.FromSeconds(10));
        }
    }

    private void Install()
    {
        Clock = new WalkClock();
        _game = new FreshGame(server =>
            server with { Switches = Switches, Time = Clock, Answered = Hear, Log = HearServer }, _settings);
        _device = _game.Settings;
        Start();
    }

    /// <summary>Of the game before, only what lies in its folders is left.</summary>
    private void Start()
    {
        GameScope.Begin();
        Log.Writer = Hear;
        AppUser.Clock = Clock;
        GameSettings.Current = _device;
        AppRandom.Shared = new Random(Switches.DiceSeed ?? 1);
        // Whatever this machine has, a walk's has neither a browser nor a program for mail, its desktop takes no notes, and nobody
        // sits before it.
        PluginManager.Outside = _ => Task.FromResult(false);
        PluginManager.IsWatched = () => false;
        UTNotificationsManager.Desktop = (_, _) => false;
        Driver = new Driver(_device, _platform) { Skims = _platform.HasWindow };
        Driver.Stepped += Watch;
        Gallery = new Gallery(Driver);
        KeepPace();
    }

    private void Watch(double seconds)
    {
        Clock.Pass(TimeSpan.FromSeconds(seconds));
        if (!Driver.Skims)
            Measure?.Invoke(Driver);
        Driver.Skims = (_platform.HasWindow || IsHasty || Stride is not null) && Measure is null;
        Driver.Stride = Stride ?? Driver.FrameSeconds;
        if (AppSceneManager.CurrentGameObject is not null)
            Screens.Add(AppSceneManager.CurrentScreen);
        if (AppUIManager.Fatal.OrNone() is { ActiveInHierarchy: true })
            _faults.Enqueue("fatal panel");
        var found = "";
        while (_faults.TryDequeue(out var fault))
            found += Allowed.Exists(fault.StartsWith) ? "" : $"{fault}\n";
        if (found != "")
            throw new WalkFailure(found.TrimEnd());
        Line?.Meddle();
    }

    private void Hear(string line)
    {
        var isFault = line.StartsWith("missing ", StringComparison.Ordinal) || line.Contains("Nothing can be touched");
        (isFault ? _faults : _said).Enqueue(line);
    }

    private void HearServer(string line) => _said.Enqueue($"server: {line}");

    /// <summary>A game that is played through its screens is never told that it erred or cheated.</summary>
    private void Hear(ApiOperation operation, Reply reply)
    {
        var status = (enStatusCode)reply.status_code;
        if (reply.Body?.GetType().GetField("injustice_flag")?.GetValue(reply.Body) is 1)
            _faults.Enqueue($"verdict of cheating for {operation.Path}");
        if (status is enStatusCode.OK or enStatusCode.RequiredPlayerInfo || status == Switches.Status)
            return;
        var isFault = status is enStatusCode.BadRequest or enStatusCode.InternalServerError;
        (isFault ? _faults : _said).Enqueue($"status {(int)status} for {operation.Path}: {reply.reason_phrase}");
    }
}
