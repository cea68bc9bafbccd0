namespace K7.Game;

/// <summary>The span of a sequence that is the show, in seconds.</summary>
public sealed class FPerformanceTimeData
{
    /// <summary>In frames.</summary>
    public int m_length;

    public float LengthTime { get; private set; }

    public float StartTime { get; private set; }

    public float EndTime { get; private set; }

    public void SetLengthTime(float seconds) => LengthTime = seconds;

    public void SetStartTime(float seconds) => StartTime = seconds;

    public void SetEndTime(float seconds) => EndTime = seconds;
}
