namespace K7.Game;

/// <summary>
/// Sequences that play together as one step, which ends when the main one does. Without a main one it is empty and does nothing.
/// </summary>
public sealed class SequenceControl
{
    public Action? m_startAction, m_finishAction;

    private readonly Sequence?[] m_subSequenceList;
    private List<Sequence> m_seqList = [];
    private bool m_playFlag;

    public SequenceControl(Sequence? mainSequence, params Sequence?[]? subSequenceList)
    {
        (MainSequence, m_subSequenceList) = (mainSequence, subSequenceList ?? []);
        Set();
    }

    public Sequence? MainSequence { get; }

    public bool IsPlaying => m_playFlag;

    /// <summary>None goes on before all have begun.</summary>
    public void Play()
    {
        m_playFlag = MainSequence is not null;
        foreach (var sequence in m_seqList)
        {
            sequence.Play();
            sequence.Pause();
        }
        Resume();
    }

    /// <summary>Shows the last frame, also of a step that never played. The step ends at the next update.</summary>
    public void Skip()
    {
        foreach (var sequence in m_seqList)
        {
            sequence.Speed = Sequence.SkipSpeed;
            sequence.Play(sequence.Length);
        }
    }

    /// <summary>Ends the step at once, with everything where it is.</summary>
    public void Stop()
    {
        foreach (var sequence in m_seqList)
        {
            sequence.Stop();
            sequence.RaiseFinished();
        }
    }

    public void Pause() => m_seqList.ForEach(sequence => sequence.Pause());

    public void Resume() => m_seqList.ForEach(sequence => sequence.Resume());

    public void Set()
    {
        if (MainSequence is null || m_seqList.Count > 0)
            return;
        MainSequence.Finished += _ => m_playFlag = false;
        m_seqList = [MainSequence, .. m_subSequenceList.OfType<Sequence>()];
    }
}
