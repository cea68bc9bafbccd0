using System.Collections.Concurrent;

namespace K7.Engine.Scene;

/// <summary>
/// The running scene: one tree of objects, one clock, and the order of a frame. There is one world at a time in each
/// <see cref="GameScope"/>, and it belongs to the game's main thread; other threads hand it work with <see cref="Post"/>.
/// </summary>
public sealed class World : IDisposable
{
    private static readonly PerGame<World?> Running = new();

    private readonly ConcurrentQueue<Action> _posted = new();
    private readonly List<Action> _afterFrame = [];
    private readonly List<SceneObject> _dying = [];

    public World()
    {
        if (CurrentOrNone is not null)
            throw new InvalidOperationException("A world is running already.");
        CurrentOrNone = this;
        Root = SceneObject.CreateRoot("", active: true);
        Schedule = new Schedule(this);
    }

    public static World Current => CurrentOrNone ?? throw new InvalidOperationException("No world is running.");

    public static World? CurrentOrNone { get => Running.Value; private set => Running.Value = value; }

    public SceneObject Root { get; }

    public GameTime Time { get; } = new();

    /// <summary>While the window is minimised. Frames go on, for downloads and replies, but no time passes in them.</summary>
    public bool IsPaused { get; private set; }

    public RoutineList Routines { get; } = new();

    /// <summary>
    /// Told of an exception that a step of the scene let out; everything else in the frame goes on. With nobody to tell,
    /// the exception ends the frame and reaches its caller, as tests want it.
    /// </summary>
    public Action<Exception>? Failed { get; set; }

    internal Schedule Schedule { get; }

    /// <summary>Raised in every frame after the posted work and before all steps: here the player's input comes in.</summary>
    public event Action? FrameBegins;

    /// <summary>
    /// Runs the action on the main thread at the start of the next frame. The one call that any thread may make.
    /// </summary>
    public void Post(Action action) => _posted.Enqueue(action);

    /// <summary>Runs the action once, after this frame was drawn.</summary>
    public void AfterFrame(Action action) => _afterFrame.Add(action);

    /// <summary>
    /// One frame: posted work, input, fixed steps, ordinary steps, routines, animators, late steps, then drawing, then what waits
    /// for the end of the frame, and last the end of everything that was destroyed.
    /// </summary>
    public void Frame(double seconds, Action? draw = null)
    {
        Time.Advance(IsPaused ? 0 : seconds);
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var action); count--)
            Try(action);
        if (FrameBegins is { } begins)
            Try(begins);
        while (Time.NextFixedStep())
            Schedule.RunFixedTicks();
        Schedule.RunTicks();
        Routines.Step(atEndOfFrame: false);
        Schedule.RunAnimators();
        Schedule.RunLateTicks();
        draw?.Invoke();
        Time.DrawnFrameCount++;
        Routines.Step(atEndOfFrame: true);
        RunAfterFrame();
        Bury();
        Schedule.CloseHoles();
    }

    /// <summary>Tells every component that the window was minimised or came back.</summary>
    public void Pause(bool paused)
    {
        IsPaused = paused;
        foreach (var component in Root.GetComponentsInChildren<Component>())
            component.CallPaused(paused);
    }

    public void Dispose()
    {
        Root.DestroyNow();
        CurrentOrNone = null;
    }

    internal void DestroyLater(SceneObject dead) => _dying.Add(dead);

    /// <summary>For the filters of those who run steps: whether the frame goes on after the exception.</summary>
    internal bool Survives(Exception exception)
    {
        Failed?.Invoke(exception);
        return Failed is not null;
    }

    private void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e) when (Survives(e))
        {
        }
    }

    private void RunAfterFrame()
    {
        var count = _afterFrame.Count;
        for (var i = 0; i < count; i++)
            Try(_afterFrame[i]);
        _afterFrame.RemoveRange(0, count);
    }

    private void Bury()
    {
        // A destroy hook may destroy more; that goes in the same frame.
        for (var i = 0; i < _dying.Count; i++)
            _dying[i].Dismantle();
        _dying.Clear();
    }
}
