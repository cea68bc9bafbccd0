namespace K7.Engine.Animation;

/// <summary>The curves behind the names of <see cref="Ease"/>.</summary>
public static class Easing
{
    /// <summary>How much of the way is done after the share <paramref name="t"/> of the time, both from 0 to 1.</summary>
    public static float At(this Ease ease, float t)
    {
        var rest = 1 - t;
        return ease switch
        {
            Ease.Out => 1 - rest * rest * rest,
            Ease.In => t * t * t,
            Ease.InOut => t < 0.5f ? 4 * t * t * t : 1 - 4 * rest * rest * rest,
            Ease.Back => 1 - rest * rest * (2.7f * rest - 1.7f),
            Ease.Elastic => t <= 0 ? 0 : t >= 1 ? 1 : 1 - MathF.Exp(-7 * t) * MathF.Cos(t * MathF.Tau * 3),
            Ease.Bounce => Bounce(t),
            Ease.Step => t < 1 ? 0 : 1,
            _ => t,
        };
    }

    /// <summary>Falls, then jumps thrice, each time half as long as before.</summary>
    private static float Bounce(float t)
    {
        // Times in parts of the first fall: 1, then jumps of 1, 1/2 and 1/4.
        var at = t * 2.75f;
        if (at < 1)
            return at * at;
        var (middle, half) = at < 2 ? (1.5f, 0.5f) : at < 2.5f ? (2.25f, 0.25f) : (2.625f, 0.125f);
        var off = at - middle;
        return 1 - (half * half - off * off);
    }
}
