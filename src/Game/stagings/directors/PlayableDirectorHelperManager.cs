namespace K7.Game;

/// <summary>
/// Plays its own directors one after another and its child managers beside them, all on one clock. Only the root of such a
/// tree is played.
/// </summary>
public sealed class PlayableDirectorHelperManager : Component
{
    public const string PATH_DirectorPrefab = "Prefab/3D/Cmn/PlayableDirector";

    private readonly List<PlayableDirectorHelperManager> m_managers = [];
    private readonly List<PlayableDirectorHelper> m_directors = [];
    private Action<bool>? onPause;
    private Action? onFinishDel;
    private GameStopwatch? m_stopwatch;
    private Procedure? m_proc;
    private double m_prevTimerSec;
    private double m_speedSaveData = 1;

    public double VirtualTime { get; set; }

    public bool isFinished { get; set; }

    public bool isLoop { get; set; }

    public PlayableDirectorHelper? CurrentDirector { get; private set; }

    /// <summary>The current director's place in the series, counted from 1.</summary>
    public int CurrentIndex { get; private set; }

    public double Speed { get; private set; } = 1;

    public double TimerSec => (m_stopwatch?.ElapsedMilliseconds ?? 0) / 1000.0;

    public bool isPlaying => m_proc?.Func is not null;

    /// <summary>Also before the first play and after the end.</summary>
    public bool IsPause => !isPlaying;

    public bool isMaster => m_proc is not null;

    public int CountDirector => m_directors.Count;

    // Building -------------------------------------------------------------------------------------------------------

    public static PlayableDirectorHelperManager CreateManager(SceneObject parent, string tagName)
    {
        var holder = AppUIManager.CreateInstance((SceneObject?)null, parent, tagName);
        holder.Name = nameof(PlayableDirectorHelperManager);
        return holder.AddComponent<PlayableDirectorHelperManager>();
    }

    /// <summary>A timeline that can't be loaded gives a director of no length.</summary>
    public static PlayableDirectorHelper Create(string assetPath, SceneObject parent, string tagName) =>
        Create(AppResourceManager.Load<TimelineCustomAsset>(assetPath, tagName) ?? new TimelineCustomAsset(), parent, tagName);

    /// <summary>What the timeline moves must be in the scene by now.</summary>
    public static PlayableDirectorHelper Create(TimelineCustomAsset asset, SceneObject parent, string tagName)
    {
        var helper = AppUIManager.CreateInstance(PATH_DirectorPrefab, parent, tagName)
            .GetOrAddComponent<PlayableDirectorHelper>();
        helper.Load(asset);
        helper.Object.Name = asset.Name;
        return helper;
    }

    public static void Download(string assetPath, string tagName)
    {
        AppResourceManager.Download(PATH_DirectorPrefab, tagName);
        AppResourceManager.Download(assetPath, tagName);
    }

    public void Add(PlayableDirectorHelperManager manager)
    {
        m_managers.Add(manager);
        manager.Object.SetParent(Object);
    }

    public void Add(PlayableDirectorHelper helper)
    {
        m_directors.Add(helper);
        helper.Object.SetParent(Object);
    }

    public void Add(PlayableDirector director) => Add(director.Object.GetOrAddComponent<PlayableDirectorHelper>());

    public void Add(PlayableDirectorHelper[] helpers) => Array.ForEach(helpers, Add);

    public void Add(PlayableDirector[] directors) => Array.ForEach(directors, Add);

    public void Add(PlayableDirectorHelperManager[] managers) => Array.ForEach(managers, Add);

    // Playing --------------------------------------------------------------------------------------------------------

    /// <param name="stopwatch">One that already runs starts the tree at its reading.</param>
    /// <param name="onPause">Told when the window is minimised or comes back; without it the manager pauses itself.</param>
    public void Play(GameStopwatch stopwatch, Action? onFinish, Action<bool>? onPause, bool immediate)
    {
        // A run that was left paused has handed down its speed of 0.
        if (Speed == 0)
            SetSpeed(1);
        (m_speedSaveData, VirtualTime, m_prevTimerSec) = (1, 0, 0);
        Init(this);
        (this.onPause, onFinishDel, m_stopwatch) = (onPause, onFinish, stopwatch);
        stopwatch.Start();
        m_proc = new Procedure(onUpdate);
        if (immediate)
            onUpdate();
    }

    public void Play(Action? onFinish = null, Action<bool>? onPause = null) =>
        Play(new GameStopwatch(), onFinish, onPause, false);

    public void PlayImmediate(Action? onFinish = null, Action<bool>? onPause = null) =>
        Play(new GameStopwatch(), onFinish, onPause, true);

    public void PlayRoop(Action<bool>? onPause = null) => PlayRoop(new GameStopwatch(), onPause);

    public void PlayRoop(GameStopwatch stopwatch, Action<bool>? onPause)
    {
        isLoop = true;
        Play(stopwatch, null, onPause, false);
    }

    public void PlayRoopImmediate(Action<bool>? onPause = null) => PlayRoopImmediate(new GameStopwatch(), onPause);

    public void PlayRoopImmediate(GameStopwatch stopwatch, Action<bool>? onPause)
    {
        isLoop = true;
        Play(stopwatch, null, onPause, true);
    }

    public void SetFinishDelegate(Action? onFinish) => onFinishDel = onFinish;

    public void Pause()
    {
        if (!isPlaying)
            return;
        m_proc!.Func = null;
        m_stopwatch!.Stop();
        var speed = Speed;
        SetSpeed(0);
        m_speedSaveData = speed;
        // The clips see the time stand, and hold their sounds.
        onUpdate();
    }

    public void Resume()
    {
        if (m_proc is not { Func: null } paused)
            return;
        paused.FuncUpdate = onUpdate;
        // That step may have found the end.
        if (m_proc != paused)
            return;
        m_stopwatch!.Start();
        SetSpeed(m_speedSaveData);
    }

    public void SetSpeed(double speed)
    {
        Speed = m_speedSaveData = speed;
        foreach (var manager in m_managers)
            manager.SetSpeed(speed);
        foreach (var helper in m_directors)
            helper.OnSetSpeed(speed);
    }

    /// <summary>The skip: all stands at its end, and the run is over.</summary>
    public void EvaluateEndFrame()
    {
        foreach (var manager in m_managers)
            manager.EvaluateEndFrame();
        foreach (var helper in m_directors)
            helper.EvaluateEndFrame();
        // Skipped out of a pause, icons could never close.
        if (Speed == 0)
            SetSpeed(1);
        m_proc = null;
        onFinishDel?.Invoke();
    }

    /// <summary>Shows the tree at a time, without the clock. Returns whether all is at its end.</summary>
    public bool Evaluate(double virtualTime, bool setVirtualTime)
    {
        if (setVirtualTime)
            VirtualTime = virtualTime;
        var isOver = true;
        foreach (var manager in m_managers)
            isOver &= manager.Evaluate(virtualTime, false);
        return evaluateSeries(virtualTime) & isOver;
    }

    public void OnChangeSeekBar(double diffTime)
    {
        VirtualTime += diffTime;
        onUpdate();
    }

    public void ToNextDirector() =>
        OnChangeSeekBar(playingHelpers().Select(helper => helper.RemainingTime).DefaultIfEmpty().Min());

    public void ReStartDirector() => OnChangeSeekBar(-playingHelpers().Select(helper => helper.Time).DefaultIfEmpty().Min());

    public double GetDuration()
    {
        var duration = 0.0;
        foreach (var helper in m_directors)
            duration += helper.Duration;
        foreach (var manager in m_managers)
            duration = Math.Max(duration, manager.GetDuration());
        return duration;
    }

    public void Init(PlayableDirectorHelperManager master)
    {
        foreach (var manager in m_managers)
            manager.Init(master);
        foreach (var helper in m_directors)
            helper.Init(master, onChangeDirector);
    }

    protected override void Tick() => m_proc?.Update();

    protected override void Paused(bool paused)
    {
        if (onPause is not null)
            onPause(paused);
        else if (paused)
            Pause();
        else
            Resume();
    }

    private static void onChangeDirector(PlayableDirectorHelper helper)
    {
    }

    private void onUpdate()
    {
        var now = TimerSec;
        VirtualTime += (now - m_prevTimerSec) * Speed;
        m_prevTimerSec = now;
        isFinished = Evaluate(VirtualTime, false);
        if (!isFinished)
            return;
        if (isLoop)
        {
            VirtualTime -= GetDuration();
            return;
        }
        // The finish action may play this manager again, so it comes last.
        m_proc = null;
        m_stopwatch?.Stop();
        SetSpeed(1);
        (m_prevTimerSec, m_speedSaveData) = (0, 0);
        onFinishDel?.Invoke();
    }

    /// <summary>A time equal to a director's duration still belongs to it.</summary>
    private bool evaluateSeries(double time)
    {
        var current = 0;
        for (; current < m_directors.Count && time > m_directors[current].Duration; current++)
            time -= m_directors[current].Duration;
        if (current == m_directors.Count)
        {
            CurrentDirector?.EvaluateEndFrame();
            return true;
        }
        (CurrentDirector, CurrentIndex) = (m_directors[current], current + 1);
        for (var i = m_directors.Count - 1; i > current; i--)
            if (m_directors[i].Time > 0)
                m_directors[i].EvaluateFirstFrame();
        for (var i = 0; i < current; i++)
            if (!m_directors[i].IsEnd)
                m_directors[i].EvaluateEndFrame();
        CurrentDirector.Evaluate(time);
        return false;
    }

    private IEnumerable<PlayableDirectorHelper> playingHelpers() =>
        m_managers.SelectMany(manager => manager.playingHelpers()).Concat(m_directors.Where(helper => helper.IsPlayng));
}
