/*
 * Filters a sound sample by sample, with two stored values as its memory. The struct changes with
 * each call of Pass, so keep one per channel and call it on the variable itself, as a copy has its
 * own memory.
 */
namespace K7.Packer.Sound;

/// <summary>The usual filter with two poles and two zeros.</summary>
internal struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    private double _first, _second;

    public double Pass(double input)
    {
        var output = b0 * input + _first;
        // Needs the old _second, so it must come before the next line.
        _first = b1 * input - a1 * output + _second;
        _second = b2 * input - a2 * output;
        return output;
    }

    public static Biquad HighPass(double hertz)
    {
        var turn = Math.Tau * hertz / Stereo.Rate;
        // The root of 2 gives the flattest pass band; dividing by 1 + alpha makes the leading
        // feedback factor 1, which Pass takes for granted.
        var alpha = Math.Sin(turn) / Math.Sqrt(2);
        var cosine = Math.Cos(turn);
        var scale = 1 / (1 + alpha);
        return new Biquad(
            (1 + cosine) / 2 * scale, -(1 + cosine) * scale, (1 + cosine) / 2 * scale, -2 * cosine * scale, (1 - alpha) * scale);
    }
}
