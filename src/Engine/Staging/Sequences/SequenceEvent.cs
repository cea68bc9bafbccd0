using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>
/// Something that happens over a range of a sequence's frames. It is triggered, updated and finished, also when the
/// sequence jumps over it. One that ends beyond the sequence's length stays until the sequence stops or starts over.
/// </summary>
public abstract class SequenceEvent : IAuthoredPart
{
    [Authored] private int _start;
    [Authored] private int _end;

    public int Start => _start;

    public int End => _end;

    public float StartTime => _start * Sequence.SecondsPerFrame;

    public float EndTime => _end * Sequence.SecondsPerFrame;

    public float LengthTime => (_end - _start) * Sequence.SecondsPerFrame;

    public Sequence Sequence { get; private set; } = null!;

    public SequenceTimeline Timeline { get; private set; } = null!;

    public SceneObject? Owner => Timeline.Owner;

    public bool HasTriggered { get; internal set; }

    public bool HasFinished { get; internal set; }

    /// <summary>What a tool shows for the event.</summary>
    public virtual string Text
    {
        get => GetType().Name;
        set { }
    }

    internal void Join(Sequence sequence, SequenceTimeline timeline) => (Sequence, Timeline) = (sequence, timeline);

    /// <summary>Before each run, once the owners are found.</summary>
    protected internal virtual void OnInit()
    {
    }

    /// <summary>The timelines of one path went to another: paths that the event keeps may lead through it.</summary>
    protected internal virtual void OnOwnerReplaced(string oldPath, string newPath)
    {
    }

    protected internal virtual void OnTrigger(float timeSinceTrigger)
    {
    }

    protected internal virtual void OnUpdate(float timeSinceTrigger)
    {
    }

    protected internal virtual void OnFinish()
    {
    }

    // These three reach every event that was triggered, also after its finish: a sound may ring on.

    protected internal virtual void OnPause()
    {
    }

    protected internal virtual void OnResume()
    {
    }

    protected internal virtual void OnStop()
    {
    }
}
