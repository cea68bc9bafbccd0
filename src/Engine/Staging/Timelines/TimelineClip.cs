using K7.Engine.Templates;

namespace K7.Engine.Staging;

/// <summary>A span of a track, in seconds, and what plays in it.</summary>
[Authored]
public sealed class TimelineClip
{
    public double Start;
    public double End;
    public double EaseIn;
    public double EaseOut;
    public PlayableAsset? Asset;

    public double Duration => End - Start;

    /// <summary>0 outside the clip, rising and falling evenly over its ease times.</summary>
    public float WeightAt(double time)
    {
        if (time < Start || time > End)
            return 0;
        var (since, until) = (time - Start, End - time);
        return (float)((since < EaseIn ? since / EaseIn : 1) * (until < EaseOut ? until / EaseOut : 1));
    }
}
