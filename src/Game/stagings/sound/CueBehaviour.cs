using K7.Engine.Audio;

namespace K7.Game;

/// <summary>
/// A clip that starts, stops or levels a cue. Sounds are heard at speed 1 only: at any other they are cut, and when it comes
/// back they go on where the timeline has got to.
/// </summary>
public abstract class CueBehaviour : CustomBasePlayableBehaviour
{
    protected TimelineCriBaseManager.TimelineSoundData? m_soundData;
    protected float m_currentVolume;
    private bool m_isChange;

    public enum CRIAction { Play, Stop, ChangeVolume }

    public float CurrentSpeed { get; set; }

    public bool isSpeedUp => CurrentSpeed != 1;

    protected abstract CueData Record { get; }

    protected abstract TimelineCriBaseManager? Manager { get; }

    protected override void onInit(Playable playable) => m_soundData = Manager?.GetData(Record);

    protected override void onPlay()
    {
        m_currentVolume = Record.volume;
        if (isSpeedUp)
            return;
        switch (Record.action)
        {
            case CRIAction.Play:
                m_soundData?.Prepare(Record.Order);
                m_soundData?.Play(CueHandle.PlayType.NONE);
                break;
            case CRIAction.Stop:
                m_soundData?.Stop(false);
                break;
            case CRIAction.ChangeVolume:
                m_soundData?.ChangeVolume(Record.volume);
                break;
        }
    }

    protected override void onProcess(double time)
    {
        if (m_soundData is null || !m_isChange)
            return;
        m_isChange = false;
        if (isSpeedUp)
        {
            m_soundData.Stop(true);
        }
        // The last step of a clip that a skip has passed starts nothing.
        else if (Record.action == CRIAction.Play && time < clip.Duration && m_soundData.IsState(PlaybackState.Removed))
        {
            m_soundData.Prepare(Record.Order with
            {
                Volume = m_currentVolume,
                Start = Record.startTime + (float)time,
                FadeIn = 0,
            });
            m_soundData.Play(CueHandle.PlayType.NONE);
        }
    }

    protected override void onFinish()
    {
        // One that a pause still holds would never be let go.
        if (TimelineManager.Instance is not null && Record.action != CRIAction.ChangeVolume && (Record.isFinish || m_isPause))
            m_soundData?.Stop(force: !Record.isFadeOut);
    }

    protected override void onStop() => m_soundData?.Stop(false);

    protected override void onPause() => m_soundData?.Pause();

    protected override void onResume()
    {
        if (m_isPlaying)
            m_soundData?.Resume();
    }

    protected override void onSetSpeed(double speed)
    {
        if (m_soundData is null)
            return;
        m_isChange |= m_isPlaying && !m_isFinish;
        CurrentSpeed = (float)speed;
    }

    /// <summary>What a clip does with which cue. Times are seconds.</summary>
    [Authored]
    public abstract class CueData : ICueRecord
    {
        public CRIAction action;
        public int seId;
        public float volume = 1;
        public float startTime;
        public bool isFadeIn;
        public float fadeInTime;
        public bool isFadeOut;
        public float fadeOutTime;

        /// <summary>Whether the cue stops with the clip.</summary>
        public bool isFinish = true;

        public CueOrder Order => new(seId, volume, startTime, isFadeIn ? fadeInTime : 0, isFadeOut ? fadeOutTime : 0);
    }
}
