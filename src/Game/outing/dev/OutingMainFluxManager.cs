/*
 * Hands the authored tables and figures to the base class, then plays the chosen sequences in the
 * order of the list. Begin starts it all as one routine, with a frame between the steps of setting
 * up, and a missing table is simply left out. Each entry gets a new SequenceControl, and the next
 * one waits until that has stopped playing.
 */
using System.Collections;

namespace K7.Game;

/// <summary>For work on an outing's stagings: plays a list of sequences by itself, one after another.</summary>
public sealed class OutingMainFluxManager : BaseFluxManager<OutingMainFluxManager>
{
    [Authored] public FluxEmoIconScriptableObject? m_emoIconFile;
    [Authored] public FluxSoundScriptableObject? m_soundFile;
    [Authored] public FluxVoiceScriptableObject? m_voiceFile;
    [Authored] public SceneObject[]? m_charactorObjs;
    [Authored] public SequenceInfo[] m_sequenceList = [];

    /// <summary>The entry that plays, or the last one.</summary>
    public SequenceControl? m_sequenceControl { get; private set; }

    protected override void Begin() => Run(Play());

    private IEnumerator Play()
    {
        if (m_emoIconFile is not null)
            AddEmoIconData(m_emoIconFile);
        yield return null;
        if (m_soundFile is not null)
            AddSoundData(m_soundFile, new PerformanceFluxCriSound());
        yield return null;
        // The ids are fixed at 1 to 6, whatever figures are listed.
        if (m_voiceFile is not null)
            AddVoiceData([1, 2, 3, 4, 5, 6], m_voiceFile, new PerformanceFluxCriVoice());
        yield return null;
        if (m_charactorObjs is not null)
            SetSdChrObject(m_charactorObjs);
        // The filter is asked as the loop reaches an entry, so m_play can still be changed for
        // later ones while an earlier one plays.
        foreach (var entry in m_sequenceList.Where(entry => entry is { m_play: true, m_mainSequence: not null }))
        {
            var group = m_sequenceControl = new(entry.m_mainSequence, entry.m_subSequenceList);
            group.Play();
            yield return Wait.Until(() => !group.IsPlaying);
        }
    }

    [Authored]
    public sealed class SequenceInfo
    {
        public string m_comment = "";
        public bool m_play = true;
        public Sequence? m_mainSequence;
        public Sequence?[] m_subSequenceList = [];
    }
}
