namespace K7.Packer.Sound;

/// <summary>The last step on a mix: evens it out a little, brings it to its loudness and keeps its peaks in bounds.</summary>
internal static class Mastering
{
    /// <summary>No sample goes above this: -1.7 dB, as the encoder may add a little.</summary>
    private const float Ceiling = 0.82f;

    public static void FinishMusic(Stereo mix, double loudness)
    {
        CutRumble(mix);
        mix.Scale(Stereo.FromDecibels(-18 - LoudnessMeter.Measure(mix)));
        Compress(mix);
        for (var round = 0; round < 2; round++)
        {
            mix.Scale(Stereo.FromDecibels(loudness - LoudnessMeter.Measure(mix)));
            Limit(mix);
        }
    }

    public static void FinishEffect(Stereo mix, double loudness)
    {
        CutRumble(mix);
        mix.Scale(Stereo.FromDecibels(loudness - LoudnessMeter.MeasurePeak(mix)));
        Limit(mix);
    }

    private static void CutRumble(Stereo mix)
    {
        foreach (var channel in (float[][])[mix.Left, mix.Right])
        {
            var filter = Biquad.HighPass(32);
            for (var i = 0; i < channel.Length; i++)
                channel[i] = (float)filter.Pass(channel[i]);
        }
    }

    /// <summary>Takes back half of what goes above the usual level, slowly enough to be felt rather than heard.</summary>
    private static void Compress(Stereo mix)
    {
        var power = 0.01;
        var gain = 1.0;
        for (var i = 0; i < mix.Frames; i++)
        {
            var sample = (mix.Left[i] * mix.Left[i] + mix.Right[i] * mix.Right[i]) * 0.5;
            power += (sample - power) * 0.0008;
            var over = 10 * Math.Log10(power + 1e-9) + 20;
            var wanted = over > 0 ? Math.Pow(10, -over * 0.5 / 20) : 1;
            gain += (wanted - gain) * (wanted < gain ? 0.002 : 0.0001);
            mix.Left[i] *= (float)gain;
            mix.Right[i] *= (float)gain;
        }
    }

    /// <summary>Turns down ahead of every peak, so that none is cut off.</summary>
    private static void Limit(Stereo mix)
    {
        const int ahead = 240;
        var frames = mix.Frames;
        var gains = new float[frames];
        for (var i = 0; i < frames; i++)
        {
            var peak = Math.Max(Math.Abs(mix.Left[i]), Math.Abs(mix.Right[i]));
            gains[i] = peak > Ceiling ? Ceiling / peak : 1;
        }
        // Down in a straight line before a peak, up again gently after it.
        for (var i = frames - 2; i >= 0; i--)
            gains[i] = Math.Min(gains[i], gains[i + 1] + 1f / ahead);
        for (var i = 1; i < frames; i++)
            gains[i] = Math.Min(gains[i], gains[i - 1] + 0.0002f);
        for (var i = 0; i < frames; i++)
        {
            mix.Left[i] *= gains[i];
            mix.Right[i] *= gains[i];
        }
    }
}
