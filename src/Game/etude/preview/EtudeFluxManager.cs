using System.Collections;

namespace K7.Game;

/// <summary>
/// Plays a list of an etude's steps once, with no server and no results, for whoever works on them. It is put on a scene that
/// has the stage and the figures already, and starts by itself.
/// </summary>
public sealed class EtudeFluxManager : BaseFluxManager<EtudeFluxManager>
{
    private static readonly int[] Voices = [1, 2, 3, 4, 5, 6];

    [Authored] public FluxMessageInfoScriptableObject? m_messageInfoFile;
    [Authored] public FluxMessageDataScriptableObject? m_messageDataFile;
    [Authored] public FluxEmoIconScriptableObject? m_emoIconFile;
    [Authored] public FluxSoundScriptableObject? m_soundFile;
    [Authored] public FluxVoiceScriptableObject? m_voiceFile;
    [Authored] public SceneObject? m_linkBalloonObj;
    [Authored] public SceneObject?[]? m_charactorObjs;
    [Authored] public SequenceInfo[]? m_sequenceList;

    /// <summary>Of the entry that plays, or played last.</summary>
    public SequenceControl? m_sequenceControl { get; private set; }

    protected override void Begin() => Run(Init());

    /// <summary>A frame for each thing that is there.</summary>
    private static IEnumerator Take<T>(T? thing, Action<T> add) where T : class
    {
        if (thing is null)
            yield break;
        add(thing);
        yield return null;
    }

    private IEnumerator Init()
    {
        yield return Take(m_messageInfoFile, AddMessageInfoData);
        yield return Take(m_messageDataFile, AddMessageData);
        yield return Take(m_emoIconFile, AddEmoIconData);
        yield return Take(m_soundFile, sounds => AddSoundData(sounds, new PerformanceFluxCriSound()));
        yield return Take(m_voiceFile, voices => AddVoiceData(Voices, voices, new PerformanceFluxCriVoice()));
        yield return Take(m_charactorObjs, figures => SetSdChrObject(figures));
        yield return Take(m_linkBalloonObj, SetLinkBalloon);
        Run(PlayAll());
    }

    private IEnumerator PlayAll()
    {
        foreach (var entry in m_sequenceList ?? [])
        {
            if (entry is not { m_play: true, m_mainSequence: not null })
                continue;
            var step = m_sequenceControl = new(entry.m_mainSequence, entry.m_subSequenceList);
            step.Play();
            yield return Wait.Until(() => !step.IsPlaying);
            yield return null;
        }
    }

    [Authored]
    public sealed class SequenceInfo
    {
        public string m_comment = ""; // for whoever sets it up
        public bool m_play = true;
        public Sequence? m_mainSequence;
        public Sequence?[]? m_subSequenceList;
    }
}
