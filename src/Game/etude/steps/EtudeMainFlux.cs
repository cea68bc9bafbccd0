/*
 * Prepares the data of an etude and plays its steps one by one on request. OnInit comes first: it
 * stores the settings, loads whichever message, sound and voice files are given, and ends by
 * building the steps. A Play method then hands its step to coStage, which runs the start action,
 * the sequences and the finish action in that order. The list of playing steps is shared with
 * Paused, which halts and resumes what is on it. The Stop methods act on the step itself, while
 * coStage waits for it to end and tidies up.
 */
using System.Collections;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

/// <summary>
/// Plays the steps of an etude when it is asked to. What a step shows is written in content/stagings/etude; here it is only said
/// which sequences belong together, and which panel comes with them.
/// </summary>
public sealed partial class EtudeMainFlux : BaseFluxManager<EtudeMainFlux>
{
    private const int SoundPace = 3, VoicePace = 20;

    /// <summary>Two at a time while the rivals react to the gauge.</summary>
    private readonly List<SequenceControl> m_sequenceControlPlaying = [];

    private SequenceControl m_sequence000Wait = null!, m_sequence010AllIn = null!, m_sequence020EnmIn = null!;
    private SequenceControl m_sequence021EnmEtude = null!, m_sequence022EnmOut = null!, m_sequence030MyIn = null!;
    private SequenceControl m_sequence031MyWait = null!, m_sequence031MyEtude = null!, m_sequence032MyOut = null!;
    private SequenceControl m_sequence040EnmReact = null!, m_sequence050Result = null!;
    private InnerEtudeMainFlux m_innerEtudeMainFlux = null!;

    /// <summary>
    /// The names are also part of resource paths, for the panel as well as the cut-in, so renaming
    /// a value changes what is loaded.
    /// </summary>
    [Flags]
    public enum AdlibSkill { None = 0, Lead = 1, Guest = 2, Set = 3 }

    public enum ResultType { Lose = 1, Win = 2, GreatWin = 3 }

    public bool IsPlaying050Result => m_sequence050Result.IsPlaying;

    private InnerEtudeMainFlux Inner => m_innerEtudeMainFlux;

    public IEnumerator OnInit(InnerEtudeMainFlux innerEtudeMainFlux)
    {
        // Must come first, because everything below reads Inner.
        m_innerEtudeMainFlux = innerEtudeMainFlux;
        if (Inner.m_charactorObjs is { } figures)
            SetSdChrObject(figures);
        if (Inner.m_messageInfoFile is { } balloons)
            AddMessageInfoData(balloons);
        if (Inner.m_messageDataFile is { } lines)
            AddMessageData(lines);
        if (Inner.m_emoIconFile is { } feelings)
            AddEmoIconData(feelings);
        if (Inner.m_soundFile is { } sounds)
            yield return AddSoundData<FluxSoundScriptableObject>(sounds, new PerformanceFluxCriSound(), SoundPace, TagName);
        if (Inner.m_voiceFile is { } voices)
            yield return AddVoiceData<FluxVoiceScriptableObject>(
                Inner.m_chrIds, voices, new PerformanceFluxCriVoice(), VoicePace, TagName);
        if (Inner.m_linkBalloonObj is { } link)
            SetLinkBalloon(link);
        // Runs last, and the step fields are null until it gets to them.
        yield return BuildSteps();
    }

    /// <summary>
    /// The field is read at the moment of the call, so this and the other one-line Play methods may
    /// only be called once the steps are built.
    /// </summary>
    public IEnumerator Play000Wait() => Play(m_sequence000Wait);

    public IEnumerator Play010AllIn() => Play(m_sequence010AllIn);

    public IEnumerator Play020EnmIn() => Play(m_sequence020EnmIn);

    public IEnumerator Play021EnmEtude() => Play(m_sequence021EnmEtude);

    public IEnumerator Play022EnmOut() => Play(m_sequence022EnmOut);

    public IEnumerator Play030MyIn() => Play(m_sequence030MyIn);

    public IEnumerator Play031MyWait()
    {
        // Without an ad-lib there is no main sequence, and this yields just once.
        yield return m_sequence031MyWait.MainSequence is null ? null : Play(m_sequence031MyWait);
    }

    public IEnumerator Play031MyEtude() => Play(m_sequence031MyEtude);

    public IEnumerator Play032MyOut() => Play(m_sequence032MyOut);

    /// <summary>It is asked for before the steps are built.</summary>
    public IEnumerator Play040EnmReact()
    {
        // Being an iterator, this reads the field only when it is first advanced, not when it is
        // called. As a one-line method it would pass on the null that was there at the time of the
        // call.
        yield return Play(m_sequence040EnmReact);
    }

    public IEnumerator Play050Result() => Play(m_sequence050Result);

    // An act is cut off. All other steps jump to their end, which shows where everybody has got to.

    public void Stop010AllIn() => m_sequence010AllIn.Skip();

    public void Stop020EnmIn() => m_sequence020EnmIn.Skip();

    /// <summary>
    /// Stop rather than Skip, because this is an act; Stop031MyEtude does the same.
    /// </summary>
    public void Stop021EnmEtude() => m_sequence021EnmEtude.Stop();

    public void Stop022EnmOut() => m_sequence022EnmOut.Skip();

    public void Stop030MyIn() => m_sequence030MyIn.Skip();

    public void Stop031MyWait() => m_sequence031MyWait.Skip();

    public void Stop031MyEtude() => m_sequence031MyEtude.Stop();

    public void Stop032MyOut() => m_sequence032MyOut.Skip();

    public void Stop050Result() => m_sequence050Result.Skip();

    public IEnumerator coStage(SequenceControl sequenceControl)
    {
        // Leaves before the start action, so a step without a main sequence shows no panel either.
        if (sequenceControl.MainSequence is null)
            yield break;
        m_sequenceControlPlaying.Add(sequenceControl);
        // Runs before the sequences start, so that the panel is there from their beginning.
        sequenceControl.m_startAction?.Invoke();
        sequenceControl.Play();
        // Ends however the step came to its end, so the finish action also hides the panel after a
        // skip.
        yield return Wait.Until(() => !sequenceControl.IsPlaying);
        sequenceControl.m_finishAction?.Invoke();
        m_sequenceControlPlaying.Remove(sequenceControl);
        yield return null;
    }

    protected override void Paused(bool paused)
    {
        foreach (var step in m_sequenceControlPlaying)
            if (paused)
                step.Pause();
            else
                step.Resume();
    }

    private IEnumerator Play(SequenceControl step)
    {
        yield return Run(coStage(step));
    }

    public sealed class InnerEtudeMainFlux
    {
        /// <summary>
        /// The parent of all sequences that are created or copied for the steps.
        /// </summary>
        public required SceneObject m_etudeSequence;
        public FluxMessageInfoScriptableObject? m_messageInfoFile;
        public FluxMessageDataScriptableObject? m_messageDataFile;
        public FluxEmoIconScriptableObject? m_emoIconFile;
        public string? m_soundFile, m_voiceFile;
        public SceneObject? m_linkBalloonObj;
        public SceneObject?[]? m_charactorObjs; // lead, rival, guest
        public AdlibSkill m_adlibSkill;
        /// <summary>
        /// Decides while building which final step is made; a later change would still alter the
        /// verdict panel, but not the sequences.
        /// </summary>
        public ResultType m_resultType;
        public bool m_isOverAct; // whether the first mark is reached
        public int m_cardIdLead, m_ultimateLead, m_cardIdGuest, m_ultimateGuest;
        public int? m_AdlibSkillIdLead, m_adlibSkillIdGuest;
        public string m_rivalResource = "", m_rivalName = "", m_bellamName = "", m_resultMessage = "";
        public MEtudeEmotionObject? m_emotionObject;
        public string m_battleMyChr01Etude = "", m_battleEnmChr02Etude = "";
        public int[] m_chrIds = [];
        /// <summary>
        /// Receives whether the leader's icon is on, then the guest's.
        /// </summary>
        public Action<bool, bool>? m_setActiveIcon;
        public long m_addPointLead, m_addPointGuest;
    }
}
