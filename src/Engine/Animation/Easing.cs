namespace K7.Engine.Animation;

/// <summary>The curves behind the names of <see cref="Ease"/>.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;
    private const float SwingSeconds = 0.3f;

    /// <summary>How much of the way is done after the share <paramref name="t"/> of the time, both from 0 to 1.</summary>
    public static float At(this Ease ease, float t)
    {
        var rest = 1 - t;
        return ease switch
        {
            Ease.Back => 1 - rest * rest * (2.7f * rest - 1.7f),
            Ease.Elastic => t <= 0 ? 0 : t >= 1 ? 1 : 1 - MathF.Exp(-7 * t) * MathF.Cos(t * MathF.Tau * 3),
            Ease.Step => t < 1 ? 0 : 1,
            Ease.Spring => Spring(Math.Clamp(t, 0, 1)),
            Ease.In => In(Ease.InCubic, t),
            Ease.Out => Ease.OutCubic.At(t),
            Ease.InOut => Ease.InOutCubic.At(t),
            Ease.Bounce => Bounce(t),
            Ease.InOutBack => t < 0.5f ? Back(2 * t, Overshoot * 1.525f) / 2 : 1 - Back(2 * rest, Overshoot * 1.525f) / 2,
            // The classic curves come in threes: the second is the first run backwards, the third is half of each.
            >= Ease.InQuad => ((ease - Ease.InQuad) % 3) switch
            {
                0 => In(ease, t),
                1 => 1 - In(ease - 1, rest),
                _ => t < 0.5f ? In(ease - 2, 2 * t) / 2 : 1 - In(ease - 2, 2 * rest) / 2,
            },
            _ => t,
        };
    }

    /// <summary>The value after the share <paramref name="t"/> of the time. Beyond 0 and 1 most curves simply go on.</summary>
    public static float Between(this Ease ease, float from, float to, float t)
    {
        var way = to - from;
        if (ease == Ease.Clerp)
            way += way < -180 ? 360 : way > 180 ? -360 : 0;
        return from + way * ease.At(t);
    }

    /// <summary>A swing about 0 that dies away.</summary>
    public static float Punch(float amplitude, float t) =>
        t is 0 or 1 ? 0 : MathF.Pow(2, -10 * t) * amplitude * MathF.Sin(t * MathF.Tau / SwingSeconds);

    /// <summary>The curve of a name such as "easeOutQuad", "EaseInBack", "linear" or "spring", in any case.</summary>
    public static bool TryParse(string name, out Ease ease)
    {
        var bare = name.StartsWith("ease", StringComparison.OrdinalIgnoreCase) ? name[4..] : name;
        // As the way to somewhere, a punch is the swing about the end.
        if (bare.Equals("punch", StringComparison.OrdinalIgnoreCase))
            bare = nameof(Ease.OutElastic);
        return Enum.TryParse(bare, ignoreCase: true, out ease) && char.IsAsciiLetter(bare[0]);
    }

    private static float In(Ease ease, float t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBounce => 1 - Bounce(1 - t),
        Ease.InBack => Back(t, Overshoot),
        _ => t is 0 or 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - SwingSeconds / 4) * MathF.Tau / SwingSeconds),
    };

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    private static float Spring(float t) =>
        (1 + 1.2f * (1 - t)) * (t + MathF.Sin(MathF.PI * t * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f));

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
