/*
 * Plays two tracks side by side: m_fluxSeqAll, which spans the show, and the links of m_seqList,
 * one at a time. Sequences are registered first, then Play starts both tracks, and the Finished
 * event of a link leads to PlayNext, which starts the following one. Stop, Pause, Resume and the
 * speed go through Both to the spanning sequence and the current link. The clock in _time is apart
 * from these and moves by the hooks that SetPerformanceTimeEvent sets.
 */
namespace K7.Game;

/// <summary>Plays a show from sequences, for work scenes: one that spans it, and beside that a chain of others.</summary>
public sealed class PerformanceFluxManager : BaseFluxManager<PerformanceFluxManager>
{
    private readonly List<Sequence> m_seqList = [];
    private readonly TimelineSpeedControl m_fluxSpeedContrl = new();
    private readonly ShowTime _time = new();
    private Sequence? m_fluxSeqAll;
    private Action? _step;

    /// <summary>The link of the chain that plays.</summary>
    public Sequence? Seq { get; private set; }

    public float CurrentTime => (float)_time.Current;

    public bool IsShowPlaying => _time.IsPlaying;

    public bool IsShowFinished => _time.IsFinished;

    public float CurrentAllTime => m_fluxSeqAll?.CurrentTime ?? 0;

    public int CurrentAllFrame => m_fluxSeqAll?.CurrentFrame ?? 0;

    public int CurrentSeqFrame => Seq?.CurrentFrame ?? 0;

    public bool IsAllFinished => m_fluxSeqAll?.IsFinished ?? false;

    /// <summary>
    /// Asks the spanning sequence alone, so with nothing but a chain it stays false even after
    /// Pause.
    /// </summary>
    public bool IsPaused => m_fluxSeqAll?.IsPaused ?? false;

    /// <summary>
    /// Attaches the target to the parent before it looks for a sequence, so a target without one is
    /// moved too, then logged, and null is returned.
    /// </summary>
    public static Sequence? GetFSequence(SceneObject target, SceneObject? parent)
    {
        if (parent is not null)
            target.SetParent(parent);
        var sequence = target.GetComponent<Sequence>();
        if (sequence is null)
            App.LogError($"{target.Name} has no sequence.");
        return sequence;
    }

    public void SetFluxSeqAll(Sequence sequence) => (m_fluxSeqAll, sequence.PlayOnStart) = (sequence, false);

    /// <summary>
    /// The order of the calls is the order of play, because PlayNext finds the next link by its
    /// place in m_seqList. PlayOnStart is turned off so that a link waits for its turn.
    /// </summary>
    public void AddFluxSeqList(Sequence sequence)
    {
        sequence.PlayOnStart = false;
        sequence.Finished += PlayNext;
        m_seqList.Add(sequence);
    }

    public Sequence? TestRegistFSequenceAll(SceneObject target, SceneObject? parent)
    {
        var sequence = GetFSequence(target, parent);
        if (sequence is not null)
            SetFluxSeqAll(sequence);
        return sequence;
    }

    /// <summary>Adds all targets' sequences, and returns the last.</summary>
    public Sequence? TestRegistFSequenceList(SceneObject[] targets, SceneObject? parent, Action? finish, int index)
    {
        // The index only decides whether anything is added: with three targets, 0 to 2 add all
        // three, while 3 adds none and returns null.
        var found =
            index < targets.Length ? targets.Select(target => GetFSequence(target, null)).OfType<Sequence>().ToList() : [];
        found.ForEach(AddFluxSeqList);
        return found.LastOrDefault();
    }

    public void SetPerformanceTimeEvent(Action<int>? setLength)
    {
        var hub = FluxManager.Instance!;
        // Assigned, not added, so these replace the handlers that the hub held before. The first
        // starts the clock with the show's length, the second moves it on.
        hub.OnShowTimeSetAction = clock => _time.Begin(clock.LengthTime, setLength);
        hub.OnShowTimeAction = seconds => _time.Reach(seconds);
    }

    public void setParentObj(PerformanceDownloadScriptableObject? table)
    {
        if (StageCheck.Run(table) is { } props)
            SetParentObjs(props);
    }

    /// <param name="step">Runs between two links of the chain.</param>
    public void Play(Action? step)
    {
        (_step, Seq) = (step, m_seqList.FirstOrDefault());
        // Seq has to be set by now, since Both reads it. With an empty chain it is null, and only
        // the spanning sequence plays.
        Both(sequence => sequence.Play());
    }

    public void Stop() => Both(sequence => sequence.Stop());

    public void Pause() => Both(sequence => sequence.Pause());

    public void Resume() => Both(sequence => sequence.Resume());

    public float SpeedChange() => Apply(m_fluxSpeedContrl.SpeedChange());

    public float SpeedDefault() => Apply(m_fluxSpeedContrl.SpeedDefault());

    public bool IsSpeedDefault() => m_fluxSpeedContrl.IsDefault;

    private void PlayNext(Sequence ended)
    {
        // After the last link there is no element, so Seq stays on that link and CurrentSeqFrame
        // goes on reading it.
        if (m_seqList.ElementAtOrDefault(m_seqList.IndexOf(ended) + 1) is not { } next)
            return;
        ResetParent();
        _step?.Invoke();
        Seq = next;
        next.Play();
        // Apply reaches only the link that is current at the time, so a speed chosen earlier has
        // to be handed to each new link.
        next.Speed = m_fluxSpeedContrl.speed;
    }

    private float Apply(float speed)
    {
        Both(sequence => sequence.Speed = speed);
        return speed;
    }

    private void Both(Action<Sequence> action)
    {
        if (m_fluxSeqAll is not null)
            action(m_fluxSeqAll);
        if (Seq is not null)
            action(Seq);
    }
}
