namespace K7.Game;

/// <summary>Stands beside a director: binds its timeline, and shows it at the times that a manager works out.</summary>
public sealed class PlayableDirectorHelper : Component
{
    private readonly List<CustomBaseMixerBehaviour> m_mixers = [];
    private PlayableDirector? m_playableDirector;
    private Action<PlayableDirectorHelper>? onPlay;
    private double m_speed = 1;
    private double m_lastVirtualTime;
    private bool m_isPlay;
    private bool m_inited;

    public PlayableDirector playableDirector => m_playableDirector ??= Object.GetOrAddComponent<PlayableDirector>();

    /// <summary>The root of the tree that this one is played in.</summary>
    public PlayableDirectorHelperManager? Master { get; private set; }

    public double VirtualTime { get; private set; }

    public double Time => playableDirector.Time;

    public double Duration => playableDirector.Duration;

    public double RemainingTime => Duration - Time;

    public bool IsEnd => Time >= Duration;

    public bool IsPlayng => !IsEnd && Time > 0;

    public void Init(PlayableDirectorHelperManager master, Action<PlayableDirectorHelper>? onPlay)
    {
        if (m_inited)
            return;
        m_inited = true;
        RemoveAnimatorController(true);
        (Master, this.onPlay) = (master, onPlay);
    }

    /// <summary>Binds each output to the object at its path. One without either stays unbound.</summary>
    public void Load(TimelineCustomAsset asset)
    {
        playableDirector.Asset = asset;
        for (var i = 0; i < asset.Outputs.Length; i++)
            if (ScenePath.Find(asset.GetPath(i), Object) is { } target)
                playableDirector.SetBinding(asset.Outputs[i], target);
    }

    public void ReLoad()
    {
        if (playableDirector.Asset is TimelineCustomAsset asset)
            Load(asset);
    }

    /// <summary>Takes their motions from the animators that the timeline plays, so that it alone moves them.</summary>
    public void RemoveAnimatorController(bool isRemove)
    {
        if (playableDirector.Asset is not TimelineCustomAsset asset)
            return;
        for (var i = 0; i < asset.Outputs.Length; i++)
        {
            if (asset.Outputs[i] is not AnimationTrack
                || ScenePath.Find(asset.GetPath(i), Object)?.GetComponent<Animator>() is not { } animator)
                continue;
            if (isRemove)
                animator.MotionSet = null;
            animator.Enabled = true;
        }
    }

    public void Evaluate(double virtualTime)
    {
        if (!m_isPlay)
        {
            m_isPlay = true;
            playableDirector.Play();
        }
        if (m_lastVirtualTime == 0)
        {
            onPlay?.Invoke(this);
        }
        else if (Time != m_lastVirtualTime && Master is { } master)
        {
            // Somebody else moved the director: the clock follows it, and evaluates it anew.
            var moved = Time - m_lastVirtualTime;
            m_lastVirtualTime = Time;
            master.OnChangeSeekBar(moved);
            return;
        }
        VirtualTime = playableDirector.Time = m_lastVirtualTime = virtualTime;
        playableDirector.Evaluate();
    }

    public void EvaluateFirstFrame() => evaluateEdge(0);

    public void EvaluateEndFrame() => evaluateEdge(Duration);

    public void AddMixer(CustomBaseMixerBehaviour mixer)
    {
        if (m_mixers.Contains(mixer))
            return;
        m_mixers.Add(mixer);
        mixer.Speed = m_speed;
    }

    public void OnSetSpeed(double speed)
    {
        m_speed = speed;
        playableDirector.Pace = speed == 1 ? null : (float)speed;
        foreach (var mixer in m_mixers)
            mixer.OnSetSpeed(speed);
    }

    private void evaluateEdge(double time)
    {
        Evaluate(time);
        TimelineManager.Instance?.Parent?.Reset();
    }
}
