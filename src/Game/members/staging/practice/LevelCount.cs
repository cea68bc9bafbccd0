namespace K7.Game;

/// <summary>A gauge that fills once a second, level after level, until it is where the card is now.</summary>
/// <param name="lastLevel">With <paramref name="lastGauge"/>, where the count ends.</param>
/// <param name="maxLevel">The level at which there is no more gauge to fill.</param>
public sealed class LevelCount(int level, float gauge, int lastLevel, float lastGauge, int maxLevel)
{
    public int Level { get; private set; } = level;

    /// <summary>From 0 to 1.</summary>
    public float Gauge { get; private set; } = level < maxLevel ? gauge : 0;

    public bool IsFinished { get; private set; }

    /// <summary>Tells whether that brought a new level.</summary>
    public bool Advance(float seconds)
    {
        Gauge += seconds;
        var rises = Level < Math.Min(lastLevel, maxLevel) && Gauge >= 1;
        if (rises)
            (Level, Gauge) = (Level + 1, 0);
        if (Level >= maxLevel || Level >= lastLevel && Gauge >= lastGauge)
            Finish();
        return rises;
    }

    public void Finish() => (Level, Gauge, IsFinished) = (lastLevel, lastLevel < maxLevel ? lastGauge : 0, true);
}
