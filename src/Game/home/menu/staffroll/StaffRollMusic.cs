using K7.Engine.Audio;

namespace K7.Game;

/// <summary>The music of the credits, which is their clock. Where it doesn't play, the frames tell the time.</summary>
public sealed class StaffRollMusic(StaffRollDataScriptableObject.StaffRollBGMData music)
{
    private const float MSec = 1000;

    private readonly AppCueSheet? m_cueSheet =
        music.HasSafePath ? AppCueSheetManager.addCueSheetList(Path.GetFileName(music.path), false, music.path, null) : null;

    private Playback m_playback;
    private float m_prevTime;
    private float m_prevDelta;
    private bool pauseFlg;

    /// <summary>In seconds; 0 without the cue.</summary>
    public float Length => (m_cueSheet?.getLength(music.cueName) ?? 0) / MSec;

    public void Play()
    {
        pauseFlg = false;
        m_cueSheet?.InitStatus();
        m_playback = m_cueSheet?.playBgm(music.cueName) ?? default;
    }

    public void Pause()
    {
        pauseFlg = true;
        m_playback.Pause();
    }

    public void Resume()
    {
        pauseFlg = false;
        m_playback.Resume();
    }

    public void Stop()
    {
        pauseFlg = true;
        m_playback.Stop();
        AppCueSheetManager.removeCueSheet(m_cueSheet?.cueSheetName);
    }

    /// <summary>
    /// Seconds since the last call. The sound's time moves in jumps; between two it is guessed, by ever smaller steps.
    /// </summary>
    public float Step()
    {
        if (pauseFlg)
            return 0;
        if (m_playback.State == PlaybackState.Removed)
            return AppTime.deltaTime;
        var step = m_playback.Position / MSec - m_prevTime;
        m_prevDelta = step > 0 ? step : m_prevDelta / 2;
        m_prevTime += m_prevDelta;
        return m_prevDelta;
    }
}
