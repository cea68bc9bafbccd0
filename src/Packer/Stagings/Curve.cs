using K7.Engine.Animation;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>The keys of one value as the directions add them. Where no direction has said what it is, it is no number.</summary>
internal sealed class Curve
{
    public List<MotionKey> Keys { get; } = [];

    private double _lastStart;

    public float At(double time) =>
        Keys is [var first, ..] && (float)time >= first.Time
            ? new MotionTrack("", "", [.. Keys]).ValueAt((float)time)
            : float.NaN;

    /// <summary>From whatever it is at the start to the value. A change that is still under way is cut short.</summary>
    public void Glide(double start, double seconds, float value, Ease ease, SourceLine line)
    {
        if (start < _lastStart - 0.001)
            throw line.Error("A line further up moves this at a later time. What happens to one thing is written in its order.");
        _lastStart = start;
        var (from, now) = (At(start), (float)start);
        if (Keys.FindIndex(key => key.Time > now) is >= 0 and var cut)
        {
            var way = Keys[cut].Ease;
            Keys.RemoveRange(cut, Keys.Count - cut);
            Keys.Add(new MotionKey(now, from, way));
        }
        if (seconds > 0)
            Keys.Add(new MotionKey(now, from, Ease.Step));
        else if (Keys is [var only] && only.Time == now)
            Keys.Clear();
        Keys.Add(new MotionKey((float)(start + seconds), value, seconds > 0 ? ease : Ease.Step));
    }
}
