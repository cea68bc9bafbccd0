/*
 * Gives the hub the event's span in seconds when triggered, then the elapsed time on updates, and
 * at the end the full length, wherever the last update stood.
 */
namespace K7.Game;

/// <summary>Tells the show's clock how long the show is and how far it has come.</summary>
public sealed class FPerformanceTimeEvent : SequenceEvent
{
    public readonly FPerformanceTimeData m_data = new();

    /// <summary>
    /// Reading this also stores the length in frames, at least 0: start 30 and end 90 give
    /// "Frame:60".
    /// </summary>
    public override string Text => $"Frame:{m_data.m_length = Math.Max(0, End - Start)}";

    protected override void OnTrigger(float timeSinceTrigger)
    {
        if (FluxManager.Instance is not { } hub)
            return;
        m_data.SetLengthTime(LengthTime);
        m_data.SetStartTime(StartTime);
        m_data.SetEndTime(EndTime);
        hub.SetPerformanceTime(m_data);
    }

    protected override void OnUpdate(float timeSinceTrigger) => FluxManager.Instance?.UpdatePerformanceTime(timeSinceTrigger);

    protected override void OnFinish() => FluxManager.Instance?.UpdatePerformanceTime(LengthTime);
}
