namespace K7.Game;

/// <summary>Plays the timelines of a show on one clock: one that runs throughout, and beside it others in series.</summary>
public class PerformanceTimelineManager : TimelineBaseManager<PerformanceTimelineManager>
{
    protected PlayableDirectorHelperManager m_directorContrl = null!;
    protected PlayableDirectorHelperManager m_directorList = null!;

    private readonly TimelineSpeedControl m_controlSpeed = new();
    private readonly ShowTime _time = new();
    private PlayableDirectorHelperManager m_directorAll = null!;

    public double currentTime => _time.Current;

    public bool isShowPlaying => _time.IsPlaying;

    public bool isShowFinished => _time.IsFinished;

    /// <summary>Also before the start and after the end.</summary>
    public bool isPaused => m_directorContrl.IsPause;

    public bool isTimelineFinished => m_directorContrl.isFinished;

    /// <param name="onPause">Told when the window is minimised or comes back; without it the show pauses by itself.</param>
    public void Play(Action? onFinish, Action<bool>? onPause) => m_directorContrl.Play(onFinish, onPause);

    public void SetFinishDelegate(Action? onFinish) => m_directorContrl.SetFinishDelegate(onFinish);

    public void Pause() => m_directorContrl.Pause();

    public void Resume() => m_directorContrl.Resume();

    public void EvaluateEndFrame() => m_directorContrl.EvaluateEndFrame();

    public void SetPlayableDirectorHelper(PlayableDirectorHelper helper) => m_directorAll.Add(helper);

    public void AddPlayableDirectotHelper(PlayableDirectorHelper helper) => m_directorList.Add(helper);

    /// <param name="setLength">Told the show's whole seconds when its clock starts.</param>
    public void SetPerformanceTimeEvent(Action<int>? setLength)
    {
        var hub = TimelineManager.Instance!;
        (hub.OnShowTimeSetAction, hub.OnShowTimeAction) = (clock => _time.Begin(clock.LengthTime, setLength), _time.Reach);
    }

    public float SpeedChange() => Apply(m_controlSpeed.SpeedChange());

    public float SpeedDefault() => Apply(m_controlSpeed.SpeedDefault());

    public bool IsSpeedDefault() => m_controlSpeed.IsDefault;

    protected override void onAwake()
    {
        const string NoTag = " ";
        base.onAwake();
        m_directorContrl = PlayableDirectorHelperManager.CreateManager(Object, NoTag);
        m_directorContrl.Add(m_directorAll = PlayableDirectorHelperManager.CreateManager(m_directorContrl.Object, NoTag));
        m_directorContrl.Add(m_directorList = PlayableDirectorHelperManager.CreateManager(m_directorContrl.Object, NoTag));
    }

    private float Apply(float speed)
    {
        m_directorContrl.SetSpeed(speed);
        return speed;
    }
}
