namespace K7.Game;

/// <summary>What an event does with which cue. Times are seconds.</summary>
[Authored]
public class FCRIVoiceData : ICueRecord
{
    public FCRISoundAction m_action;
    public int m_seId;
    public float m_volume = 1;
    public float m_startTime;
    public bool m_fadeIn;
    public float m_fadeInTime;
    public bool m_fadeOut;
    public float m_fadeOutTime;

    /// <summary>Whether the cue stops with the event.</summary>
    public bool m_finish = true;

    public CueOrder Order => new(m_seId, m_volume, m_startTime, m_fadeIn ? m_fadeInTime : 0, m_fadeOut ? m_fadeOutTime : 0);
}
