namespace K7.Game;

/// <summary>
/// The life of a clip: init, play, process, finish; pause while the time stands, stop when it goes back. One that is jumped
/// over is processed once and finished, without a play.
/// </summary>
public abstract class CustomBasePlayableBehaviour : PlayableBehaviour, IAuthoredPart
{
    /// <summary>What the track is bound to.</summary>
    public SceneObject? owner;

    public TimelineClip clip = null!;
    public PlayableDirectorHelper? helper;
    public PlayableGraph? graph;
    protected bool m_isInit;
    protected bool m_isPlaying;
    protected bool m_isFinish;
    protected bool m_isPause;

    public override void OnGraphStart(Playable playable) => init(playable);

    /// <summary>A director that goes in mid-run leaves no sound and no balloon behind.</summary>
    public override void OnGraphStop(Playable playable)
    {
        if (m_isPlaying && !m_isFinish)
            stop();
    }

    public void OnBeforeClip()
    {
        if (m_isPlaying)
            stop();
    }

    public void OnClip(double currentTime, bool isPause)
    {
        if (m_isFinish)
            stop();
        if (!m_isPlaying)
            play();
        if (isPause)
        {
            if (!m_isPause)
                pause();
            return;
        }
        if (m_isPause)
            resume();
        process(currentTime - clip.Start);
    }

    public void OnAfterClip()
    {
        if (m_isFinish)
            return;
        process(clip.Duration);
        finish();
    }

    public void OnSetSpeed(double speed) => onSetSpeed(speed);

    public void init(Playable playable)
    {
        if (m_isInit)
            return;
        (m_isFinish, m_isInit, m_isPlaying) = (false, true, false);
        onInit(playable);
    }

    public void play()
    {
        m_isPlaying = true;
        onPlay();
    }

    public void process(double time) => onProcess(time);

    public void finish()
    {
        m_isFinish = true;
        onFinish();
    }

    public void stop()
    {
        m_isPlaying = m_isFinish = false;
        onStop();
    }

    public void pause()
    {
        m_isPause = true;
        onPause();
    }

    public void resume()
    {
        m_isPause = false;
        onResume();
    }

    protected virtual void onInit(Playable playable)
    {
    }

    protected virtual void onPlay()
    {
    }

    /// <param name="time">Seconds since the clip's start.</param>
    protected virtual void onProcess(double time)
    {
    }

    protected virtual void onFinish()
    {
    }

    protected virtual void onStop()
    {
    }

    protected virtual void onPause()
    {
    }

    protected virtual void onResume()
    {
    }

    protected virtual void onSetSpeed(double speed)
    {
    }
}
