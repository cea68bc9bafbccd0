/*
 * Ties one cue of a sheet to its row's settings and reports when it is over. StorySoundManager
 * keeps players by GetKey and calls SoundPlay, which hands volume, loop, fades and start to the
 * sheet and goes on to Play. The cue's own end and both stops meet in Complete, whose callback
 * lets the manager drop the player from its list.
 */
namespace K7.Game;

/// <summary>One cue that the story plays, with the settings of the row that started it.</summary>
public sealed class StorySoundPlayer
{
    private readonly AppCueSheet m_cueSheet;
    private readonly Action<StorySoundPlayer> m_onComplete;

    public StorySoundPlayer(AppCueSheet cueSheet, string cueName, string soundType, StoryScenarioData row,
        Action<StorySoundPlayer> onComplete)
    {
        (m_cueSheet, cueSheetName, this.cueName, this.soundType) = (cueSheet, cueSheet.cueSheetName, cueName, soundType);
        (m_onComplete, waitType) = (onComplete, row.mPageCtrl);
        // The whole column: where a row names several sounds, this holds the list with its commas,
        // not this cue's label alone.
        label = soundType == StorySetting.kSoundVoice ? row.mVoice : row.mArg1;
        // A voice leaves here with volume 1, no loop and no fades, whatever its row's arguments
        // say.
        if (soundType is not (StorySetting.kSoundSe or StorySetting.kSoundBgm))
            return;
        (volume, isLoop) = (row.mArg2.AsFloat() ?? 1, row.mArg3 == StorySetting.On);
        (fadeInTime, fadeOutTime) = (row.mArg5.AsFloat() ?? 0, row.mArg6.AsFloat() ?? 0);
    }

    public string cueSheetName { get; }

    public string cueName { get; }

    public string soundType { get; }

    public string label { get; }

    public string waitType { get; private set; }

    public float volume { get; } = 1;

    public bool isLoop { get; }

    public float fadeInTime { get; }

    public float fadeOutTime { get; }

    public bool isPlaying { get; private set; }

    /// <summary>Whether it was told to stop and is dying away.</summary>
    public bool IsStopping { get; set; }

    public static string GetKey(string cueSheetName, string cueName) => $"{cueSheetName}_cue_{cueName}";

    public string GetKey() => GetKey(cueSheetName, cueName);

    /// <summary>In milliseconds.</summary>
    public long getTime() => m_cueSheet.getTime(cueName);

    public void setWaitType(string waitType) => this.waitType = waitType;

    public void SoundPlay(string soundType, float startSeconds)
    {
        float? option = soundType switch
        {
            StorySetting.kSoundVoice => SysOption.GetOptionVolumeVoice(),
            StorySetting.kSoundSe => SysOption.GetOptionVolumeSe(),
            StorySetting.kSoundBgm => SysOption.GetOptionVolumeBgm(),
            _ => null,
        };
        // For a type that has no volume option nothing starts, and the callback isn't called.
        if (option is null)
            return;
        // The sheet knows only a cue's last playback: an earlier loop could never be stopped.
        if (isPlaying)
            m_cueSheet.forceStop(cueName);
        // These go to the sheet, not to a cue, so they must be set before Play starts it. A row's
        // 0.5 under an option of 0.8 gives 0.4.
        m_cueSheet.SetStatus(volume * option.Value, isLoop, fadeInTime, fadeOutTime);
        m_cueSheet.setSeek(startSeconds);
        Play();
    }

    public void Play()
    {
        (isPlaying, IsStopping) = (true, false);
        m_cueSheet.play(cueName, null);
        m_cueSheet.InitStatus();
        m_cueSheet.setPlayEndFunc(cueName, Complete);
    }

    /// <summary>It fades out, and counts as over at once.</summary>
    public void soundStop() => Stop(false);

    public void soundForceStop() => Stop(true);

    private void Stop(bool isForced)
    {
        if (isPlaying)
            m_cueSheet.stop(cueName, isForced);
        Complete();
    }

    /// <summary>
    /// Stopping a player that is already silent comes here too, so the callback must bear being
    /// called again.
    /// </summary>
    private void Complete()
    {
        isPlaying = false;
        m_onComplete(this);
    }
}
