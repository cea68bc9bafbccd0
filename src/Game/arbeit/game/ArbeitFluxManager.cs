/*
 * Keeps a flow of start, show and end sequences for each sequence id and plays those of the
 * current one. The setters fill the flows, and SetCurrentSequenceId chooses the flow that playing,
 * pausing and the finished flags refer to. A missing sequence calls its finish action at once, but
 * its finished flag stays false, so wait for the action and not the flag. Begin plays a list of
 * authored objects instead, if there is one.
 */
namespace K7.Game;

/// <summary>The three sequences of every set that has been prepared: before the game, during it, and after it.</summary>
public sealed class ArbeitFluxManager : BaseFluxManager<ArbeitFluxManager>
{
    // For a look at sequences without a job; the game leaves them empty.
    [Authored] public SceneObject[]? fluxSeqList;
    [Authored] public SceneObject[]? testCharactorObjs;
    [Authored] public FluxEmoIconScriptableObject? testEmoIconFile;

    private readonly Dictionary<int, ArbeitFluxFlow> m_fluxList = [];

    public sealed class ArbeitFluxFlow
    {
        public Sequence? start;
        public Sequence? show;
        public Sequence? end;

        /// <summary>
        /// Leaves out the missing ones and keeps the order start, show, end, which decides whom
        /// Pause, Resume and Stop find first.
        /// </summary>
        public IEnumerable<Sequence> All => new[] { start, show, end }.OfType<Sequence>();
    }

    public int SequenceId { get; private set; }

    public bool IsStartFinished => Current.start is { IsFinished: true };

    public bool IsShowFinished => Current.show is { IsFinished: true };

    public bool IsEndFinished => Current.end is { IsFinished: true };

    private ArbeitFluxFlow Current => FlowOf(SequenceId);

    public void SetCurrentSequenceId(int sequenceId) => SequenceId = sequenceId;

    public void Load(Action? finish) => finish?.Invoke();

    public void SetFSequenceStart(SceneObject? target, int sequenceId) => FlowOf(sequenceId).start = Take(target);

    public void SetFSequenceShow(SceneObject? target, int sequenceId) => FlowOf(sequenceId).show = Take(target);

    public void SetFSequenceEnd(SceneObject? target, int sequenceId) => FlowOf(sequenceId).end = Take(target);

    /// <summary>
    /// Switching off also resets each sequence, so that none keeps its old position for the next
    /// time; switching on only activates.
    /// </summary>
    public void CurrentActive(bool isOn)
    {
        foreach (var sequence in Current.All)
        {
            sequence.Object.SetActive(isOn);
            if (!isOn)
                sequence.Reset();
        }
    }

    public void PlayStart(Action finish) => Play(Current.start, finish);

    public void PlayShow(Action? finish = null) => Play(Current.show, finish);

    /// <summary>
    /// The show may still be running when the game ends, so it is stopped first and doesn't play on
    /// beside the end.
    /// </summary>
    public void PlayEnd(Action finish)
    {
        Current.show?.Stop();
        Play(Current.end, finish);
    }

    /// <summary>
    /// Acts on the first one that is playing and leaves any other alone.
    /// </summary>
    public void Pause() => Current.All.FirstOrDefault(sequence => sequence.IsPlaying)?.Pause();

    /// <summary>
    /// A finished sequence is passed over even if it is marked as paused, so it isn't set going
    /// again.
    /// </summary>
    public void Resume() => Current.All.FirstOrDefault(sequence => sequence is { IsPaused: true, IsFinished: false })?.Resume();

    public void Stop() => Current.All.FirstOrDefault(sequence => sequence.IsPlaying)?.Stop();

    /// <summary>The preview: its sequences play one after another.</summary>
    protected override void Begin()
    {
        if (fluxSeqList is not { Length: > 0 } objects)
            return;
        if (testCharactorObjs is not null)
            SetSdChrObject(testCharactorObjs);
        if (testEmoIconFile is not null)
            AddEmoIconData(testEmoIconFile);
        PlayFrom(0);

        // Each sequence starts the next from its finish action. An object without a sequence is
        // skipped, since Play then calls that action at once.
        void PlayFrom(int index)
        {
            if (index < objects.Length)
                Play(Take(objects[index]), () => PlayFrom(index + 1));
        }
    }

    /// <summary>
    /// Turns off PlayOnStart so that only Play starts the sequence, not the activation of its
    /// object. A null target or one without a Sequence gives null.
    /// </summary>
    private static Sequence? Take(SceneObject? target)
    {
        var sequence = target?.GetComponent<Sequence>();
        sequence?.PlayOnStart = false;
        return sequence;
    }

    /// <summary>One that is missing is over at once, so that the job goes on.</summary>
    private static void Play(Sequence? sequence, Action? finish)
    {
        if (sequence is null)
        {
            finish?.Invoke();
            return;
        }
        sequence.ClearFinished();
        // Added before Play, so that even a sequence that ends at once reports it.
        sequence.Finished += _ => finish?.Invoke();
        sequence.Play();
    }

    /// <summary>
    /// An unknown id gets an empty flow that is stored, so Current is never null, and even reading
    /// a finished flag can add an entry.
    /// </summary>
    private ArbeitFluxFlow FlowOf(int sequenceId) =>
        m_fluxList.TryGetValue(sequenceId, out var flow) ? flow : m_fluxList[sequenceId] = new();
}
