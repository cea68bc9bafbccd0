namespace K7.Game;

/// <summary>Tells the show's clock how long the show is and how far it has come.</summary>
public sealed class CustomPerformanceTimeBehaviour : CustomBasePlayableBehaviour
{
    public readonly PerformanceTimeData data = new();

    protected override void onPlay()
    {
        if (TimelineManager.Instance is not { } hub)
            return;
        (data.LengthTime, data.StartTime, data.EndTime) = (clip.Duration, clip.Start, clip.End);
        hub.SetPerformanceTime(data);
    }

    protected override void onProcess(double time) => TimelineManager.Instance?.UpdatePerformanceTime(time);

    // From the clip itself: one that was jumped over has never filled its record.
    protected override void onFinish() => TimelineManager.Instance?.UpdatePerformanceTime(clip.Duration);

    /// <summary>The span of a timeline that is the show, in seconds.</summary>
    public sealed class PerformanceTimeData
    {
        public double LengthTime { get; set; }

        public double StartTime { get; set; }

        public double EndTime { get; set; }

        public void SetLengthTime(double seconds) => LengthTime = seconds;

        public void SetStartTime(double seconds) => StartTime = seconds;

        public void SetEndTime(double seconds) => EndTime = seconds;
    }
}
