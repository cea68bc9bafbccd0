/*
 * Drives several sequences as one. Set gathers the main sequence and the non-null others into a
 * list, and the other methods act on that whole list, so Set must come before them. IsPlaying
 * turns true in Play and false when the main sequence raises Finished, whatever the others still
 * do.
 */
using K7.Engine.Staging;

namespace K7.Game.OutingMain;

/// <summary>Plays sequences in step with a main one, which tells the end.</summary>
public sealed class SequenceControl(Sequence? mainSequence, params Sequence?[] subSequenceList)
{
    public Action? m_startAction, m_finishAction;

    private List<Sequence> m_seqList = [];

    public Sequence? MainSequence => mainSequence;

    public bool IsPlaying { get; private set; }

    public void Set()
    {
        if (mainSequence is null)
            return;
        mainSequence.Finished += _ => IsPlaying = false;
        m_seqList = [mainSequence, .. subSequenceList.OfType<Sequence>()];
    }

    public void Play()
    {
        IsPlaying = true;
        // Each sequence is started and at once paused, so that Resume can let them go together
        // once the last is ready.
        foreach (var sequence in m_seqList)
        {
            sequence.Play();
            sequence.Pause();
        }
        Resume();
    }

    public void Skip() => m_seqList.ForEach(sequence =>
    {
        sequence.Speed = Sequence.SkipSpeed;
        sequence.Play(sequence.Length);
    });

    public void Stop() => m_seqList.ForEach(sequence =>
    {
        sequence.Stop();
        sequence.RaiseFinished();
    });

    public void Pause() => m_seqList.ForEach(sequence => sequence.Pause());

    public void Resume() => m_seqList.ForEach(sequence => sequence.Resume());
}
