using System.Collections;
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>
/// One loaded cue sheet. Volume, loop, fades and start are set first and hold for what is played afterwards; what plays keeps
/// those that it began with. It knows the last playback of each cue by the cue's name. A sheet that was removed plays nothing.
/// </summary>
public sealed class AppCueSheet : Component
{
    private const float MaxFadeIn = 2000;
    private const float MaxFadeOut = 10000;

    private readonly Dictionary<string, Playback> m_cuePlayDic = [];
    private float m_volume = 1;
    private float m_fadeInTime;
    private float m_fadeOutTime;
    private bool m_isLoop;
    private bool m_checkFlg = true;
    private float m_startSeconds;
    private int m_priority;
    private CueSheet? m_atomSource;
    private readonly Mixer m_mixer = GameRun.Current.Mixer;

    /// <summary>How much a sound matters when there are too many.</summary>
    public enum Priority
    {
        SE = 0,
        BGM = 50,
        Voice = 100,
    }

    public string cueSheetName => m_atomSource?.Name ?? "";

    private CueSheet? Source => IsAlive ? m_atomSource : null;

    /// <summary>Binds this to the sheet of that name, which the mixer must know already.</summary>
    /// <param name="androidUseLowLatencyVoicePool">Means nothing here: all sounds are quick.</param>
    public void Init(string cueSheetName, bool androidUseLowLatencyVoicePool)
    {
        m_atomSource = m_mixer.Find(cueSheetName);
        if (m_atomSource is { Cues.Count: 0 })
            App.LogWarning($"{cueSheetName} has no sounds: {m_mixer.LastError}");
        InitStatus();
    }

    // For what is played next. Fades are given in seconds and kept in milliseconds, the start as well. -----------------------

    public void InitStatus()
    {
        SetStatus(1, false, 0, 0);
        m_checkFlg = true;
    }

    public void SetStatus(float volume, bool isLoop, float fadeInTime, float fadeOutTime)
    {
        setVolume(volume);
        setLoopFlg(isLoop);
        setFadeInTime(fadeInTime);
        setFadeOutTime(fadeOutTime);
    }

    public void setVolume(float volume) => m_volume = volume;

    public void setLoopFlg(bool isLoop) => m_isLoop = isLoop;

    public void setFadeInTime(float seconds) => m_fadeInTime = Math.Min(seconds * 1000, MaxFadeIn);

    public void setFadeOutTime(float seconds) => m_fadeOutTime = Math.Min(seconds * 1000, MaxFadeOut);

    public void setSeek(float startSeconds) => m_startSeconds = startSeconds * 1000;

    public void resetSeek() => m_startSeconds = 0;

    // Playing ----------------------------------------------------------------------------------------------------------------

    /// <param name="onFinish">Called once when the cue is over, however it ended, unless the sheet itself was removed.</param>
    public Playback play(string cueName, Action? onFinish)
    {
        if (Source is not { } source)
            return default;
        if (!source.Contains(cueName))
            Log.Missing("cue", $"{cueSheetName}/{cueName}");
        var playback = source.Play(cueName, new PlaySettings
        {
            Volume = m_volume,
            Loop = m_isLoop,
            Start = Math.Max(0, m_startSeconds),
            FadeIn = m_fadeInTime,
            FadeOut = m_fadeOutTime,
            Priority = m_priority,
        });
        m_cuePlayDic[cueName] = playback;
        if (onFinish is not null)
            setPlayEndFunc(cueName, onFinish);
        return playback;
    }

    public Playback playSe(string cueName, Action? onFinish = null) => playSe(cueName, (int)Priority.SE, onFinish);

    public Playback playSe(string cueName, int priority, Action? onFinish) =>
        play(cueName, SysOption.GetOptionVolumeSe(), priority, onFinish);

    public Playback playBgm(string cueName, Action? onFinish = null) => playBgm(cueName, (int)Priority.BGM, onFinish);

    public Playback playBgm(string cueName, int priority, Action? onFinish) =>
        play(cueName, SysOption.GetOptionVolumeBgm(), priority, onFinish);

    public Playback playVoice(string cueName, Action? onFinish = null) => playVoice(cueName, (int)Priority.Voice, onFinish);

    public Playback playVoice(string cueName, int priority, Action? onFinish) =>
        Speak(cueName, SysOption.GetOptionVolumeVoice(), priority, onFinish);

    // With a share of the player's volume: for sounds on a timeline.

    public Playback playSeFlux(string cueName, float volume, Action? onFinish) =>
        play(cueName, SysOption.GetOptionVolumeSe() * volume, (int)Priority.SE, onFinish);

    public Playback playBgmFlux(string cueName, float volume, Action? onFinish) =>
        play(cueName, SysOption.GetOptionVolumeBgm() * volume, (int)Priority.BGM, onFinish);

    public Playback playVoiceFlux(string cueName, float volume, Action? onFinish) =>
        Speak(cueName, SysOption.GetOptionVolumeVoice() * volume, (int)Priority.Voice, onFinish);

    // At a volume that the player only tries out.

    public Playback playSeOption(string cueName, float volume, Action? onFinish) =>
        play(cueName, volume, (int)Priority.SE, onFinish);

    public Playback playVoiceOption(string cueName, float volume, Action? onFinish) =>
        Speak(cueName, volume, (int)Priority.Voice, onFinish);

    /// <summary>
    /// Calls <paramref name="onFinish"/> once when the cue, or a later play of it, is over; at once when it doesn't play.
    /// </summary>
    public void setPlayEndFunc(string cueName, Action onFinish) => Run(playEndFunc(cueName, onFinish));

    // What plays -------------------------------------------------------------------------------------------------------------

    public void stop()
    {
        resetSeek();
        Source?.Stop();
    }

    public void stop(string cueName, bool forceFlag) => stop(PlaybackOf(cueName), forceFlag);

    public void forceStop(string cueName) => stop(cueName, true);

    public void stop(Playback playback, bool forceFlag)
    {
        resetSeek();
        playback.Stop(forceFlag);
    }

    public void pause() => Source?.Pause();

    public void pause(string cueName) => PlaybackOf(cueName).Pause();

    public void pause(Playback playback)
    {
        resetSeek();
        playback.Pause();
    }

    public void resume() => Source?.Resume();

    public void resume(string cueName) => PlaybackOf(cueName).Resume();

    public void resume(Playback playback)
    {
        resetSeek();
        playback.Resume();
    }

    /// <summary>Sets the volume of what plays, and of what is played next.</summary>
    public void volume(float volume)
    {
        m_volume = volume;
        changeVolume(volume);
    }

    public void changeVolume(float volume)
    {
        if (Source is { } source)
            source.Volume = volume;
    }

    public float GetVolume() => Source?.Volume ?? 0;

    public void changePlayingVolume(string cueName, float volume) => changePlayingVolume(PlaybackOf(cueName), volume);

    public void changePlayingVolume(Playback playback, float volume)
    {
        if (playback.State == PlaybackState.Playing)
            playback.SetVolume(volume);
    }

    public PlaybackState getCueState(string cueName) => PlaybackOf(cueName).State;

    /// <summary>Milliseconds since the cue's beginning.</summary>
    public long getTime(string cueName) => PlaybackOf(cueName).Position;

    /// <summary>Milliseconds from its beginning to its end; 0 when there is no such cue.</summary>
    public long getLength(string cueName) => Source?.LengthOf(cueName) ?? 0;

    public bool isPaused(string cueName) => PlaybackOf(cueName).IsPaused;

    /// <summary>The names of all cues, in the bank's order.</summary>
    public IReadOnlyList<string>? GetCueNameList() => Source?.Cues;

    public bool IsCueName(string cueName) => Source?.Contains(cueName) == true;

    // For the developer --------------------------------------------------------------------------------------------------------

    /// <summary>Ends <see cref="soundErrorCheck"/> when the cue is over.</summary>
    public IEnumerator errorEndFunc(string cueName)
    {
        while (getCueState(cueName) != PlaybackState.Removed)
            yield return null;
        m_checkFlg = false;
    }

    /// <summary>Waits for the next thing that goes wrong with a sound, and tells it.</summary>
    public IEnumerator soundErrorCheck(string cueSheetName)
    {
        m_checkFlg = true;
        while (m_checkFlg && m_mixer.LastError is null)
            yield return null;
        if (m_mixer.LastError is { } error)
        {
            TovarLib.Sys.Log($"soundError : {cueSheetName} : {error}");
            m_mixer.LastError = null;
        }
        yield return null;
    }

    private Playback play(string cueName, float volume, int priority, Action? onFinish)
    {
        (m_volume, m_priority) = (volume, priority);
        return play(cueName, onFinish);
    }

    /// <summary>Whoever is on the screen moves their lips.</summary>
    private Playback Speak(string cueName, float volume, int priority, Action? onFinish)
    {
        var voice = play(cueName, volume, priority, onFinish);
        GameRun.Current.Figures.Hear(cueSheetName, cueName, voice);
        return voice;
    }

    private Playback PlaybackOf(string cueName) => m_cuePlayDic.GetValueOrDefault(cueName);

    private IEnumerator playEndFunc(string cueName, Action onFinish)
    {
        while (getCueState(cueName) != PlaybackState.Removed)
            yield return null;
        onFinish();
    }
}
