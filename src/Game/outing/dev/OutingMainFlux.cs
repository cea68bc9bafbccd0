/*
 * Loads the sequences of an act and plays them as stages on demand. OnInit has to run first: it
 * keeps the data, hands figures and tables to the base class, then fills one SequenceControl per
 * stage. The stages' Play methods share one private routine, which remembers the running control
 * so that Paused can reach it, while each Stop method skips its own stage's control.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>For work on an outing's stagings: a whole act on sequences, whose owner calls for one stage after another.</summary>
public sealed class OutingMainFlux : BaseFluxManager<OutingMainFlux>
{
    /// <summary>
    /// The map's number stands in folder and file, padded to three digits: 7 with the ending "_0"
    /// gives Sequence/007/Outing_007_0.prefab.
    /// </summary>
    public const string SpotSequence = "Prefab/3D/OutingMain/Sequence/{0:000}/Outing_{0:000}{1}.prefab";

    private const string Tag = AppSceneOutingMain.TagName;

    /// <summary>
    /// Until OnInit replaces them these controls have no main sequence, so playing one ends at
    /// once.
    /// </summary>
    private SequenceControl m_sequenceSpot = new(null), m_sequenceAppearance = new(null), m_sequenceResultClear = new(null);
    private SequenceControl m_sequenceResultConversation = new(null), m_sequenceResultFailure = new(null);
    private SequenceControl? m_sequenceControlPlaying;
    private InnerOutingMainFlux m_innerOutingMainFlux = null!;

    public static SceneObject createInstancePanel(string path) => AppUIManager.CreateInstancePanel(path, Tag);

    /// <summary>
    /// The bare yields spread the loading over several frames. A stage not yet reached still has
    /// its empty control, so let the routine end before playing anything.
    /// </summary>
    public IEnumerator OnInit(InnerOutingMainFlux data)
    {
        // Kept before anything is loaded, because Prepare hangs its instances on this data's
        // outingSequence.
        m_innerOutingMainFlux = data;
        SetSdChrObject([.. data.mainCharactorObjList]);
        if (data.emoIconFile is { } icons)
            AddEmoIconData(icons);
        if (data.soundFile is { } sounds)
            AddSoundData(sounds, new PerformanceFluxCriSound());
        if (data.voiceFile is { } voices)
            AddVoiceData([.. data.charaIdList], voices, new PerformanceFluxCriVoice());
        OutingMainTimeline.Dress(data.mainCharactorObjList, data.mainTextureList);
        OutingMainTimeline.Dress(data.resultCharactorObjList, data.resultTextureList);

        m_sequenceSpot = Prepare(data.outindId, OutingMapUtil.LetterOf(data.outingSpot));
        // Zero where the spot has no sequence. Without a scene nothing is written.
        AppSceneOutingMain.Instance?.spotLength = m_sequenceSpot.MainSequence?.Length ?? 0;
        yield return null;
        // This and the next three are loaded under map 0, whatever the act's map. Mind the
        // endings: the conversation is "_3" and the failure "_2".
        m_sequenceAppearance = Prepare(0, "_0");
        yield return null;
        m_sequenceResultClear = Prepare(0, "_1");
        yield return null;
        m_sequenceResultConversation = Prepare(0, "_3");
        yield return null;
        m_sequenceResultFailure = Prepare(0, "_2");
    }

    /// <summary>Nothing plays by itself.</summary>
    public void OnStart()
    {
    }

    public IEnumerator PlaySpot() => Play(m_sequenceSpot);

    public IEnumerator PlayResultAppearance() => Play(m_sequenceAppearance);

    public IEnumerator PlayResultClear() => Play(m_sequenceResultClear);

    public IEnumerator PlayResultConversation() => Play(m_sequenceResultConversation);

    public IEnumerator PlayResultFailure() => Play(m_sequenceResultFailure);

    public void StopSpot() => m_sequenceSpot.Skip();

    public void StopResultAppearance() => m_sequenceAppearance.Skip();

    public void StopResultClear() => m_sequenceResultClear.Skip();

    public void StopResultConversation() => m_sequenceResultConversation.Skip();

    public void StopResultFailure() => m_sequenceResultFailure.Skip();

    /// <summary>A copy for other objects. A track stays with its own where the changed path names nothing.</summary>
    public Sequence cloneFSequence(Sequence fSequence, string gameobjectName, string replaceOld, string replaceNew)
    {
        var copy = fSequence.Object.Copy(m_innerOutingMainFlux.outingSequence).GetComponent<Sequence>()!;
        copy.Object.Name = gameobjectName;
        // The paths are listed before the loop, so that it doesn't read the tracks while owners
        // are being replaced. With "Left" to "Right", a track on "Left/Arm" moves to "Right/Arm"
        // if that is found. Each occurrence in a path is replaced, and an empty replaceOld throws.
        foreach (var path in copy.Timelines.Select(track => track.OwnerPath).ToArray())
            if (ScenePath.Find(path.Replace(replaceOld, replaceNew, StringComparison.Ordinal), copy.Object) is { } owner)
                copy.ReplaceOwner(path, owner);
        return copy;
    }

    public SceneObject createInstance(string path, SceneObject? parent = null) =>
        AppUIManager.CreateInstance(path, parent ?? m_innerOutingMainFlux.outingSequence, Tag);

    public Sequence? createInstanceFSequence(string path) => createInstance(path).GetComponent<Sequence>();

    protected override void Paused(bool paused)
    {
        if (paused)
            m_sequenceControlPlaying?.Pause();
        else
            m_sequenceControlPlaying?.Resume();
    }

    private SequenceControl Prepare(int mapId, string ending) =>
        new(createInstanceFSequence(SysString.Format(SpotSequence, mapId, ending)));

    private IEnumerator Play(SequenceControl group)
    {
        // A stage without a sequence is passed over, and neither its start nor its finish action
        // runs.
        if (group.MainSequence is null)
            yield break;
        m_sequenceControlPlaying = group;
        group.m_startAction?.Invoke();
        group.Play();
        // The wait looks at IsPlaying alone, so the finish action runs however the playing came to
        // an end.
        yield return Wait.Until(() => !group.IsPlaying);
        group.m_finishAction?.Invoke();
        m_sequenceControlPlaying = null;
    }

    /// <summary>Who plays, where, and with which tables. Any of the tables may be missing.</summary>
    public sealed class InnerOutingMainFlux
    {
        public SceneObject outingSequence = null!; // what the sequences hang on
        public FluxEmoIconScriptableObject? emoIconFile;
        public FluxSoundScriptableObject? soundFile;
        public FluxVoiceScriptableObject? voiceFile;
        public int outindId; // the map's
        public Sys.OutingSpot outingSpot;
        public List<SceneObject> mainCharactorObjList = [], resultCharactorObjList = [];
        public List<int> cardIdList = [], charaIdList = [];
        public List<Texture?> mainTextureList = [], resultTextureList = [];
    }
}
