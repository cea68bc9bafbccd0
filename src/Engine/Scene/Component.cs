using System.Collections;

namespace K7.Engine.Scene;

/// <summary>
/// A piece of behaviour on a scene object. The hooks that a type overrides are looked up once, so one that it leaves
/// alone costs nothing per frame.
/// </summary>
public abstract class Component
{
    private bool _isEnabled = true;
    private bool _isWoken;
    private bool _isRunning;
    private bool _isResting;

    /// <summary>The object that carries this component. A component made with plain <c>new</c> has none.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsAlive { get; internal set; } = true;

    /// <summary>The component's own switch: off, it takes no frame calls, but it stays where it is.</summary>
    public bool Enabled
    {
        get => _isEnabled;
        set
        {
            if (_isEnabled == value)
                return;
            _isEnabled = value;
            if (Object is null)
                return;
            Object.Unsurvey();
            Refresh();
        }
    }

    /// <summary>Whether the component takes part in the running scene: enabled, on an active object.</summary>
    public bool IsRunning => _isRunning;

    /// <summary>
    /// Set by a component that has nothing to do: it takes no frame calls until it clears this, and costs nothing
    /// meanwhile. It still counts as running, and nobody is told.
    /// </summary>
    protected internal bool IsResting
    {
        get => _isResting;
        protected set
        {
            if (_isResting == value)
                return;
            _isResting = value;
            if (!_isRunning)
                return;
            if (value)
                World.Current.Schedule.Remove(this);
            else
                World.Current.Schedule.Add(this);
        }
    }

    /// <summary>Runs once, inside the call that first makes the object active with this component on it.</summary>
    protected virtual void Wake()
    {
    }

    /// <summary>Runs once, before the component's first frame.</summary>
    protected virtual void Begin()
    {
    }

    /// <summary>Runs every frame, in the order in which components came into the scene.</summary>
    protected virtual void Tick()
    {
    }

    /// <summary>
    /// Runs every frame between <see cref="Tick"/> and <see cref="LateTick"/>: the place of whatever moves others by itself.
    /// </summary>
    protected virtual void Animate()
    {
    }

    /// <summary>Runs every frame after all animators have moved.</summary>
    protected virtual void LateTick()
    {
    }

    /// <summary>Runs fifty times a second of game time, however long the frames are.</summary>
    protected virtual void FixedTick()
    {
    }

    /// <summary>The component came into the running scene.</summary>
    protected virtual void Shown()
    {
    }

    /// <summary>The component left the running scene: disabled, hidden with its object, or about to be destroyed.</summary>
    protected virtual void Hidden()
    {
    }

    /// <summary>Runs once at the end, if the component ever woke.</summary>
    protected virtual void Destroyed()
    {
    }

    /// <summary>The window was minimised (true) or came back (false).</summary>
    protected virtual void Paused(bool paused)
    {
    }

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    /// <summary>
    /// Steps a routine once per frame until it or this component ends. See <see cref="Routine"/> for what it may yield.
    /// </summary>
    public Routine Run(IEnumerator steps) => World.Current.Routines.Add(this, steps);

    /// <summary>Destroys this component alone; the object stays.</summary>
    public void Remove()
    {
        if (!IsAlive)
            return;
        IsAlive = false;
        End();
        Object.Detach(this);
    }

    internal void Refresh()
    {
        if (!IsAlive)
            return;
        var active = Object.ActiveInHierarchy;
        if (active && !_isWoken)
        {
            _isWoken = true;
            Wake();
            // Waking may have hidden or destroyed the object again.
            active = IsAlive && Object.ActiveInHierarchy;
        }
        var running = active && _isEnabled;
        if (running == _isRunning)
            return;
        _isRunning = running;
        if (running)
        {
            World.Current.Schedule.Add(this);
            Shown();
        }
        else
        {
            World.Current.Schedule.Remove(this);
            Hidden();
        }
    }

    internal void End()
    {
        IsAlive = false;
        if (_isRunning)
        {
            _isRunning = false;
            World.CurrentOrNone?.Schedule.Remove(this);
            Hidden();
        }
        if (!_isWoken)
            return;
        _isWoken = false;
        Destroyed();
    }

    internal ScheduleSlots Slots;
    internal bool HasBegun;

    internal void CallBegin() => Begin();
    internal void CallTick() => Tick();
    internal void CallAnimate() => Animate();
    internal void CallLateTick() => LateTick();
    internal void CallFixedTick() => FixedTick();
    internal void CallPaused(bool paused) => Paused(paused);

    public override string ToString() => $"{GetType().Name} on {Object}";
}
